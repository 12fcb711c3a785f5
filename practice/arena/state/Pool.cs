using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>A player who waits for a game in one of the decks.</summary>
public sealed record Waiting(Player Player, int DeckId, Gun? Gun);

/// <summary>The players who wait, in the order they came.</summary>
public sealed class Pool(Arsenal arsenal, INews news)
{
    public const int Decks = 4;

    private readonly List<(Player Player, int DeckId)> _waiting = [];

    public static bool HasDeck(int deckId) => deckId is >= 1 and <= Decks;

    public IEnumerable<Waiting> Deck(int deckId) =>
        _waiting.Where(entry => entry.DeckId == deckId).Select(entry => Describe(entry.Player, entry.DeckId));

    public Waiting? Find(int playerId) =>
        _waiting.Where(entry => entry.Player.Id == playerId).Select(entry => Describe(entry.Player, entry.DeckId)).FirstOrDefault();

    /// <summary>A player who already waits moves to the deck.</summary>
    public void Enter(Player player, int deckId)
    {
        if (Find(player.Id)?.DeckId == deckId)
            return;

        Leave(player.Id);
        _waiting.Add((player, deckId));
        news.PlayerJoinedPool(Describe(player, deckId));
    }

    public bool Leave(int playerId)
    {
        if (_waiting.RemoveAll(entry => entry.Player.Id == playerId) == 0)
            return false;

        news.PlayerLeftPool(playerId);
        return true;
    }

    private Waiting Describe(Player player, int deckId) => new(player, deckId, arsenal.GunOf(player.Id));
}
