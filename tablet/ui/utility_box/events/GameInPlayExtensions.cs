namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What a box needs to know of its game.</summary>
internal static class GameInPlayExtensions
{
    /// <summary>The clock that the moments of a box are told in.</summary>
    public static double PlayedSeconds(this ActiveGameInfo game) =>
        game.State.IsPause() ? game.TimeInfo.ElapsedPlayingTime : game.TimeInfo.CalculateCurrentGameDuration();
}
