/*
 * Announces the outcome handed over in Params and lets the operator switch between result and
 * ranking, with tabs to go through the teams.
 */
using System.Collections.Generic;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Shows the result, and on request the ranking of each team.</summary>
public sealed class ManualScoringGameOverState : ManualScoringGameCommand, IGotoBackHandler
{
    /// <param name="WinnerTeam">May be missing in a draw and in free-for-all.</param>
    public sealed record Params(bool IsDraw, TeamsScore.TeamModel? WinnerTeam, List<ManualScoringGamePlayerModel> WinnerPlayers);

    public void GotoBack() => AskToLeave();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var result = (Params)args[0]!;
        // Comes before FollowTabs, which draws the ranking: in this mode the rows leave out their
        // add button.
        foreach (var player in Model.Players) player.SetEndGameMode();
        FollowTabs(result.WinnerTeam ?? Model.SelectedTeam);

        GameView.endGameText.Value = Describe(result);
        GameView.trophy.Color = result.IsDraw ? Theme.Outline : Theme.Gold;
        ShowPanel(GamePanel.Result);
        // Leaves without the question that GotoBack asks.
        Listen(GameView.exitButton.Clicked, Controller.GotoBack);
        Listen(GameView.leaderboardButton.Clicked, () => ShowPanel(GamePanel.Ranking));
        Listen(GameView.backToEndGameViewButton.Clicked, () => ShowPanel(GamePanel.Result));
    }

    /// <summary>
    /// The draw is tested first because WinnerTeam may be null then; past that test a team game
    /// must have one. In free-for-all two winners end in "WIN", a single one in "WINS".
    /// </summary>
    private string Describe(Params result)
    {
        if (result.IsDraw) return "DRAW";
        if (!Model.IsFreeForAll) return $"{result.WinnerTeam!.TeamName.Isolated()} WINS";
        var names = result.WinnerPlayers.ConvertAll(static player => player.PlayerName);
        return names.JoinIsolated() + (names.Count > 1 ? " WIN" : " WINS");
    }
}
