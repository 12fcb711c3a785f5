namespace Zorvex.CorranCustomer.UI;

/// <summary>The game that is about to be played.</summary>
public sealed class PregameScreenSceneModel(ScoreboardModel scoreboard) : BaseScoreboardSceneModel(scoreboard)
{
    /// <summary>None when the only game known is over, as while a new session has no players yet.</summary>
    public override ActiveGameInfo? Game => base.Game is { } game && !game.State.IsFinished() ? game : null;
}
