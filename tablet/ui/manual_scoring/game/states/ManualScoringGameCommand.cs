using System;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;
using Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The base of the states and commands of a game scored by hand.</summary>
public abstract class ManualScoringGameCommand : UICorranCustomerCommand<ManualScoringGameController>
{
    private static readonly ConfirmPopUpController.Params LeaveQuestion =
        new("Leave the game?", "Its teams and scores will be lost.", "Leave", "Cancel", isWarning: true);

    // kept, since the controller is gone when a command ends with the screen
    protected ManualScoringGameModel Model => field ??= Controller.Model;
    protected GameView GameView => field ??= Controller.gameView;

    protected AddScoreView AddScoreView => Controller.addScoreView;
    protected ManualScoringGameEditTeamView EditTeamView => Controller.editTeamView;

    protected void ShowPanel(GamePanel panel) => GameView.Show(panel, Model);

    protected void ShowRunningOrPaused() => ShowPanel(Model.IsPaused ? GamePanel.Paused : GamePanel.Running);

    protected void ShowRanking() => GameView.PlayersScrollRectAdapter.UpdateList(Model.SelectedTeam?.RankPlayers() ?? []);

    /// <summary>Shows that team with its players, and from then on the one whose tab is tapped.</summary>
    protected void FollowTabs(TeamsScore.TeamModel? first)
    {
        Model.SelectedTeam = first;
        GameView.UpdateTeamViews(Model);
        foreach (var tab in GameView.teamViews) Listen(tab.TeamSelected, OnTeamSelected);
        Run<HandleManualScoringGamePlayersScrollEvents>();
    }

    protected void AskToLeave() => Ask(LeaveQuestion, Controller.GotoBack);

    protected void AskForPassword(Action onConfirmed) => Open<ManualScoringPasswordRequiredPopupController>(popUp =>
    {
        if (popUp.Confirmed) onConfirmed();
    });

    /// <summary>Runs a command that has a page of its own, unless another finger has just opened one.</summary>
    protected void OpenPage<T>(Action onDone, object argument) where T : Command
    {
        if (Controller.PageCommand is not { IsFinishing: false }) Controller.PageCommand = Run<T>(_ => onDone(), null, argument);
    }

    private void OnTeamSelected(TeamsScore.TeamModel team)
    {
        Model.SelectedTeam = team;
        Controller.InvokeTeamSelected();
        GameView.UpdateTeamViews(Model);
    }
}
