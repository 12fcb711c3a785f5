using System.Collections.Generic;
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena.Answers;

/// <summary>Players between home, decks and teams.</summary>
internal sealed class PoolAnswers(World world)
{
    public void AddTo(AnswerBook book)
    {
        book.Add("GET_PLAYERS_IN_ARENA", _ => new { Players = world.Players.Values.Select(PlayerRecords.Profile) });
        book.Add("GET_PLAYERS_IN_POOL", _ => new
        {
            Players = Enumerable.Range(1, Pool.Decks).ToDictionary(deck => deck, deck => world.Pool.Deck(deck).Select(PlayerRecords.InPool)),
        });

        book.AddOperation("ENTER_PLAYER_TO_ARENA", call =>
            world.Games.Active?.Find(call.Get<int>("PlayerId")) is null
            && world.Roster.EnterDeck(call.Get<int>("PlayerId"), call.Get<int>("DeckId")));
        book.AddOperation("ADD_PLAYERS_TO_POOL", call =>
            call.Get<int[]>("PlayerIds").Count(id => world.Roster.EnterDeck(id, call.Get<int>("DeckId"))) == call.Get<int[]>("PlayerIds").Length);
        book.AddOperation("REMOVE_PLAYERS_FROM_POOL", call => RemoveFromPool(call.Get<int[]>("PlayerIds")));
        book.AddOperation("DISTRIBUTE_GUNS_IN_DECK", call =>
        {
            world.Roster.DistributeGuns(call.Get<int>("DeckId"), call.Get<string[]>("ArmoryIds"));
            return Pool.HasDeck(call.Get<int>("DeckId"));
        });

        book.Add("MANAGE_ONDECK_PLAYERS", call =>
        {
            RemoveFromPool(call.Get<int[]>("PlayersToRemoveFromPool"));
            return ManageDecks(call);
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
        RemoveFromPool(call.Get<int[]>("PlayersToRemoveFromPool"));
        foreach (var playerId in call.Get<int[]>("PlayersToRemoveFromGame"))
            world.Roster.SendHomeFromGame(playerId);

        if (world.Games.Find(call.GameId) is { } game)
        {
            foreach (var (playerId, teamId) in call.Get<Dictionary<int, string>>("PlayerIdAddedToTeamId"))
                world.Roster.EnterTeam(game, playerId, teamId, evenIfFull: true);
            foreach (var (playerId, move) in call.Get<Dictionary<int, TeamMove>>("PlayerIdMovedToTeamId"))
                Move(game, playerId, move.NewTeam);
        }

        return ManageDecks(call);
    }

    /// <summary>A player is moved from the team he is in, and added only when he is in none.</summary>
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
                throw new ProtocolBreach($"MANAGE_PLAYERS: the OldTeam of player {playerId} is {team ?? "none"}, not {oldTeam ?? "none"}");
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

    /// <summary>A player named for a team and for a deck ends in the deck: that was the later wish.</summary>
    private object ManageDecks(Call call)
    {
        foreach (var (playerId, deckId) in call.Get<Dictionary<int, int>>("PlayerIdAddedToDeckId"))
            world.Roster.EnterDeck(playerId, deckId);
        foreach (var (playerId, deckId) in call.Get<Dictionary<int, int>>("PlayerIdMovedToDeckId"))
            world.Roster.EnterDeck(playerId, deckId);

        var refusals = call.Get<Dictionary<int, int?>>("PlayerIdToAssignedUpsellPackageId").Select(wish => ChangePackage(wish.Key, wish.Value)).ToList();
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
