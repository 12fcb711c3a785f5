using Engine;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Follows the game that the arena runs.</summary>
public sealed class HasActiveGameState : ActiveGameControllerState
{
    private const double MostSecondsToTellResult = 10;

    private ActiveGameDto? _game;
    private bool _isGameUnreadable;

    /// <summary>A game that could not be read is still followed: its next full record may be sound.</summary>
    private string? FollowedGameId => _isGameUnreadable ? _game!.Id : Controller.CurrentGame?.GameId;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var report = (MessageReport<ActiveGameDto?>)args[0]!;
        _game = report.Message!;
        Logger.LogFormat(AppLogChannel.GameController, "Has active game: name = {0}, id = {1}", _game.Name, _game.Id);
        ShowGame(_game, report.ReceivedAt);
        Listen(GamesEndpoint.GameNotificationReceived, OnNotificationReceived);
        // what happened between the record and the subscription was not notified
        var subscription = RepeatedRequest.Send(
            () => GamesEndpoint.SubscribeToGameNotifications(_game.Id), () => RequestGame(UpdateGame), OnSubscribeFault);
        AtRelease(subscription.Dispose);
        // an arena may keep a finished game for a while, but there is nothing more to learn of it
        Listen(Controller.GameResultsReceived, () =>
        {
            subscription.Dispose();
            DropGameRequest();
        });
        // the arena may take long to confirm it
        RequestGame(UpdateGame);
    }

    protected override void OnReleaseResources()
    {
        if (_game is not null) GamesEndpoint.UnsubscribeFromGameNotifications(_game.Id);
        base.OnReleaseResources();
    }

    private void OnSubscribeFault()
    {
        Logger.LogWarning(AppLogChannel.GameController, "Unable to subscribe to the game");
        // an arena that is too slow to confirm it in time never does, and the game goes on
        RequestGame(TakeNews);
    }

    /// <summary>Each record makes the screens begin anew, so it must bring something that the arena has not told.</summary>
    private void TakeNews(MessageReport<ActiveGameDto?> report) => Guard(() =>
    {
        var isKnown = (report.Message, Controller.CurrentGame) switch
        {
            // an arena may let go of the game before it tells the result
            (null, { State: GameStateDto.GameOver, HasResult: false, TimeInfo: var end }) =>
                report.ReceivedAt - end.SynchronizationTime < MostSecondsToTellResult,
            ({ } game, { } shown) when game.Id == shown.GameId => new ActiveGameInfo(game, report.ReceivedAt).LooksLike(shown),
            _ => false,
        };
        if (!isKnown) UpdateGame(report);
    });

    private void OnNotificationReceived(GameNotification notification)
    {
        if (FollowedGameId is not { } gameId || notification.GameId != gameId) return;
        if (!_isGameUnreadable)
            Guard(() => GameNotificationProcessorsFactory.Create(Controller, notification.Type)?.Process(notification));
        if (notification is not GameStateChangedNotification { Game: { } game }) return;
        // an answer that is still on its way is older
        DropGameRequest();
        UpdateGame(new MessageReport<ActiveGameDto?>(Clock.RealTime, game));
    }

    private void UpdateGame(MessageReport<ActiveGameDto?> report)
    {
        if (report.Message is { } game && game.Id == FollowedGameId) ShowGame(game, report.ReceivedAt);
        else Controller.ApplyCurrentGame(report);
    }

    private void ShowGame(ActiveGameDto game, double receivedAt)
    {
        Guard(() => Controller.UpdateGame(game, receivedAt));
        // an older picture of the same game serves until the next record
        _isGameUnreadable = Controller.CurrentGame?.GameId != game.Id;
        if (_isGameUnreadable && Controller.CurrentGame is not null) Guard(Controller.ClearGame);
    }
}
