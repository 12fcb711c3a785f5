using Trevano;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The base of the processors; each handles one kind of notification about the current game.</summary>
public abstract class GameNotificationProcessor<TNotification>(GameController gameController) : IGameNotificationProcessor
    where TNotification : GameNotification
{
    protected GameController GameController { get; } = gameController;

    protected ActiveGameInfo Game => GameController.CurrentGame!;

    public void Process(GameNotification notification) => DoProcess((TNotification)notification);

    protected abstract void DoProcess(TNotification notification);

    /// <summary>The player; without him the warning is logged.</summary>
    protected ActiveGamePlayerInfo? FindPlayer(int playerId, string warning)
    {
        var player = Game.FindPlayer(playerId);
        if (player is null) Warn(warning, playerId);
        return player;
    }

    protected static void Warn(string warning, object id) =>
        Logger.LogWarning(AppLogChannel.GameController, string.Format(warning, id));
}
