using System;
using System.Collections;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// What the operator has ordered of the arena may fail when he is long elsewhere. These tell him in every case; the screen only has to
/// free its controls.
/// </summary>
public static class OperatorOrders
{
    public static void TellOfFault(this EmptyAsyncCall order, string fault) =>
        order.AddListener(new(static () => { }, () => OperatorNotices.Instance.Tell(fault)));

    /// <summary>
    /// For what must not be ordered twice. The arena may have done it although its answer got lost, so the game decides, as the arena
    /// has it once the link is there.
    /// </summary>
    /// <param name="order">The request.</param>
    /// <param name="fault">What the operator reads.</param>
    /// <param name="isUndone">Whether the game still lacks what was ordered.</param>
    public static void TellIfUndone(this EmptyAsyncCall order, string fault, Func<ActiveGameInfo, bool> isUndone) =>
        order.TellIfUndone(fault, CorranGateway.Instance.Games.GetActiveGame, InCurrentGame(isUndone));

    /// <summary>The same for what another question shows.</summary>
    public static void TellIfUndone<T>(this EmptyAsyncCall order, string fault, Func<AsyncCall<T>> ask, Func<T, bool> isUndone)
    {
        // without a link it never leaves the tablet
        if (!ArenaLink.IsUp) order.TellOfFault(fault);
        else order.AddListener(new(static () => { }, () => AskUntilDone(ask, isUndone, () => OperatorNotices.Instance.Tell(fault))));
    }

    /// <summary>Asks the arena until it shows what was ordered, or has answered so many questions.</summary>
    public static void AskUntilDone<T>(Func<AsyncCall<T>> ask, Func<T, bool> isUndone, Action onUndone, int questions = 1)
    {
        var question = new Lifetime();
        RepeatedRequest.SendOnEachLink(question, ask, answer =>
        {
            question.End();
            if (!isUndone(answer)) return;
            if (questions == 1) onUndone();
            else AppController.Instance.StartRoutine(AskAgain());
        }, static () => { });

        IEnumerator AskAgain()
        {
            yield return Wait.Seconds(RepeatedRequest.SecondsOfPause);
            AskUntilDone(ask, isUndone, onUndone, questions - 1);
        }
    }

    /// <summary>Looks at the arena's answer for the game that is the current one now; nothing is left to do in any other.</summary>
    private static Func<MessageReport<ActiveGameDto?>, bool> InCurrentGame(Func<ActiveGameInfo, bool> isUndone)
    {
        var gameId = GameController.Instance.CurrentGame?.GameId;
        return report => report.Message is { } game && game.Id == gameId && isUndone(new ActiveGameInfo(game, report.ReceivedAt));
    }
}
