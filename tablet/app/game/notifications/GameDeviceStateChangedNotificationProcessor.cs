/*
 * Writes a gun's new state into each player of the current game whose gun has the notified id,
 * then reports those players one by one to the GameController.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A gun went off, came back or broke, for everybody who holds it.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.GAME_DEVICE_STATE_CHANGED)]
public sealed class GameDeviceStateChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<GameDeviceStateChangedNotification>(gameController)
{
    protected override void DoProcess(GameDeviceStateChangedNotification notification)
    {
        var holders = Game.Players.FindAll(player => player.Gun?.Id == notification.DeviceId);
        // Without a holder only the warning is left; the loop below then has nothing to do.
        if (holders.Count == 0) Warn("Unable to find player to update state of gun with id '{0}'", notification.DeviceId);
        foreach (var player in holders)
        {
            // This changes the gun object only; the player's CurrentState comes by its own
            // notification.
            player.Gun!.State = notification.NewState;
            player.SetChangedAndCommit();
            GameController.OnPlayerDeviceStateChanged(player);
        }
    }
}
