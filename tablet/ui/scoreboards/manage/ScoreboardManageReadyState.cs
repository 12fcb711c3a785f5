/*
 * Turns what the operator presses into changes of the set-up, and draws the screen from that
 * set-up. Handlers change the values and announce them with the model's SetChanged;
 * OnObjectChanged then redraws the groups, teams, switches and start button. A day, week or month
 * also needs a period command, which runs beside this state and is replaced whenever a kind is
 * pressed. Starting saves the period's title and hands over to the squad setter or the game
 * viewer.
 */
using System;
using System.Linq;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator chooses what the tablet will show, and starts it.</summary>
public sealed class ScoreboardManageReadyState : ScoreboardManageCommand, IObserver
{
    private const string SelectTeam = "Select Team:";
    private const string AllTeams = "All Teams:";

    /// <summary>
    /// Null while the chosen kind is not a day, week or month.
    /// </summary>
    private ManagePeriodsCommand? _periodCommand;

    private static IGameController GameController => CorranCustomer.GameController.Instance;

    /// <summary>
    /// Redraws everything from the current values, so a handler need not tell what it changed.
    /// </summary>
    public void OnObjectChanged(Observable observable)
    {
        var type = Scoreboard.Type;
        ShowGroups(type);
        ShowTeams(type);
        ShowSwitches(type);
        EnableStartButton(Model.CanStart);
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Model, this);
        Listen(GameController.ChangedGameState, OnChangedGameState);
        Listen(View.BtnBack.Clicked, Controller.OnBackClick);
        Listen(View.BtnStart.Clicked, StartScoreboard);
        foreach (var (type, button) in View.TypeButtons) Listen(button.Clicked, () => ChooseType(type));
        // The toggle only passes on a wish: ChooseTeam may refuse it, and the toggle keeps its old
        // look until a redraw sets it.
        foreach (var (color, toggle) in View.Teams)
            Listen(toggle.onValueChanged, wanted => ChooseTeam(TeamColors.TeamTypeToColor(color), wanted));
        Attach(View.TglShowTime, wanted => Scoreboard.ShowTimer = wanted);
        Attach(View.TglShowPreviousGame, ShowPreviousGame);
        Attach(View.TglShowVSPreGame, ShowPregameScreen);
        Attach(View.TglAutoScroll, wanted => Scoreboard.ShowAutoScroll = wanted);
        // Draws the first picture without waiting for a change.
        OnObjectChanged(Model);
        ExecutePeriodCommand();
    }

    /// <summary>Starts anew also for the kind that is chosen already, which is how the operator tries again after a failure.</summary>
    private void ExecutePeriodCommand()
    {
        // The old command ends first, so that two do not work on the same period controls.
        TerminatePeriodCommand();
        _periodCommand = Scoreboard.Type switch
        {
            ScoreboardType.DailyLeaderBoard => Run<ManageDailyCommand>(),
            ScoreboardType.WeeklyLeaderBoard => Run<ManageWeeklyCommand>(),
            ScoreboardType.MonthlyLeaderBoard => Run<ManageMonthlyCommand>(),
            _ => null,
        };
    }

    private void TerminatePeriodCommand() => _periodCommand?.Terminate(false);

    /// <summary>
    /// The value is changed before the model announces it, or the redraw would show the old one.
    /// </summary>
    private void Attach(ToogleButton toggle, Action<bool> change) => Listen(toggle.onValueChanged, wanted =>
    {
        change(wanted);
        Model.SetChanged();
    });

    /// <summary>
    /// The state's value is not needed, since the redraw asks the browser for the game itself.
    /// </summary>
    private void OnChangedGameState(GameStateDto state) => Model.SetChanged();

    /// <summary>
    /// The session's kind shows the placeholder, the kinds of dates show the period choice, and the
    /// others show the teams.
    /// </summary>
    private void ShowGroups(ScoreboardType type)
    {
        var (isOfSession, isOfDates) = (type == ScoreboardType.OnSessionLeaderBoard, type.IsOfDates());
        View.TeamsSelectionHolder.Active = !isOfSession && !isOfDates;
        View.PlaceHolder.Active = isOfSession;
        View.PeriodSelectionHolder.Active = isOfDates;
        View.DailyPeriod.Active = type == ScoreboardType.DailyLeaderBoard;
        // This is also true for kinds without a period, but then the holder around it is inactive.
        View.WeeklyMonthlyPeriod.Active = !View.DailyPeriod.Active;
    }

    private void ShowTeams(ScoreboardType type)
    {
        var (canSelect, game) = (type.CanSelectTeamSettings(), ScoreboardBrowser.Game);
        View.TeamsTitle.Value = canSelect ? SelectTeam : AllTeams;
        foreach (var (color, toggle) in View.Teams)
        {
            // With no game the left side is null, which is not equal to true, so no team is shown.
            toggle.Host.Active = game?.Teams.Exists(team => team.Color == color) == true;
            // Where there is no choice, every toggle shows on and is locked below; the selection
            // itself is not touched.
            toggle.isOn = !canSelect || Scoreboard.SelectedTeamsColors.Contains(TeamColors.TeamTypeToColor(color));
            toggle.Interactable = canSelect;
        }
    }

    private void ShowSwitches(ScoreboardType type)
    {
        Show(View.TglShowTime, !type.IsTimeOffAndDisable(), Scoreboard.ShowTimer);
        if (type.IsPreviousGameSettingDisable())
        {
            // Such a kind shows the switch on and locked, while the stored ShowPreviousGame stays
            // as it is.
            View.TglShowPreviousGame.Interactable = false;
            View.TglShowPreviousGame.isOn = true;
        }
        else
        {
            Show(View.TglShowPreviousGame, !type.IsPreviousGameSettingIgnoreAndDisable(), Scoreboard.ShowPreviousGame);
            // The previous game and the pre-game screen exclude each other. The flag is cleared
            // before its switch is drawn below, and without SetChanged, which would announce a
            // change in the middle of a redraw.
            if (Scoreboard.IsOfPreviousGame) Scoreboard.ShowPregameScreen = false;
        }
        Show(View.TglAutoScroll, type.IsAutoScrollEnabled(), Scoreboard.ShowAutoScroll);
        Show(View.TglShowVSPreGame, !type.IsVSPreGameScreenOffAndDisable(), Scoreboard.ShowPregameScreen);
    }

    /// <summary>A setting that the scoreboard does not have shows off, and keeps its value for the others.</summary>
    private static void Show(ToogleButton toggle, bool isOffered, bool isOn)
    {
        toggle.Interactable = isOffered;
        toggle.isOn = isOffered && isOn;
    }

    /// <summary>
    /// The type is set first because the period command is picked by it; the setter also announces
    /// the change.
    /// </summary>
    private void ChooseType(ScoreboardType type)
    {
        Model.SelectedScoreboardType = type;
        if (type == ScoreboardType.PlayersScore) Model.PreferSelectedTeams();
        ExecutePeriodCommand();
    }

    /// <summary>The last team stays chosen, and a team too many takes the place of another.</summary>
    private void ChooseTeam(Color team, bool wanted)
    {
        var selected = Scoreboard.SelectedTeamsColors;
        if (wanted)
        {
            // A team that is in the set already changes nothing, so no redraw is needed.
            if (!selected.Add(team)) return;
            // With a limit of 1 and red chosen, adding blue makes two; red is the first that is
            // not blue and goes.
            if (selected.Count > MostTeamsOf(Scoreboard.Type)) selected.Remove(selected.First(other => other != team));
            if (Scoreboard.Type == ScoreboardType.SquadScore) Scoreboard.Squad.ResetColor();
        }
        else if (selected.Count < 2 || !selected.Remove(team)) return;

        // Comes after the change, because it copies the selection as it now stands.
        if (Scoreboard.Type == ScoreboardType.PlayersScore) Model.PreferSelectedTeams();
        Model.SetChanged();
    }

    /// <summary>
    /// The largest int stands for no limit, as the selection cannot grow that far.
    /// </summary>
    private static int MostTeamsOf(ScoreboardType type) => type switch
    {
        ScoreboardType.PlayersScore => PlayersScoreboardSceneModel.MostTeams,
        ScoreboardType.SquadScore => 1,
        _ => int.MaxValue,
    };

    /// <summary>
    /// Turning this on drops the pre-game screen, unless the kind has this switch locked.
    /// </summary>
    private void ShowPreviousGame(bool wanted)
    {
        if (wanted && !Scoreboard.Type.IsPreviousGameSettingDisable()) Scoreboard.ShowPregameScreen = false;
        ChangeGame(isPrevious: wanted);
    }

    /// <summary>
    /// Turning this on goes back to the current game under the same condition; turning it off
    /// leaves the choice of game alone.
    /// </summary>
    private void ShowPregameScreen(bool wanted)
    {
        if (wanted && !Scoreboard.Type.IsPreviousGameSettingDisable()) ChangeGame(isPrevious: false);
        Scoreboard.ShowPregameScreen = wanted;
    }

    private void ChangeGame(bool isPrevious)
    {
        Scoreboard.ShowPreviousGame = isPrevious;
        // it may have other teams
        ScoreboardBrowser.ResetSelectedTeams(selectAllTeamsByDefault: false);
    }

    private void StartScoreboard()
    {
        // Saved before the hand-over, because the title comes from this screen's model while the
        // leaderboard reads it from the set-up. Kinds without a period keep the old title.
        Model.SavePeriodTitle();
        if (Scoreboard.Type == ScoreboardType.SquadScore) ScoreboardBrowser.ActivateSquadSetter();
        else ScoreboardBrowser.ActivateGameViewer();
    }
}
