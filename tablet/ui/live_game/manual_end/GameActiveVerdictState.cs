using System;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states in which the operator names the winner. They end when the arena's game moves on.</summary>
public abstract class GameActiveVerdictState<T> : GameActiveState<T> where T : Component
{
    public const string kTitle = "Select winner";
    public const string kDraw = "Draw";
    private const string VerdictFault = "The result has not been applied. Please try again";
    private const string DecidedByOthers = "Somebody else has decided the game. Your choice does not count";
    private const double SecondsWithoutInput = 3;

    private int _verdicts;

    /// <summary>The screen keeps it, since these states begin anew after an outage.</summary>
    protected Verdict Verdict { get; private set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TxtTittle.Value = kTitle;
        if (Controller.Verdict?.GameId != Model.Game.GameId)
        {
            Controller.Verdict = new Verdict(Model.Game.GameId);
            CompareWithResult(Controller.Verdict, Controller);
        }
        Verdict = Controller.Verdict!;
        AtRelease(UIManager.HideBlocker);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        UIManager.HideBlocker();
    }

    protected void SendVerdict(Func<EmptyAsyncCall> send)
    {
        if (GameController.CurrentGame is null)
        {
            Warn(GameActiveSceneController.NoGame);
            return;
        }

        var verdict = ++_verdicts;
        Verdict.IsSent = true;
        UIManager.ShowBlocker(withLoadingMessage: false);
        ScheduleUpdate(SecondsWithoutInput, repeat: false);
        var order = send();
        // input is back before a request times out, so the operator may have tried again already
        When(order, null, () =>
        {
            if (verdict != _verdicts) return;
            Verdict.IsSent = false;
            UIManager.HideBlocker();
        });
        order.TellIfUndone(VerdictFault, game => verdict == _verdicts && game.State == GameStateDto.ManualEnd);
    }

    /// <summary>
    /// Somebody else may decide the game first. The operator may have left by then, which gives up only what was not sent.
    /// </summary>
    private static void CompareWithResult(Verdict verdict, GameActiveSceneController screen)
    {
        var comparison = new Lifetime();
        comparison.Listen(GameController.GameResultsReceived, () =>
        {
            comparison.End();
            if (verdict.IsBegun && (verdict.IsSent || screen.IsAlive) && GameController.CurrentGame is { } game
                && game.GameId == verdict.GameId && !verdict.IsResultOf(game)) OperatorNotices.Instance.Tell(DecidedByOthers);
        });
    }
}
