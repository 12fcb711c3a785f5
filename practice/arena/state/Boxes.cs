/*
 * Keeps a fixed set of boxes and gives each an accessory that holds its state in one game. Bind
 * comes before Announce and Begin, since both go through the accessories it makes. Begin starts
 * the pings and the random visits, each of which books its own successor on the playing time.
 * Rebind swaps a single box, and Release clears them all, after which appointments made through
 * Accessory.After do nothing.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>The utility boxes: bound to the active game and used by its players.</summary>
public sealed class Boxes(World world)
{
    private const int FirstId = 201;

    /// <summary>How often some player comes to some box, in seconds.</summary>
    private const double TimeBetweenVisits = 15;

    private static readonly Colour[] Colours = [Colour.Red, Colour.Blue, Colour.Yellow];

    /// <summary>
    /// Numbers the replacements, so that a new accessory on the same box in the same game never
    /// repeats an earlier id.
    /// </summary>
    private int _rebindings;

    /// <summary>
    /// Gives 18 boxes, 201 to 218, with the colours taking turns: 201 is red, 202 blue, 203 yellow
    /// and 204 red again.
    /// </summary>
    public IReadOnlyList<Box> All { get; } =
        [.. BoxRoles.Usual.Select((_, index) => new Box(FirstId + index, Colours[index % Colours.Length]))];

    private IEnumerable<Accessory> Accessories => All.Select(box => box.Accessory).OfType<Accessory>();

    public Box? Find(int id) => All.FirstOrDefault(box => box.Id == id);

    public Accessory? FindAccessory(string? id) => Accessories.FirstOrDefault(accessory => accessory.Id == id);

    public void Bind(Game game)
    {
        // Pairs by position, so 201 gets the ammo role. Nothing is reported here; Announce does
        // that.
        foreach (var (box, role) in All.Zip(BoxRoles.Of(game.Type)))
            box.Accessory = new Accessory(world, game, box, $"{game.Id}-box-{box.Id}", role);
    }

    /// <summary>Gives a box a fresh accessory while the game is on, or leaves it without one.</summary>
    public void Rebind(Game game, Box box, BoxRole? role)
    {
        if (box.Accessory is { } former)
            world.News.BoxAssigned(former, null);
        box.Accessory = role is null ? null : new Accessory(world, game, box, $"{game.Id}-box-{box.Id}-{++_rebindings}", role);
        if (box.Accessory is not { } accessory)
            return;

        world.News.BoxAssigned(accessory, box.Id);
        // Before the start no ping is booked, because Begin will do it for all accessories;
        // booking here too would give a hill two chains of pings.
        if (game.Started)
            PlanPing(accessory);
    }

    public void Announce()
    {
        foreach (var accessory in Accessories)
            world.News.BoxAssigned(accessory, accessory.Box.Id);
    }

    public void Release()
    {
        foreach (var box in All)
            box.Accessory = null;
    }

    public void Begin(Game game)
    {
        foreach (var accessory in Accessories)
            PlanPing(accessory);
        PlanVisit(game);
    }

    public void SetConnection(Box box, DeviceState state)
    {
        box.State = state;
        world.News.BoxConnectionChanged(box);
        if (box.Accessory is { } accessory)
            world.News.BoxChanged(accessory);
    }

    /// <summary>A player comes by and shoots at the box or holds its button, not always to the end.</summary>
    public void Visit(Box box)
    {
        if (box.Accessory is not { } accessory)
            return;

        var role = accessory.Role;
        // A box without a button is always shot at; one that takes both is shot at two times in
        // three. A hit does 35 to 69 damage, so a box with full health falls at the second or
        // third.
        if (role.TakesDamage && (!role.HasButton || world.Chance.Next(3) > 0))
            accessory.Hit(world.Chance.Next(35, 70));
        else if (accessory.DisarmingAt is null && accessory.Press())
            PerhapsLetGo(accessory);
    }

    private void PerhapsLetGo(Accessory accessory)
    {
        // The bomb is already armed when this hold begins, so completing it starts a defusal. Two
        // in three of these are given up halfway, at 2 + 5 seconds for the usual bomb base. Of the
        // other holds, one in five ends at half the hold time, before any use.
        var isDefusing = accessory is { Role.Mode: BoxMode.BombBase, ArmedAt: not null };
        if (isDefusing && world.Chance.Next(3) > 0)
            accessory.After(accessory.Role.HoldTime + Accessory.BombDefusalTime / 2.0, accessory.Release);
        else if (world.Chance.Next(5) == 0)
            accessory.After(accessory.Role.HoldTime / 2.0, accessory.Release);
    }

    private void PlanPing(Accessory hill)
    {
        if (hill.Role.Activation != BoxActivation.Ping)
            return;

        hill.After(hill.Role.PingTime, () =>
        {
            if (hill.Use() == BoxUse.Success && hill.Game.Type.PointsPerPing > 0)
                world.Battle.AddScore(hill.Game, world.Pick(hill.Game.OpenTeams), hill.Game.Type.PointsPerPing);
            // The next ping is booked even if this one was refused, so a hill that was
            // disconnected for a while resumes by itself.
            PlanPing(hill);
        });
    }

    private void PlanVisit(Game game) => game.PlayTime.After(TimeBetweenVisits, () =>
    {
        // The draw covers all boxes, and one without an accessory simply wastes the visit.
        Visit(world.Pick(All));
        PlanVisit(game);
    });
}
