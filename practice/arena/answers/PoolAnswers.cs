using System;
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>Players between home, decks and teams.</summary>
internal sealed class PoolAnswers(World world)
{
    public void AddTo(AnswerBook book)
    {
        book.Add("GET_PLAYERS_IN_ARENA", _ => new { Players = world.Players.Values.Select(PlayerRecords.Profile) });
        book.Add("GET_PLAYERS_IN_POOL", _ => new
        {
            Players = Enumerable.Range(
                1, Pool.Decks).ToDictionary(deck => deck, deck => world.Pool.Deck(deck).Select(PlayerRecords.InPool)),
        });

        book.AddOperation("ENTER_PLAYER_TO_ARENA", call =>
            world.Games.Active?.Find(call.Get<int>("PlayerId")) is null
            && world.Roster.EnterDeck(call.Get<int>("PlayerId"), call.Get<int>("DeckId")));
        book.AddOperation("ADD_PLAYERS_TO_POOL", call =>
            call.Get<int[]>("PlayerIds")
                .Count(id => world.Roster.EnterDeck(id, call.Get<int>("DeckId"))) == call.Get<int[]>("PlayerIds").Length);
        book.AddOperation("REMOVE_PLAYERS_FROM_POOL", call => RemoveFromPool(call.Get<int[]>("PlayerIds")));
        book.AddOperation("DISTRIBUTE_GUNS_IN_DECK", call =>
        {
            world.Roster.DistributeGuns(call.Get<int>("DeckId"), call.Get<string[]>("ArmoryIds"));
            return Pool.HasDeck(call.Get<int>("DeckId"));
        });

        book.Add("MANAGE_ONDECK_PLAYERS", call =>
        {
            CheckMovedPlayers(call);
            RemoveFromPool(call.Get<int[]>("PlayersToRemoveFromPool"));
            EnterDecks(call, _ => true);
            return HandOut(call);
        });
        book.Add("MANAGE_PLAYERS", ManageTeamsAndDecks);
    }

    private bool RemoveFromPool(int[] playerIds)
    {
        foreach (var playerId in playerIds)
            world.Roster.LeavePool(playerId);
        return true;
    }

    private object ManageTeamsAndDecks(Call call)
    {
        CheckOldTeams(call);
        CheckMovedPlayers(call);
        RemoveFromPool(call.Get<int[]>("PlayersToRemoveFromPool"));
        foreach (var playerId in call.Get<int[]>("PlayersToRemoveFromGame"))
            world.Roster.SendHomeFromGame(playerId);

        var game = world.Games.Find(call.GameId);
        var teams = call.Get<Dictionary<int, string?>>("PlayerIdAddedToTeamId");
        foreach (var (playerId, move) in call.Get<Dictionary<int, TeamMove>>("PlayerIdMovedToTeamId"))
            teams[playerId] = move.NewTeam;

        // Who is named for a deck and a team ends where he was put last. Before the start that is the deck; in a started game it is
        // the team, and the deck is where he goes afterwards.
        bool EndsInTeam(int playerId) => game is { Started: true } && !string.IsNullOrEmpty(teams.GetValueOrDefault(playerId));
        if (game is not null)
        {
            EnterDecks(call, playerId => EndsInTeam(playerId) && game.Find(playerId) is null);
            foreach (var (playerId, teamId) in teams)
                Move(game, playerId, teamId);
        }

        EnterDecks(call, playerId => !EndsInTeam(playerId));
        return HandOut(call);
    }

    /// <summary>
    /// A player is moved from the team he is in, and added only when he is in none. The order is carried out all the same, since it may
    /// have crossed another tablet's.
    /// </summary>
    private void CheckOldTeams(Call call)
    {
        if (world.Games.Find(call.GameId) is not { } game)
            return;

        foreach (var playerId in call.Get<Dictionary<int, string>>("PlayerIdAddedToTeamId").Keys)
            Check(playerId, null);
        foreach (var (playerId, move) in call.Get<Dictionary<int, TeamMove>>("PlayerIdMovedToTeamId"))
            Check(playerId, move.OldTeam);

        void Check(int playerId, string? oldTeam)
        {
            var team = game.Find(playerId)?.Team.Id;
            if (team != oldTeam)
                call.Report($"MANAGE_PLAYERS: the OldTeam of player {playerId} is {team ?? "none"}, not {oldTeam ?? "none"}");
        }
    }

    /// <summary>
    /// Who is at home can be added to a deck, but not moved to one. The reverse is no breach: he may have come by himself meanwhile. This
    /// order is carried out, too.
    /// </summary>
    private void CheckMovedPlayers(Call call)
    {
        var added = call.Get<Dictionary<int, int>>("PlayerIdAddedToDeckId");
        foreach (var playerId in call.Get<Dictionary<int, int>>("PlayerIdMovedToDeckId").Keys.Except(added.Keys))
        {
            if (world.Pool.Find(playerId) is null && world.Games.Active?.Find(playerId) is null)
                call.Report($"player {playerId} is moved to a deck, but is neither in the pool nor in the game");
        }
    }

    /// <summary>A move to no team takes the player out of the game; he waits where he came from.</summary>
    private void Move(Game game, int playerId, string? teamId)
    {
        if (!string.IsNullOrEmpty(teamId))
            world.Roster.EnterTeam(game, playerId, teamId, evenIfFull: true);
        else if (game.Find(playerId) is { } player)
            world.Roster.EnterDeck(playerId, player.HomeDeck ?? 1);
    }

    private void EnterDecks(Call call, Func<int, bool> isMeant)
    {
        var decks = call.Get<Dictionary<int, int>>("PlayerIdAddedToDeckId").Concat(call.Get<Dictionary<int, int>>("PlayerIdMovedToDeckId"));
        foreach (var (playerId, deckId) in decks.Where(wish => isMeant(wish.Key)))
            world.Roster.EnterDeck(playerId, deckId);
    }

    private object HandOut(Call call)
    {
        var refusals = call.Get<Dictionary<int, int?>>("PlayerIdToAssignedUpsellPackageId")
            .Select(wish => ChangePackage(wish.Key, wish.Value)).ToList();
        foreach (var (playerId, gunId) in call.Get<Dictionary<int, int?>>("PlayerIdToAssignedGunId"))
            world.Roster.GiveGun(playerId, gunId is { } id ? world.Arsenal.Find(id) : null);

        return new
        {
            FailedPlayersToChangeUpsellAssignment = refusals.Count(status => status != PackageAssignment.Ok),
            FailedAssignmentNotEnoughBattleCoins = refusals.Count(status => status == PackageAssignment.NotEnoughBattleCoins),
        };
    }

    private PackageAssignment ChangePackage(int playerId, int? packageId)
    {
        if (packageId is { } id)
            return world.Shop.Assign(playerId, id);

        world.Shop.TakeAway(playerId);
        return PackageAssignment.Ok;
    }

    private sealed record TeamMove(string? OldTeam, string? NewTeam);
}
