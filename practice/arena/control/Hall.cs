/*
 * Carries out control commands against one World. A method first turns the words it is given into
 * a player, gun, box, armory or team, and then asks the world's games, roster, arsenal or boxes
 * for the change. Lookups throw an ArgumentException when nothing matches, and Demand does the
 * same for a change that is refused, so a normal return means that no check failed. Methods that
 * go through ActiveGame need a game to exist first.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Control;

/// <summary>The arena as control commands see it: finds things by name, and throws with the reason when something fails.</summary>
internal sealed class Hall(World world)
{
    private const string ArmoryPrefix = "armory-";

    public World World => world;

    private Game ActiveGame => world.Games.Active ?? throw new ArgumentException("there is no game; \"state Playing\" makes one");

    public Game Create(string typeId)
    {
        // Duration and lobby are taken from the game type itself. An unknown type throws here,
        // before a game is asked for.
        var type = Named(GameTypes.All, known => known.Id, typeId);
        return world.Games.Create(new GameSettings(type, type.Duration, type.Lobby), 1)
            ?? throw new ArgumentException("a game is under way; \"state GameOver\" ends it");
    }

    public void Force(GameState state)
    {
        // Without an active game, one of the first known type is created, so a state can be forced
        // from nothing.
        var game = world.Games.Active ?? Create(GameTypes.All[0].Id);
        Demand(world.Games.Force(game, state), $"a game in {game.State} does not go back to {state}");
    }

    public void Forget() => world.Games.Drop(ActiveGame);

    public void Join(string who, int deckId)
    {
        // The player is looked up before the deck is entered, so an unknown name fails with its
        // own message and changes nothing.
        Demand(world.Roster.EnterDeck(Player(who).Id, deckId), $"there is no deck {deckId}");
    }

    public void Play(string who, string colour)
    {
        // A team is chosen by the name of its colour, in either case, and a failed match lists the
        // colours of the active game.
        var team = Named(ActiveGame.Teams, team => $"{team.Colour}", colour);
        Demand(world.Roster.EnterTeam(ActiveGame, Player(who).Id, team.Id), $"{team.Name} is full");
    }

    /// <summary>
    /// A null gunId is passed on to GiveGun as no gun, while a number that matches no gun throws.
    /// </summary>
    public void Arm(string who, int? gunId) => world.Roster.GiveGun(Player(who).Id, gunId is { } id ? Gun(id) : null);

    public void Leave(string who)
    {
        var player = Player(who);
        // Membership is checked here because the call below tells this method nothing about
        // whether the player was there.
        Demand(world.Pool.Find(player.Id) is not null, $"{player.Nickname} is not in the pool");
        world.Roster.LeavePool(player.Id);
    }

    /// <summary>Those on a deck or in a team.</summary>
    public Dictionary<int, string> DescribePlayers()
    {
        // Decks are numbered from 1, and the second argument of Range is a count, so the last deck
        // is Pool.Decks itself.
        var waiting = Enumerable.Range(1, Pool.Decks).SelectMany(world.Pool.Deck)
            .Select(player => (player.Player.Id, Place: $"deck {player.DeckId}"));
        var playing = world.Games.Active?.Players.Select(player => (player.Id, Place: $"{player.Team.Colour}")) ?? [];
        // ToDictionary throws on a repeated key, so a player may appear on a deck or in a team but
        // not in both. A missing gun or package leaves its place blank, as in "deck 2, gun ,
        // package ".
        return waiting.Concat(playing).ToDictionary(player => player.Id, player =>
            $"{player.Place}, gun {world.Arsenal.GunOf(player.Id)?.Id}, package {world.Shop.Held.GetValueOrDefault(player.Id)?.Id}");
    }

    /// <summary>
    /// The prefix is taken off before comparing, so "armory-north" is found as "north" or "North".
    /// </summary>
    public Armory Armory(string name) => Named(world.Arsenal.Armories, armory => armory.Id.Replace(ArmoryPrefix, ""), name);

    public void AddArmory(string name, Colour colour)
    {
        // The id is lowered before the duplicate check: "North" becomes "armory-north", and a
        // later "NORTH" is turned down as the same armory.
        var id = ArmoryPrefix + name.ToLowerInvariant();
        Demand(world.Arsenal.Armories.All(armory => armory.Id != id), $"there is an armory {name} already");
        world.Arsenal.Add(new Armory(id, name, colour));
    }

    public Gun Gun(int id) => world.Arsenal.Find(id) ?? throw new ArgumentException($"there is no gun {id}");

    public void AddGun(int id, string armory)
    {
        Demand(world.Arsenal.Find(id) is null, $"there is a gun {id} already");
        world.Arsenal.AddGun(Armory(armory), id);
    }

    public Box Box(int id) => world.Boxes.Find(id) ?? throw new ArgumentException($"there is no box {id}");

    /// <summary>
    /// The message reads ActiveGame, so for a box without a role while no game exists, the error
    /// about the missing game is thrown instead.
    /// </summary>
    public Accessory Accessory(int boxId) =>
        Box(boxId).Accessory ?? throw new ArgumentException($"box {boxId} plays no role in {ActiveGame.Type.Name}");

    public void Press(int boxId) => Demand(Live(boxId).Press(), $"box {boxId} has no button, or it is held already");

    public void Hit(int boxId, int damage)
    {
        // Zero and negative damage are turned down before the box is even looked up.
        Demand(damage > 0, "a hit does some damage");
        Demand(Live(boxId).Hit(damage), $"box {boxId} takes no damage, or is shot down already");
    }

    public void Bind(int boxId, string? roleId)
    {
        var box = Box(boxId);
        // Roles and boxes are paired by position, so the third role of the game type belongs to
        // the third box. Changing the order of either list changes which role is a box's own.
        var own = BoxRoles.Of(ActiveGame.Type).Zip(world.Boxes.All).First(pair => pair.Second == box).First;
        // A null roleId puts the box's own role back; to leave it with no role, use Unbind, which
        // passes null to Rebind.
        world.Boxes.Rebind(ActiveGame, box, roleId is null ? own : Named(BoxRoles.All, role => role.Id, roleId));
    }

    public void Unbind(int boxId) => world.Boxes.Rebind(ActiveGame, Box(boxId), null);

    private Accessory Live(int boxId) => Accessory(boxId) is { IsLive: true } accessory
        ? accessory
        : throw new ArgumentException($"box {boxId} is off, or the game is not playing");

    /// <summary>A command has no room for blanks, so a nickname is given without its own.</summary>
    private Player Player(string who) =>
        world.Players.Values.FirstOrDefault(player =>
            player.Id.ToString(CultureInfo.InvariantCulture) == who || Same(player.Nickname.Replace(" ", ""), who))
        ?? throw new ArgumentException($"there is no player {who}");

    private static T Named<T>(IEnumerable<T> known, Func<T, string> nameOf, string name) where T : class =>
        known.FirstOrDefault(item => Same(nameOf(item), name))
        ?? throw new ArgumentException($"{name} is none of {string.Join(", ", known.Select(nameOf))}");

    private static bool Same(string one, string other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// The message is put together before the call even when the check holds, so the expressions
    /// inside it must be valid on success too.
    /// </summary>
    private static void Demand(bool holds, string otherwise)
    {
        if (!holds)
            throw new ArgumentException(otherwise);
    }
}
