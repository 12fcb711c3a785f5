using System;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Asks anew for the game when the link is back or the application comes back to the front.</summary>
public abstract class ActiveGameControllerState : AbstractGameControllerState
{
    private RepeatedRequest? _gameRequest;
    private bool _wasOnline;

    protected override void HandleWake()
    {
        base.HandleWake();
        // the link may come back before the state begins
        _wasOnline = ArenaLink.IsUp;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.StateMachine.Execute<AutoDeactivateGameControllerCommand>();
        Controller.StateMachine.Execute<ReactivateOnReconnectionToCorranCommand>(_wasOnline);
    }

    protected override void OnReleaseResources()
    {
        DropGameRequest();
        base.OnReleaseResources();
    }

    protected override void OnApplicationResumed() => ReloadGame();

    protected void ReloadGame() => RequestGame(Controller.ApplyCurrentGame);

    /// <summary>No answer does not mean that there is no game: what is known stays until there is one.</summary>
    protected void RequestGame(Action<MessageReport<ActiveGameDto?>> onAnswer)
    {
        DropGameRequest();
        _gameRequest = RepeatedRequest.Send(
            GamesEndpoint.GetActiveGame, onAnswer, () => Logger.LogWarning(AppLogChannel.GameController, "Unable to get the active game"));
    }

    protected void DropGameRequest() => _gameRequest?.Dispose();

    /// <summary>
    /// A record that makes no sense is logged, and so is a screen that throws on the notification: the next record may be sound,
    /// and somebody must be there to follow it.
    /// </summary>
    protected static void Guard(Action change)
    {
        try
        {
            change();
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.GameController, exception, "A game's record can not be used");
        }
    }
}
