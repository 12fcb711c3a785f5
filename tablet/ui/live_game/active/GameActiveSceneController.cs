using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Follows the running game up to its result. Whenever the game is another one or the arena link comes or goes, the screen
/// begins anew.
/// </summary>
[UISceneName("GameActive")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameActiveSceneController : UICorranCustomerSceneController
{
    public const string NoGame = "The game is not active any more";
    private const string ScoreFault = "The score has not been changed. Please try again";

    public GameActiveView View { get; set; } = null!;

    /// <summary>None before there was a game to show.</summary>
    public GameActiveModel? Model { get; set; }

    private static IGameController Game => GameController.Instance;

    /// <summary>The screens that led here are of no use to a game that has begun.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadScene<AdminSceneController>();
    }

    /// <summary>The screen waits for the answer, not a state: each pause of the game begins the states anew.</summary>
    public void ChangeTeamScore(string teamId, int score)
    {
        if (Game.CurrentGame is null) RejectScore(teamId, NoGame);
        else When(Game.SetTeamsScore(new() { [teamId] = score }), null, OnFault);

        void OnFault()
        {
            // after a time-out the arena may have taken it all the same
            if (Game.CurrentGame?.FindTeam(teamId)?.Score != score) RejectScore(teamId, ScoreFault);
        }
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Game.ChangedGame, BeginAnew);
        Lifetime.ListenToLink(_ => BeginAnew());
        BeginAnew();
    }

    private void RejectScore(string teamId, string reason)
    {
        // the typed text gives way to the true score
        Model?.LstTeams.Find(team => team.TeamId == teamId)?.SetChanged();
        Warn(reason);
    }

    // heard here and not by the states, since all this can happen before the next of them has begun
    private void BeginAnew()
    {
        // the operator may be on the way to another screen
        if (UIManager.CurrentSceneController == this) StateMachine.ApplyState<GameActiveInitState>();
    }
}
