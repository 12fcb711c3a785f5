using System.Collections;
using System.Collections.Generic;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Shows the result, and on request the ranking of each team.</summary>
public sealed class ManualScoringGameOverState : ManualScoringGameCommand
{
    private const double SecondsBeforeExit = 0.5;

    /// <param name="WinnerTeam">May be missing in a draw and in free-for-all.</param>
    public sealed record Params(bool IsDraw, TeamsScore.TeamModel? WinnerTeam, List<ManualScoringGamePlayerModel> WinnerPlayers);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var result = (Params)args[0]!;
        foreach (var player in Model.Players) player.SetEndGameMode();
        FollowTabs(result.WinnerTeam ?? Model.SelectedTeam);

        GameView.endGameText.Value = Describe(result);
        GameView.trophy.Color = result.IsDraw ? Theme.Outline : Theme.Gold;
        ShowPanel(GamePanel.Result);
        StartRoutine(OfferExit());
        Listen(GameView.leaderboardButton.Clicked, () => ShowPanel(GamePanel.Ranking));
        Listen(GameView.backToEndGameViewButton.Clicked, () => ShowPanel(GamePanel.Result));
    }

    /// <summary>Exit comes up where Apply, Undo or Pause stood: a tap meant for them must not throw the result away.</summary>
    private IEnumerator OfferExit()
    {
        yield return Wait.Seconds(SecondsBeforeExit);
        Listen(GameView.exitButton.Clicked, Controller.GotoBack);
    }

    private string Describe(Params result)
    {
        if (result.IsDraw) return "DRAW";
        if (!Model.IsFreeForAll) return $"{result.WinnerTeam!.TeamName.Isolated()} WINS";
        var names = result.WinnerPlayers.ConvertAll(static player => player.PlayerName);
        return names.JoinIsolated() + (names.Count > 1 ? " WIN" : " WINS");
    }
}
