using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The operator's order to end the game. A second one would decide a game that waits for its winner, so there is none before it is known
/// what has become of the first, whatever screen he is at by then.
/// </summary>
public sealed class GameEnding : Singleton<GameEnding>
{
    private const string Fault = "The game has not ended. Please try again";

    /// <summary>An arena may take its time for what it has agreed to. One that answers nothing must not keep the game for good.</summary>
    private const double MostSeconds = CorranCustomer.GameController.MostSecondsToMoveOn;

    /// <summary>An arena that has only just got the order still shows the running game, so it is asked a few times.</summary>
    private const int MostQuestions = 4;

    private string? _gameId;
    private EmptyAsyncCall? _order;

    /// <summary>The game goes on, and the operator knows it.</summary>
    public Signal Failed { get; } = new();

    public bool IsUnderWay => _order is not null;

    private static IGameController GameController => CorranCustomer.GameController.Instance;

    /// <summary>Needs a current game.</summary>
    public void Order()
    {
        if (IsUnderWay) return;
        if (!ArenaLink.IsUp)
        {
            Fail();
            return;
        }
        var order = _order = GameController.EndGame();
        _gameId = GameController.CurrentGame!.GameId;
        ScheduleUpdate(MostSeconds, repeat: false);
        When(order, null, () => FindOut(order));
    }

    protected override void Init()
    {
        base.Init();
        Listen(GameController.ChangedGame, ForgetEndedGame);
        Listen(GameController.ChangedGameState, ForgetEndedGame);
        Lifetime.ListenToLink(isUp =>
        {
            if (isUp && IsUnderWay) ScheduleUpdate(MostSeconds, repeat: false);
        });
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (_order is not { } order || !ArenaLink.IsUp) return;
        // it may have ended while the operator was on a screen that follows no game
        if (GameController.CurrentGame is null) FindOut(order);
        else Fail();
    }

    private void ForgetEndedGame()
    {
        // on a screen that has nothing to do with games nobody follows it, but the arena has it still
        if (GameController.State == GameControllerState.Deactivated) return;
        if (GameController.CurrentGame is not { } game || game.GameId != _gameId || game.State.IsFinished()) _order = null;
    }

    private void FindOut(EmptyAsyncCall order) => OperatorOrders.AskUntilDone(
        CorranGateway.Instance.Games.GetActiveGame,
        report => _order == order && report.Message is { } game && game.Id == _gameId && !game.State.IsFinished(),
        Fail, order.IsRefused ? 1 : MostQuestions);

    private void Fail()
    {
        _order = null;
        OperatorNotices.Instance.Tell(Fault);
        Failed.Raise();
    }
}
