using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What a box needs to know of its game.</summary>
internal static class GameInPlayExtensions
{
    /// <summary>Begun and not finished; a pause counts.</summary>
    public static bool IsInPlay(this ActiveGameInfo game) => game.State == GameStateDto.Playing || game.State.IsPause();

    /// <summary>The clock that the moments of a box are told in.</summary>
    public static double PlayedSeconds(this ActiveGameInfo game) =>
        game.State.IsPause() ? game.TimeInfo.ElapsedPlayingTime : game.TimeInfo.CalculateCurrentGameDuration();
}
