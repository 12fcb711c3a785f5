using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>Where a player of the running game stands, which decides what can be done to him.</summary>
public static class ActiveGamePlayerExtensions
{
    public static bool IsRemoved(this ActiveGamePlayerInfo player) => player.CurrentState.IsFinished();

    public static bool IsPreGameState(this ActiveGamePlayerInfo player) => !player.IsRemoved() && !player.IsLaunchedOnDevice;

    public static bool IsPlaying(this ActiveGamePlayerInfo player) =>
        player.CurrentState.IsInPlay() || (player.CurrentState is Disconnected or Restoring && player.IsLaunchedOnDevice);

    public static bool IsDeferred(this ActiveGamePlayerInfo player) => player.CurrentState == DeferredReady;
}
