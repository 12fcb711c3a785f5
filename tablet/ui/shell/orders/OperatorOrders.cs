using System;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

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
    public static void TellIfUndone(this EmptyAsyncCall order, string fault, Func<ActiveGameInfo, bool> isUndone)
    {
        var gameId = GameController.Instance.CurrentGame?.GameId;
        order.TellIfUndone(fault, CorranGateway.Instance.Games.GetActiveGame, report =>
            report.Message is { } game && game.Id == gameId && isUndone(new ActiveGameInfo(game, report.ReceivedAt)));
    }

    /// <summary>The same for what another question shows.</summary>
    public static void TellIfUndone<T>(this EmptyAsyncCall order, string fault, Func<AsyncCall<T>> ask, Func<T, bool> isUndone)
    {
        if (!ArenaLink.IsUp)
        {
            // it never leaves the tablet
            order.TellOfFault(fault);
            return;
        }
        order.AddListener(new(static () => { }, () =>
        {
            var question = new Lifetime();
            RepeatedRequest.SendOnEachLink(question, ask, answer =>
            {
                question.End();
                if (isUndone(answer)) OperatorNotices.Instance.Tell(fault);
            }, static () => { });
        }));
    }
}
