using System;
using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Waits for games to be created, and asks anew for the game when the application comes back to the front.</summary>
public abstract class ActiveGameControllerState : AbstractGameControllerState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.StateMachine.Execute<AutoDeactivateGameControllerCommand>();
        Controller.StateMachine.Execute<ReactivateOnReconnectionToCorranCommand>();
        GamesEndpoint.GameCreated += OnGameCreated;
    }

    protected override void OnReleaseResources()
    {
        GamesEndpoint.GameCreated -= OnGameCreated;
        base.OnReleaseResources();
    }

    protected override void HandleApplicationPause(bool paused)
    {
        base.HandleApplicationPause(paused);
        if (!paused && IsRunning) ReloadGame();
    }

    protected void ReloadGame() => GamesEndpoint.GetActiveGame().AddListener(new AsyncListener<MessageReport<ActiveGameDto?>>(
        report =>
        {
            if (IsRunning) ApplyCurrentGame(report);
        },
        () =>
        {
            if (IsRunning) ApplyCurrentGame(null);
        }));

    protected void ApplyCurrentGame(MessageReport<ActiveGameDto?>? report)
    {
        if (report?.Message is null) Controller.StateMachine.ApplyState<NoActiveGameState>();
        else Controller.StateMachine.ApplyState<HasActiveGameState>(report);
    }

    /// <summary>A record that makes no sense is logged: the next one may, and the screens must go on until then.</summary>
    protected static void Guard(Action readRecord)
    {
        try
        {
            readRecord();
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.GameController, exception, "A game's record can not be used");
        }
    }

    private void OnGameCreated(GameCreatedNotification notification) =>
        ApplyCurrentGame(new MessageReport<ActiveGameDto?>(Clock.Now, notification.Game));
}
