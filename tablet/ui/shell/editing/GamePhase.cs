using System;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The part of a game in which changes to its players were begun and make sense. Its state can change within that.</summary>
/// <param name="state">When the players were loaded.</param>
public sealed class GamePhase(string gameId, GameStateDto state, Func<GameStateDto, bool> isPartOfIt)
{
    private GameStateDto _state = state;

    public string GameId => gameId;

    public bool Includes(ActiveGameInfo? game) => game?.GameId == gameId && isPartOfIt(game.State);

    /// <summary>
    /// True when the game has only gone on to another state of the phase, which changes nothing about its players. A new record in the
    /// same state may tell of them what was missed.
    /// </summary>
    public bool Follow(ActiveGameInfo? game)
    {
        if (!Includes(game) || game!.State == _state) return false;
        _state = game.State;
        return true;
    }
}
