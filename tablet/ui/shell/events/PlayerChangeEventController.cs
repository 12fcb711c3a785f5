using System.Collections.Generic;
using Engine;
using Trevano;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Tells a screen what happens to some players of the running game, as long as they can be edited.</summary>
public sealed class PlayerChangeEventController : TrvComponent
{
    private List<int> _playersId = [];
    private RepeatedRequest? _subscription;

    /// <summary>The arena tells of every change from now on.</summary>
    public Signal Subscribed { get; } = new();
    public Signal<PlayerGameEntityDto> OnPlayerChanged { get; } = new();

    /// <summary>A player, or the whole game, can no longer be edited.</summary>
    public Signal OnPlayerFinished { get; } = new();
    public Signal<JoinedPlayerInGameStateDto> OnPlayerStateChanged { get; } = new();
    public Signal<int> OnPlayerRemovedFromGame { get; } = new();
    public Signal<int> OnPlayerAddedToGame { get; } = new();

    private static IGamesEndpoint Games => CorranGateway.Instance.Games;
    private static IGameController GameController => AppController.Instance.GameController!;

    /// <summary>Watches these players in place of the earlier ones.</summary>
    public void Register(List<int> playersId)
    {
        StopNews();
        _playersId = [.. playersId];
        _subscription = RepeatedRequest.Send(
            () => Games.SubscribeToPlayerChangeNotifications(_playersId),
            Subscribed.Raise,
            static () => Logger.LogWarning(AppLogChannel.General, "Unable to subscribe to the changes of players"));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Games.PlayerChanged, OnEntityChanged);
        Listen(Games.GameNotificationReceived, OnGameNotification);
        Listen(GameController.PlayerStateChanged, OnStateChanged);
        Listen(GameController.PlayerRemovedFromGame, OnRemoved);
        Listen(GameController.PlayerAddedToGame, OnAdded);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        StopNews();
    }

    /// <summary>The arena knows only the tablet: it goes on telling of players whom another screen or pop-up watches.</summary>
    private void StopNews()
    {
        _subscription?.Dispose();
        var players = _playersId;
        _playersId = [];
        var watchers = Stage.Current.FindAll<PlayerChangeEventController>(includeInactive: true);
        var left = players.FindAll(player => !watchers.Exists(watcher => watcher.IsWatched(player)));
        if (left.Count > 0) Games.UnsubscribeFromPlayerChangeNotifications(left);
    }

    private bool IsWatched(int playerId) => _playersId.Contains(playerId);

    private static bool IsCurrent(string gameId) => GameController.CurrentGame is { } game && game.GameId == gameId;

    private void OnEntityChanged(PlayerEntityChangedNotification news)
    {
        if (IsWatched(news.PlayerId) && GameController.HasActiveGame && IsCurrent(news.GameId))
            OnPlayerChanged.Raise(news.PlayerEntity);
    }

    private void OnGameNotification(GameNotification news)
    {
        var isFinished = news switch
        {
            GameStateChangedNotification change => !change.Game.State.IsInPlay(),
            // while the game is played it keeps him for its results, and tells of nothing
            PlayerRemovedFromGameNotification removed => IsWatched(removed.PlayerId),
            _ => false,
        };
        if (isFinished && IsCurrent(news.GameId)) OnPlayerFinished.Raise();
    }

    private void OnStateChanged(ActiveGamePlayerInfo player)
    {
        if (!IsWatched(player.Id)) return;
        // who is let into the game, or loses his gun for a moment, can be edited all the while
        if (player.CurrentState.IsFinished()) OnPlayerFinished.Raise();
        else OnPlayerStateChanged.Raise(player.CurrentState);
    }

    private void OnRemoved(ActiveGamePlayerInfo player)
    {
        if (IsWatched(player.Id)) OnPlayerRemovedFromGame.Raise(player.Id);
    }

    private void OnAdded(ActiveGamePlayerInfo player)
    {
        if (IsWatched(player.Id)) OnPlayerAddedToGame.Raise(player.Id);
    }
}
