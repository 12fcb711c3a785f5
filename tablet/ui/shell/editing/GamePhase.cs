using System;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The part of a game in which changes to its players were begun and make sense. Its state can change within that.</summary>
public sealed class GamePhase(string gameId, Func<GameStateDto, bool> isPartOfIt)
{
    public string GameId => gameId;

    public bool Includes(ActiveGameInfo? game) => game?.GameId == gameId && isPartOfIt(game.State);
}
