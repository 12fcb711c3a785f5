using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows who has won, and lets the operator steer what the arena's own screens show of it.</summary>
public sealed class GameActiveFinishGameState : GameActiveMainPanelState
{
    public const string Title = "Game Over";
    public const string BtnEnableMedals = "Enable Medals";
    public const string BtnDisableMedals = "Disable Medals";
    private const string GeneralShareFault = "Can not perform share to Facebook";
    private const string Draw = "DRAW";
    private const string ResultToCome = "The result is on its way";
    private const string ResultMissed = "The result got lost with the connection";

    /// <summary>What the next press of the medals button asks for.</summary>
    private bool _medalsEnabled = true;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TxtTittle.Value = Title;
        Panel.ShowResult();
        StateMachine.Execute<DetectTeamScoreCommand>();
        Listen(Panel.BtnPostFacebook.Clicked, OnPostClicked);
        Listen(Panel.BtnEnableMedals.Clicked, OnSwitchMedalsCorranScreen);
        Listen(Panel.BtnCORRANMedals.Clicked, OnShowCorranMedalsClicked);
        Listen(Panel.BtnCorranLeaderboard.Clicked, OnShowCorranLeaderboardClicked);
        Listen(GameController.GameResultsReceived, ShowGameResults);
        // a request that was under way when the screen began anew never comes back to free it
        Panel.BtnEnableMedals.Interactable = true;
        ShowMedalsAction();
        ShowGameResults();
    }

    private void ShowGameResults()
    {
        // the arena lets go of a game once it has told the result, whether it was heard or not
        var isToCome = CurrentGame is { WinTeamIds: null, WinPlayerIds: null } && GameController.CurrentGame is not null;
        Panel.ObjLoading.Active = isToCome;
        Panel.ShowScoreFields(isToCome);
        Panel.TxtGameResult.Value = isToCome ? ResultToCome : DescribeResult();
        Panel.ObjTrophy.Active = Model.IsSinglPlayerWinEnable && !isToCome && Panel.TxtGameResult.Value is not (Draw or ResultMissed);
        // before that it has no medals and no ranking of the game to show
        Panel.BtnCORRANMedals.Interactable = Panel.BtnCorranLeaderboard.Interactable = !isToCome;
        Panel.BtnPostFacebook.Interactable = !isToCome && FacebookController.IsSwitchedOn;
        MarkWinners(CurrentGame?.WinTeamIds ?? []);
    }

    private void MarkWinners(List<string> winners)
    {
        var isDraw = !Model.LstTeams.Exists(team => winners.Contains(team.TeamId));
        foreach (var team in Model.LstTeams)
        {
            team.HasWon = isDraw ? null : winners.Contains(team.TeamId);
            team.SetChanged();
        }
    }

    private static string DescribeResult() => CurrentGame switch
    {
        { WinTeamIds: { } ids } game =>
            BuildResultMessage([.. ids.Select(game.FindTeam).OfType<ActiveGameTeamInfo>().Select(static team => team.Name)]),
        { WinPlayerIds: { } ids } game => NameWinners(game, [.. ids.Select(game.FindPlayer).OfType<ActiveGamePlayerInfo>()]),
        _ => ResultMissed,
    };

    private static string NameWinners(ActiveGameInfo game, List<ActiveGamePlayerInfo> winners) =>
        winners.Count == game.Players.Count ? Draw : BuildResultMessage(winners.ConvertAll(static player => player.Nickname));

    public static string BuildResultMessage(List<string> winners) => winners.Count switch
    {
        0 => Draw,
        1 => $"{winners[0].Isolated()} WINS",
        _ => $"{winners.JoinIsolated()} WIN",
    };

    private void OnPostClicked()
    {
        Logger.Log(AppLogChannel.Facebook, "Post via Facebook button clicked");
        // not through this state's lifetime: the post leaves the screen, and its failure is told wherever the operator is by then
        var post = AppController.Instance.StateMachine.Execute<ShareGameResultsViaFacebookCommand>(Model);
        post.Finished.Add(success =>
        {
            if (!success && Stage.IsRunning)
                UIManager.ShowWarningDialog(post.ErrorMessage.Length > 0 ? post.ErrorMessage : GeneralShareFault);
        });
    }

    private static void OnShowCorranMedalsClicked()
    {
        if (GameController.FinishedGame is not null) GameController.ShowCorranMedals();
    }

    private static void OnShowCorranLeaderboardClicked()
    {
        if (GameController.FinishedGame is not null) GameController.ShowCorranLeaderboard();
    }

    private void OnSwitchMedalsCorranScreen()
    {
        Panel.BtnEnableMedals.Interactable = false;
        Run<EnableMedalsScreenCommand>(_ => OnMedalsSwitched(true), _ => OnMedalsSwitched(false), _medalsEnabled);
    }

    private void OnMedalsSwitched(bool success)
    {
        Panel.BtnEnableMedals.Interactable = true;
        if (!success) return;
        _medalsEnabled = !_medalsEnabled;
        ShowMedalsAction();
    }

    private void ShowMedalsAction() => Panel.EnableMedalsLabel.Value = _medalsEnabled ? BtnEnableMedals : BtnDisableMedals;
}
