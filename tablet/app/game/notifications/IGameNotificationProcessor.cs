using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Brings what happened to a game into its picture here.</summary>
public interface IGameNotificationProcessor
{
    void Process(GameNotification notification);
}
