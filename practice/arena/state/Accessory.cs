/*
 * Runs what one box does in one game, as a state machine kept in nullable moments of playing time.
 * Presses and hits come in through Press, Release and Hit; a completed hold, or a box shot down
 * while no team holds it, leads to Use, which checks the limits, spends a use and lets TakeEffect
 * move the holder or start a mine or bomb. Later steps are appointments on the game's PlayTime, so
 * they wait whenever that clock stands still. Changes go out through world.News.
 */
using System;
using System.Linq;

namespace Practice.Arena.State;

public enum BoxEvent
{
    Changed, UsageActivationStarted, UsageActivationStopped, Used, FlagDelivered, BombArmed, BombDefusing, BombDefuseAborted,
    BombDefused, BombExploded, MineArming, MineArmed, MineDetonating, MineDetonated,
}

public enum BoxUse { Success, GameNotFound, AccessoryNotFound, InvalidState, LimitReached, Timeout, Fault }

/// <summary>The role that one box plays in one game: what happens when it is pressed, shot at and used.</summary>
public sealed class Accessory(World world, Game game, Box box, string id, BoxRole role)
{
    public const int FullHealth = 100;
    public const int MineArmingTime = 5, MineDetonationTime = 3, BombCountdown = 40, BombDefusalTime = 10, StationOffTime = 20;

    private const double MinePatience = 20, RepairTime = 3;

    public string Id { get; } = id;
    public Game Game { get; } = game;
    public Box Box { get; } = box;
    public BoxRole Role { get; } = role;

    /// <summary>
    /// Colour.All stands for nobody. Only domination boxes ever change holder; the others keep the
    /// colour of their box.
    /// </summary>
    public Colour Holder { get; private set; } = role.Mode == BoxMode.Domination ? Colour.All : box.Colour;
    /// <summary>
    /// Null means no limit: it stays null when counted down and never equals 0, so LimitReached
    /// cannot come up.
    /// </summary>
    public int? UsesLeft { get; private set; } = role.UsageLimit == 0 ? null : role.UsageLimit;
    public int Health { get; private set; } = FullHealth;

    // moments of playing time, null while they have not come
    public double? UsedAt { get; private set; }
    public double? PressedAt { get; private set; }
    public double? ArmingAt { get; private set; }
    public double? ArmedAt { get; private set; }
    public double? DisarmingAt { get; private set; }
    public double? StationOffAt { get; private set; }

    public bool IsLive => Game.State == GameState.Playing && Box.State == DeviceState.Connected;

    private double Now => Game.PlayTime.Now;
    private bool IsHeldByTeam => Role.Mode == BoxMode.Domination && Holder != Colour.All;

    /// <summary>Does something after some playing time, unless the box has another role by then.</summary>
    public void After(double seconds, Action action) => Game.PlayTime.After(seconds, () =>
    {
        if (Box.Accessory == this)
            action();
    });

    /// <summary>A button that is held long enough uses the box.</summary>
    public bool Press()
    {
        if (!IsLive || !Role.HasButton || PressedAt is not null)
            return false;

        var began = PressedAt = Now;
        Report(BoxEvent.UsageActivationStarted);
        // Without a hold time the use happens inside this call, and PressedAt is null again when
        // Press returns.
        if (Role.HoldTime == 0)
            CompleteHold(began);
        else
            After(Role.HoldTime, () => CompleteHold(began));
        return true;
    }

    /// <summary>Letting go ends a hold, and gives up the defusing of a bomb.</summary>
    public void Release()
    {
        if (PressedAt is not null)
        {
            PressedAt = null;
            Report(BoxEvent.UsageActivationStopped);
        }

        // A defusal starts only after the hold is complete, when PressedAt is already null, so
        // this check stands apart from the one above. With a hold of 2 seconds the button must
        // stay down for 2 + 10 seconds in all.
        if (Role.Mode == BoxMode.BombBase && DisarmingAt is not null)
        {
            DisarmingAt = null;
            Report(BoxEvent.BombDefuseAborted);
        }
    }

    public bool Hit(int damage)
    {
        // A box at 0 takes no more hits until it is repaired, so Fall runs once for each time it
        // is shot down.
        if (!IsLive || !Role.TakesDamage || Health == 0)
            return false;

        Health = Math.Max(0, Health - damage);
        ReportChange();
        if (Health == 0)
            Fall();
        return true;
    }

    public BoxUse Use()
    {
        // Before the first use UsedAt is null and the comparison is false, so no delay applies.
        // After a use at 20 with a delay of 5, the next is refused until 25.
        if (!IsLive || UsedAt + Role.UsageDelay > Now || StationOffAt is not null || (Role.Locks && IsHeldByTeam))
            return BoxUse.InvalidState;
        if (UsesLeft == 0)
            return BoxUse.LimitReached;

        UsedAt = Now;
        UsesLeft--;
        TakeEffect();
        world.News.BoxUsed(this);
        ReportChange();
        return BoxUse.Success;
    }

    private void CompleteHold(double? began)
    {
        // The moment of pressing identifies the hold. Pressed at 10, let go at 11 and pressed
        // again at 11.5, a box with a hold of 2 ignores the appointment at 12 and is used at 13.5.
        if (PressedAt != began)
            return;

        PressedAt = null;
        // a display counts the hold until it hears either of a use or of a release
        if (Use() != BoxUse.Success)
            Report(BoxEvent.UsageActivationStopped);
    }

    /// <summary>A box that is shot down counts as used; one that a team holds loses its lock or its respawn station.</summary>
    private void Fall()
    {
        // The result of Use is ignored: within the usage delay or with no uses left, the box still
        // falls and is repaired, but has no effect.
        if (!IsHeldByTeam)
            Use();
        else if (Role.Locks)
            Change(() => Holder = Colour.All);
        else if (StationOffAt is null)
        {
            // While this is set, Use is refused. The box is repaired after 3 seconds and can fall
            // again within the 20, but that does not prolong the time.
            Change(() => StationOffAt = Now);
            After(StationOffTime, () => Change(() => StationOffAt = null));
        }

        After(RepairTime, () => Change(() => Health = FullHealth));
    }

    private void TakeEffect()
    {
        switch (Role.Mode)
        {
            case BoxMode.Domination:
                // The new holder is drawn from the open teams of another colour, so with two teams
                // a held box changes sides. If there is no such team, the holder stays.
                var teams = Game.OpenTeams.Where(team => team.Colour != Holder).ToList();
                Holder = teams.Count == 0 ? Holder : world.Pick(teams).Colour;
                break;
            case BoxMode.FlagBase:
                Report(BoxEvent.FlagDelivered);
                break;
            // A use that matches no case, such as one on a mine already arming, still counts
            // against the limit and the delay.
            case BoxMode.ProximityMine when ArmingAt is null:
                ArmMine();
                break;
            case BoxMode.BombBase when ArmedAt is null:
                ArmBomb();
                break;
            case BoxMode.BombBase when DisarmingAt is null:
                DefuseBomb();
                break;
        }
    }

    private void ArmMine()
    {
        ArmingAt = Now;
        Report(BoxEvent.MineArming);
        // Counted from the use, the mine is armed at 5 seconds, starts to detonate at 25 and is
        // done at 28. These steps need no check of their own, since ArmingAt keeps a second round
        // from starting before the last one clears it.
        After(MineArmingTime, () =>
        {
            ArmedAt = Now;
            Report(BoxEvent.MineArmed);
        });
        After(MineArmingTime + MinePatience, () =>
        {
            DisarmingAt = Now;
            Report(BoxEvent.MineDetonating);
        });
        After(MineArmingTime + MinePatience + MineDetonationTime, () => Disarm(BoxEvent.MineDetonated));
    }

    private void ArmBomb()
    {
        var armed = ArmedAt = Now;
        Report(BoxEvent.BombArmed);
        After(BombCountdown, () =>
        {
            // A bomb armed at 30 explodes at 70. If it was defused and armed again meanwhile,
            // ArmedAt differs and the old countdown does nothing.
            if (ArmedAt == armed)
                Disarm(BoxEvent.BombExploded);
        });
    }

    private void DefuseBomb()
    {
        var begun = DisarmingAt = Now;
        Report(BoxEvent.BombDefusing);
        After(BombDefusalTime, () =>
        {
            // Letting go or an explosion clears DisarmingAt, so this defusal no longer matches. If
            // both fall due at the same moment the explosion wins, because it was booked first.
            if (DisarmingAt == begun)
                Disarm(BoxEvent.BombDefused);
        });
    }

    private void Disarm(BoxEvent how)
    {
        // All three are cleared together, so that the next use starts from the beginning and
        // pending bomb appointments find no match.
        ArmingAt = ArmedAt = DisarmingAt = null;
        Report(how);
    }

    private void Change(Action change)
    {
        change();
        ReportChange();
    }

    private void ReportChange() => world.News.BoxChanged(this);

    private void Report(BoxEvent what) => world.News.BoxReported(this, what);
}
