namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>What the main page of a game scored by hand is showing.</summary>
public enum GamePanel
{
    Running, Paused, Editing, ManualWin, Result, Ranking,
}
