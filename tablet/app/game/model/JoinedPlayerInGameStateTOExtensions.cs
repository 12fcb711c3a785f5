/*
 * Groups player states for the player list filters and for working out what a player is doing
 * behind a gun failure.
 */
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;
using PlayerState = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Zorvex.CorranCustomer;

/// <summary>Groups of the states a player can have in a game.</summary>
public static class JoinedPlayerInGameStateTOExtensions
{
    /// <summary>
    /// States on the way to the end count too, so GetBestSession considers all sessions from
    /// Finishing or Ending onwards.
    /// </summary>
    public static bool IsFinished(this PlayerState state) => state is Ended or GameOver or Banning or Finishing or Ending;

    /// <summary>A pause is part of it.</summary>
    public static bool IsInPlay(this PlayerState state) => state is Playing or Pausing or Paused or Resuming;

    public static bool IsDeferred(this PlayerState state) => state is DeferredSetup or DeferredReady or DeferredStarting;

    /// <summary>
    /// These two hide the state in the game, so GetCurrentState looks past them to the previous
    /// state and then to the game's.
    /// </summary>
    public static bool IsAffectedByGun(this PlayerState state) => state is Disconnected or Restoring;

    public static bool IsInitilization(this PlayerState state) => state is Initiated or Unknown;
}
