/*
 * Builds one list from two sources: the constructor adds the game's players who have not left, and
 * AddUsers later merges in the pool, deck by deck. Both go through AddWithPackage, but only the
 * game's players are passed to ShowIfListed here. The four filter overrides hand each decision to
 * the player itself.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The players of a running game, and those of the pool who could still join it.</summary>
public class GameSortedUsersProxy : AdminSortedUsersProxy
{
    public GameSortedUsersProxy(int arenaId, ActiveGameInfo game) : base(
        arenaId, game.GameId, game.Teams.Select(team => new AdminUsersTeam(team.Id, team.Color, team.MaxPlayers)).ToArray())
    {
        foreach (var player in game.Players.Where(player => !player.HasLeft))
            ShowIfListed(AddWithPackage(new PlayerProxyWithUpsells(player)));
    }

    /// <param name="deckUsers">The players of each deck.</param>
    public void AddUsers(Dictionary<int, List<PlayerInPoolDto>> deckUsers)
    {
        // Each deck goes through the other overload, so observers are told once per deck: three
        // decks bring three updates.
        foreach (var (deckId, players) in deckUsers) AddUsers(players, deckId);
    }

    public void AddUsers(List<PlayerInPoolDto> playersInDeck, int deckId)
    {
        // A player already in the list keeps his row and only gets the deck; a new row is made
        // just for an unknown profile id.
        foreach (var player in playersInDeck)
            AddWithPackage(Find(player.Profile.Id) ?? new PlayerProxyWithUpsells(player)).UpdateDeck(deckId);
        FireDataUpdated();
    }

    public void ClearProxy() => RemoveAll();

    protected override bool DeferredFilter(PlayerProxy player) => player.IsDeferredFilter();

    protected override bool FinishedFilter(PlayerProxy player) => player.IsFinishedFilter();

    protected override bool OnDeckFilter(PlayerProxy player) => player.IsOnDeckFilter();

    protected override bool InGameFilter(PlayerProxy player) => player.IsInGameFilter();
}
