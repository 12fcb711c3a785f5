using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Owns the operator's set-up of the scoreboard, says which game all scoreboards show, and decides which of their screens
/// is open.
/// </summary>
public sealed class ScoreboardBrowserUIManager : Singleton<ScoreboardBrowserUIManager>, IStateMachineContainer
{
    /// <summary>They are about no single game, and so leave the choice of teams alone.</summary>
    private static readonly ScoreboardType[] PeriodicScoreboards =
        [ScoreboardType.OnSessionLeaderBoard, ScoreboardType.DailyLeaderBoard,
            ScoreboardType.WeeklyLeaderBoard, ScoreboardType.MonthlyLeaderBoard];

    private readonly HashSet<Color> _availableTeams = [];

    public ScoreboardBrowserUIManager() => StateMachine = new StateMachine(this);

    /// <summary>The players of the last session have been asked for and are there.</summary>
    public Signal SessionPlayersUpdated { get; } = new();

    /// <summary>A players scoreboard is drawn with all its pictures.</summary>
    public Signal ScoreboardLoaded { get; } = new();

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    /// <summary>Lives as long as the application, and is never saved.</summary>
    public ScoreboardModel Scoreboard { get; } = new();

    /// <summary>The game that the operator wants to see, or the other one where there is only that.</summary>
    public ActiveGameInfo? Game => Choose(CurrentGame, PreviousGame);

    public static ActiveGameInfo? CurrentGame => GameController.Instance.CurrentGame;
    public static ActiveGameInfo? PreviousGame => GameController.Instance.PreviousGame;

    /// <summary>Takes what belongs to the game that the operator wants to see.</summary>
    public T? Choose<T>(T? current, T? previous) where T : class =>
        Scoreboard.IsOfPreviousGame ? previous ?? current : current ?? previous;

    public void Next(StateCommand previousState) { }

    public void Deactivate() => StateMachine.SetState<DeactivatedScoreboardBrowserState>();

    public void ActivateScoreboardBuilder() => StateMachine.SetState<ScoreboardBuilderActivatedState>();

    public void ActivateGameViewer() => StateMachine.SetState<GameViewerActivatedState>();

    public void ActivateSquadSetter() => StateMachine.SetState<SquadScoreboardSettingState>();

    /// <summary>From a scoreboard to its set-up, and from there to the menu.</summary>
    public void Back()
    {
        if (Game is null || StateMachine.State is ScoreboardBuilderActivatedState)
            CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        else if (Scoreboard.Type == ScoreboardType.SquadScore && StateMachine.State is not SquadScoreboardSettingState)
            ActivateSquadSetter();
        else ActivateScoreboardBuilder();
    }

    public void ChangeScoreboardType(ScoreboardType type)
    {
        if (type == Scoreboard.Type) return;
        Scoreboard.Type = type;
        if (!PeriodicScoreboards.Contains(type)) ResetSelectedTeams(type == ScoreboardType.TotalTeamScore);
    }

    /// <summary>Fits the chosen teams to the game and to the kind of scoreboard.</summary>
    public void ResetSelectedTeams(bool selectAllTeamsByDefault)
    {
        if (Game is not { } game) return;
        var teams = game.Teams.Select(static team => TeamColors.KnownOrWhite(team.Color)).ToHashSet();
        var selected = Scoreboard.SelectedTeamsColors;
        var isOutdated = _availableTeams.Count != teams.Count || !selected.IsSubsetOf(teams);
        HashSet<Color> candidates = [.. selectAllTeamsByDefault || isOutdated ? teams : selected];
        if (Scoreboard.Type == ScoreboardType.PlayersScore) candidates = ApplyPreferredTeamsSelection(candidates, teams);
        if (Scoreboard.Type == ScoreboardType.SquadScore) candidates = [.. candidates.Take(1)];

        Refill(selected, candidates);
        Refill(_availableTeams, teams);
    }

    internal void InvokeSessionPlayersUpdatedEvent() => SessionPlayersUpdated.Raise();

    internal void InvokeScoreboardLoaded() => ScoreboardLoaded.Raise();

    protected override void Init()
    {
        base.Init();
        Deactivate();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(ScoreboardBrowserUIManager);
    }

    /// <summary>As many teams as the operator chose before, or else two; rather the same ones.</summary>
    private HashSet<Color> ApplyPreferredTeamsSelection(HashSet<Color> selected, HashSet<Color> teams)
    {
        var preferred = Scoreboard.PreferredPlayersScoreboardTeamsColors;
        var places = preferred.Count > 0 ? preferred.Count : PlayersScoreboardSceneModel.MostTeams;
        // another kind of scoreboard may have left fewer
        var candidates = selected.Count < places ? teams : selected;
        return [.. candidates.OrderByDescending(preferred.Contains).Take(places)];
    }

    private static void Refill(HashSet<Color> colors, HashSet<Color> by)
    {
        colors.Clear();
        colors.UnionWith(by);
    }
}
