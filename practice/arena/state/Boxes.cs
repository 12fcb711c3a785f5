using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>The utility boxes: bound to the active game, used by players and by the tablets that display them.</summary>
public sealed class Boxes(World world)
{
    public const int MineArmingTime = 5, MineDetonationTime = 3, BombCountdown = 40, BombDefusalTime = 10;

    /// <summary>How often some player uses some box, in seconds.</summary>
    private const double TimeBetweenUses = 15;

    private const double MinePatience = 20;

    public IReadOnlyList<Box> All { get; } = BoxField.Create();

    public Box? Find(int id) => All.FirstOrDefault(box => box.Id == id);

    public Box? FindAccessory(string? id) => All.FirstOrDefault(box => box.AccessoryId is not null && box.AccessoryId == id);

    public void Bind(Game game)
    {
        foreach (var box in All)
            box.Reset($"{game.Id}-box-{box.Id}");
    }

    public void Announce(Game game)
    {
        foreach (var box in All)
            world.News.BoxAssigned(game, box);
    }

    public void Release()
    {
        foreach (var box in All)
            box.Reset(null);
    }

    public void Begin(Game game)
    {
        foreach (var hill in All.Where(box => box.Role.Activation == BoxActivation.Ping))
            PlanPing(game, hill);
        PlanUse(game);
    }

    public void SetConnection(Box box, DeviceState state)
    {
        box.State = state;
        world.News.BoxConnectionChanged(box);
        if (world.Games.Active is { } game)
            world.News.BoxChanged(game, box);
    }

    /// <summary>A held button uses the box when it is held long enough.</summary>
    public bool Press(Game game, Box box, bool pressed)
    {
        if (game.State != GameState.Playing || pressed == box.PressedAt is not null)
            return false;

        if (!pressed)
        {
            box.PressedAt = null;
            Report(game, box, BoxEvent.UsageActivationStopped);
            return true;
        }

        var began = box.PressedAt = game.PlayTime.Now;
        Report(game, box, BoxEvent.UsageActivationStarted);
        game.PlayTime.After(box.Role.HoldTime, () =>
        {
            if (box.PressedAt != began)
                return;

            box.PressedAt = null;
            Use(game, box);
        });
        return true;
    }

    public BoxUse Use(Game game, Box box)
    {
        if (game.State != GameState.Playing || box.State != DeviceState.Connected)
            return BoxUse.InvalidState;
        if (box.UsedAt + box.Role.UsageDelay > game.PlayTime.Now)
            return BoxUse.InvalidState;
        if (box.UsesLeft == 0)
            return BoxUse.LimitReached;

        box.UsedAt = game.PlayTime.Now;
        box.UsesLeft--;
        TakeEffect(game, box);
        world.News.BoxUsed(game, box);
        world.News.BoxChanged(game, box);
        return BoxUse.Success;
    }

    private void TakeEffect(Game game, Box box)
    {
        switch (box.Role.Mode)
        {
            case BoxMode.Domination:
                var teams = game.Teams.Where(team => !team.Hidden && team.Colour != box.Holder).ToList();
                box.Holder = teams.Count == 0 ? box.Holder : teams[world.Chance.Next(teams.Count)].Colour;
                break;
            case BoxMode.FlagBase:
                Report(game, box, BoxEvent.FlagDelivered);
                break;
            case BoxMode.ProximityMine when box.ArmingAt is null:
                ArmMine(game, box);
                break;
            case BoxMode.BombBase when box.ArmedAt is null:
                ArmBomb(game, box);
                break;
            case BoxMode.BombBase when box.DisarmingAt is null:
                DefuseBomb(game, box);
                break;
        }
    }

    private void ArmMine(Game game, Box box)
    {
        box.ArmingAt = game.PlayTime.Now;
        Report(game, box, BoxEvent.MineArming);
        game.PlayTime.After(MineArmingTime, () =>
        {
            box.ArmedAt = game.PlayTime.Now;
            Report(game, box, BoxEvent.MineArmed);
        });
        game.PlayTime.After(MineArmingTime + MinePatience, () =>
        {
            box.DisarmingAt = game.PlayTime.Now;
            Report(game, box, BoxEvent.MineDetonating);
        });
        game.PlayTime.After(MineArmingTime + MinePatience + MineDetonationTime, () =>
        {
            box.Disarm();
            Report(game, box, BoxEvent.MineDetonated);
        });
    }

    private void ArmBomb(Game game, Box box)
    {
        var armed = box.ArmedAt = game.PlayTime.Now;
        Report(game, box, BoxEvent.BombArmed);
        game.PlayTime.After(BombCountdown, () =>
        {
            if (box.ArmedAt != armed)
                return;

            box.Disarm();
            Report(game, box, BoxEvent.BombExploded);
        });
    }

    private void DefuseBomb(Game game, Box box)
    {
        var begun = box.DisarmingAt = game.PlayTime.Now;
        Report(game, box, BoxEvent.BombDefusing);
        game.PlayTime.After(BombDefusalTime, () =>
        {
            if (box.DisarmingAt != begun)
                return;

            box.Disarm();
            Report(game, box, BoxEvent.BombDefused);
        });
    }

    private void PlanPing(Game game, Box hill) => game.PlayTime.After(hill.Role.PingTime, () =>
    {
        if (game.State != GameState.Playing)
            return;

        Use(game, hill);
        var teams = game.Teams.Where(team => !team.Hidden).ToList();
        if (game.Type.PointsPerPing > 0)
            world.Battle.AddScore(game, teams[world.Chance.Next(teams.Count)], game.Type.PointsPerPing);
        PlanPing(game, hill);
    });

    private void PlanUse(Game game) => game.PlayTime.After(TimeBetweenUses, () =>
    {
        var usable = All.Where(box => box.Role.Activation != BoxActivation.Ping && box.PressedAt is null).ToList();
        Press(game, usable[world.Chance.Next(usable.Count)], true);
        PlanUse(game);
    });

    private void Report(Game game, Box box, BoxEvent what) => world.News.BoxReported(game, box, what);
}
