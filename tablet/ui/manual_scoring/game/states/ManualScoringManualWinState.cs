/*
 * Turns on the winner marks of the players, follows what is ticked on tiles or rows, and hands the
 * choice to ManualScoringGameOverState. The ticks live in the team and player models, so
 * ChosenTeam and ChosenPlayers are worked out anew at each reading.
 */
using System.Collections.Generic;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The operator picks the winning team, in free-for-all the winning players, or declares a draw.</summary>
public sealed class ManualScoringManualWinState : ManualScoringGameCommand, IGotoBackHandler
{
    private TeamsScore.TeamModel? ChosenTeam => Model.Teams.Find(static team => team.SelectedForManualWin);
    private List<ManualScoringGamePlayerModel> ChosenPlayers => Model.Players.FindAll(static player => player.SelectedForManualWin);

    public void GotoBack() => AskToLeave();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Set before ShowRanking, so that the rows come up with their checkboxes; the release
        // takes the mode back however the state ends.
        SetManualWinMode(true);
        AtRelease(() => SetManualWinMode(false));
        ShowPanel(GamePanel.ManualWin);
        ShowRanking();
        ShowChoice();

        foreach (var tile in GameView.teamsSummaryViews) Listen(tile.TeamSelectedForManualWin, ShowChoice);
        Listen(GameView.PlayersScrollRectAdapter.SelectionForManualWinChanged, ShowChoice);
        Listen(GameView.applyManualWinButton.Clicked, Apply);
        Listen(GameView.setDrawButton.Clicked, () => Declare(isDraw: true));
    }

    private void SetManualWinMode(bool on)
    {
        foreach (var player in Model.Players) player.SetManualWinMode(on);
    }

    private void ShowChoice()
    {
        GameView.manualWinText.Value = ChosenTeam is { } team ? $"{team.TeamName.Isolated()} will be the Winner"
            : Model.IsFreeForAll ? "Choose the winners" : "Choose the winner";
        GameView.applyManualWinButton.Interactable = ChosenTeam is not null || ChosenPlayers.Count > 0;
    }

    /// <summary>
    /// In free-for-all, ticking everybody means a draw: 4 of 4 players is a draw, 3 of 4 gives
    /// three winners. A team game gets its draw from the draw button.
    /// </summary>
    private void Apply() => Declare(isDraw: Model.IsFreeForAll && ChosenPlayers.Count == Model.Players.Count);

    private void Declare(bool isDraw) => Controller.StateMachine.ApplyState<ManualScoringGameOverState>(
        new ManualScoringGameOverState.Params(isDraw, ChosenTeam, ChosenPlayers));
}
