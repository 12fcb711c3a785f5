namespace Zorvex.CorranCustomer.UI;

/// <summary>The game that is about to be played.</summary>
public sealed class PregameScreenSceneModel(ScoreboardModel scoreboard) : BaseScoreboardSceneModel(scoreboard);
