using System;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Moves players between decks and teams; nobody is ever in both.</summary>
public sealed class Roster(World world)
{
    private static readonly string[] PlayerTypes = ["Soldier", "Medic", "Scout"];

    public bool EnterDeck(int playerId, int deckId)
    {
        if (!Pool.HasDeck(deckId) || !world.Players.TryGetValue(playerId, out var player))
            return false;

        LeaveGame(playerId);
        world.Pool.Enter(player, deckId);
        return true;
    }

    /// <summary>He goes home, so his gun and his package are free again.</summary>
    public void LeavePool(int playerId)
    {
        if (!world.Pool.Leave(playerId))
            return;

        ReturnGun(playerId);
        world.Shop.TakeAway(playerId);
    }

    /// <summary>Brings a player into a team from wherever he is.</summary>
    /// <param name="evenIfFull">For one of several moves at once: somebody may yet leave the team.</param>
    public bool EnterTeam(Game game, int playerId, string? teamId, bool evenIfFull = false)
    {
        if (game.FindTeam(teamId) is not { } team)
            return false;
        if (game.Find(playerId) is { } known)
            return ChangeTeam(game, known, team, evenIfFull);
        return world.Players.TryGetValue(playerId, out var player) && EnterTeam(game, player, team, evenIfFull);
    }

    /// <summary>Brings somebody who is not in the game yet into a team.</summary>
    public bool EnterTeam(Game game, Player player, Team team, bool evenIfFull = false)
    {
        if (!evenIfFull && team.Players.Count >= team.MaxPlayers)
            return false;

        var joined = new GamePlayer(player, team, game.Settings, world.Arsenal, world.Pool.Find(player.Id)?.DeckId)
        {
            TypeName = PlayerTypes[Math.Abs(player.Id % PlayerTypes.Length)],
        };
        world.Pool.Leave(player.Id);
        team.Players.Add(joined);
        joined.Become(game.Started ? PlayerState.DeferredSetup : joined.InGame(game.State));
        world.News.PlayerJoinedGame(game, joined);
        world.Participation.PrepareLatecomer(game, joined);
        return true;
    }

    public void LeaveGame(int playerId)
    {
        if (world.Games.Active is not { } game || game.Find(playerId) is not { } player)
            return;

        player.Team.Players.Remove(player);
        world.News.PlayerLeftGame(game, playerId);
    }

    /// <summary>Takes a player out of the game without another place for him to go to.</summary>
    public void SendHomeFromGame(int playerId)
    {
        if (world.Games.Active?.Find(playerId) is null)
            return;

        LeaveGame(playerId);
        ReturnGun(playerId);
        world.Shop.TakeAway(playerId);
    }

    /// <summary>Gives a player a gun, or takes his away. Whoever had the gun before loses it.</summary>
    public void GiveGun(int playerId, Gun? gun)
    {
        var previous = world.Arsenal.GunOf(playerId);
        if (previous == gun)
            return;
        if (gun?.PlayerId is { } holder)
            GiveGun(holder, null);

        if (previous is not null)
            world.Arsenal.Assign(previous, null);
        if (gun is not null)
            world.Arsenal.Assign(gun, playerId);

        if (world.Pool.Find(playerId) is { } waiting)
            world.News.PoolGunChanged(waiting, previous?.Id);
        else if (world.Games.Active is { } game && game.Find(playerId) is { } player)
            ChangeGunInGame(game, player, previous);
    }

    /// <summary>A gun goes off, comes back or breaks.</summary>
    public void SetGunState(Gun gun, DeviceState state)
    {
        if (gun.State == state)
            return;

        gun.State = state;
        world.News.GunConnectionChanged(gun);
        if (gun.PlayerId is not { } holder || world.Games.Active is not { } game || game.Find(holder) is not { } player)
            return;

        world.News.GameGunChanged(game, gun);
        world.Participation.FollowGun(game, player);
    }

    /// <summary>A gun that leaves the arena is taken from its player first.</summary>
    public void RemoveGun(Gun gun)
    {
        TakeBack(gun);
        world.Arsenal.RemoveGun(gun);
    }

    public void RemoveArmory(Armory armory)
    {
        armory.Guns.ForEach(TakeBack);
        world.Arsenal.Remove(armory);
    }

    /// <summary>Hands the free, working guns of the armories to the players of a deck who have none.</summary>
    public void DistributeGuns(int deckId, string[] armoryIds)
    {
        var free = world.Arsenal.FreeGuns.Where(gun => armoryIds.Contains(gun.Armory.Id)).ToList();
        var unarmed = world.Pool.Deck(deckId).Where(waiting => waiting.Gun is null).ToList();
        foreach (var (waiting, gun) in unarmed.Zip(free))
            GiveGun(waiting.Player.Id, gun);
    }

    private void TakeBack(Gun gun)
    {
        if (gun.PlayerId is { } holder)
            GiveGun(holder, null);
    }

    private bool ChangeTeam(Game game, GamePlayer player, Team team, bool evenIfFull)
    {
        if (player.Team == team)
            return true;
        if (!evenIfFull && team.Players.Count >= team.MaxPlayers)
            return false;

        var old = player.Team;
        old.Players.Remove(player);
        team.Players.Add(player);
        player.Team = team;
        world.News.PlayerTeamChanged(game, player, old);
        return true;
    }

    private void ChangeGunInGame(Game game, GamePlayer player, Gun? previous)
    {
        if (previous is not null)
            world.News.GunDetached(game, player);
        if (player.Gun is not null)
            world.News.GunAttached(game, player);
        world.Participation.FollowGun(game, player);
    }

    public void ReturnGun(int playerId)
    {
        if (world.Arsenal.GunOf(playerId) is { } gun)
            world.Arsenal.Assign(gun, null);
    }
}
