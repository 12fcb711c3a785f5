/*
 * Plays the server's side of one utility box: the constructor scripts the arena's answers about
 * the box, and later calls send the events that the box would cause. Dynamics holds the present
 * state; the display answer and the change events both carry copies of it. Create a box first,
 * then call Show or ShowMenu to lead the tablet to it, and then Change, Use or Report to make
 * things happen. A sample tablet must be current when the box is created, since its arena is taken
 * from there.
 */
using System;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>A utility box of the scripted arena, in a game that has been played for <see cref="Played"/> seconds.</summary>
public sealed class SampleBox
{
    /// <summary>
    /// Must stay among the ids in the scripted device answer, where it is the second one of the red
    /// armory.
    /// </summary>
    public const int DeviceId = 14;
    /// <summary>
    /// Both MakeGame's default and Ago rest on this number, so moments from Ago fit the clock of
    /// the game that the constructor sets.
    /// </summary>
    public const double Played = 300.5;

    /// <summary>
    /// Read once on creation; the box keeps to this arena even if another tablet becomes current
    /// later.
    /// </summary>
    private readonly SampleArena _arena = SampleTablet.Current.Arena;

    /// <summary>The arena knows it at once. It has twelve uses, a hold time of 3 s and no delay, and takes touches.</summary>
    public SampleBox(AccessorySpecificationDto specification)
    {
        Configuration = new() { Type = new() { Specification = specification, HoldButton = 3 }, IsActivableByTouchScreen = true };
        _arena.Game = MakeGame("game");
        _arena.Answer(GET_REGISTERED_UBOX_DEVICES, "'ArmoryColorToDeviceIds':{'Red':[17,14],'Blue':[15]}");
        _arena.Accept(SUBSCRIBE_TO_UBOX_EVENTS, UNSUBSCRIBE_FROM_UBOX_EVENTS, SIMULATE_ACCESSORY_INPUT, USE_ACCESSORY);
        // The response is built when the request comes, not here. It therefore shows the Dynamics,
        // Weapon and AccessoryId of that time, which lets Armed set the weapon after the
        // constructor has run.
        _arena.Answers[GET_UBOX_DISPLAY_DATA] = request => new GetUBoxDisplayDataResponse
        {
            Id = request.Id,
            Data = new() { Accessory = new() { Id = AccessoryId, Configuration = Configuration, Dynamics = Copy() }, WeaponType = Weapon },
        };
    }

    /// <summary>
    /// Goes into the display answer and into each event, and is read anew each time, so a change
    /// between the two makes events name another accessory than the one displayed.
    /// </summary>
    public string AccessoryId { get; set; } = "accessory";
    public AccessoryConfigurationDto Configuration { get; }
    public AccessoryTypeDto Type => Configuration.Type;
    public RegularWeaponTypeDto? Weapon { get; set; }

    public AccessoryDynamicsDto Dynamics { get; } =
        new() { DeviceState = DeviceStateDto.Connected, IsActivated = true, RemainingUses = 12, Health = 80, Team = ColorTypeDto.All };

    public static SampleBox Ammo(int? quantity = 60) => new(new AmmoBoxSpecificationDto { Quantity = quantity });

    /// <summary>A box with a rifle, and its details.</summary>
    public static SampleBox Armed(AccessoryModeDto mode, string name = "Burst Rifle", int category = 2)
    {
        var box = new SampleBox(new WeaponBoxSpecificationDto { Mode = mode, WeaponTypeId = "rifle", MaxAmmo = 10, MaxRate = 1000 });
        box.Configuration.ShowDetailedInfo = true;
        // The id repeats the WeaponTypeId of the specification above, so that both speak of the
        // same weapon; change them together.
        box.Weapon = new()
        {
            Id = "rifle",
            Name = name,
            Description = "Three quick shots with every pull. Steady at middle range.",
            CategoryId = category,
            BulletDamage = 12,
            HeadsetDamage = 6,
            Accuracy = 75,
            CriticalChance = 10,
            Magazines = 3,
            RPM = 700,
        };
        return box;
    }

    public static ActiveGameDto MakeGame(string id, int duration = 600, int startDelay = 0, double played = Played) => new()
    {
        Id = id,
        State = GameStateDto.Playing,
        IsGameStarted = true,
        Time = new() { ElapsedPlayingTime = played },
        Settings = new()
        {
            Duration = duration,
            StartDelay = startDelay,
            KingOfHill = new() { PointsPerPing = 5 },
            BombDefusal = new() { CountdownTime = 40, DefusalTime = 10 },
            BattleRoyale = new(),
        },
    };

    /// <summary>
    /// Counts back from Played: Ago(3) is the moment 297.5. It fits only a game made with the
    /// default played time.
    /// </summary>
    public static GameTimeMomentDto Ago(double seconds) => new() { ElapsedPlayingTime = Played - seconds };

    /// <summary>Starts the application and leads it to the display of this box.</summary>
    public void Show(StageDriver driver)
    {
        ShowMenu(driver);
        driver.Tap("Start");
        driver.Settle();
    }

    public void ShowMenu(StageDriver driver)
    {
        // The constructor has put a game into the arena, so there is one to pass on unless a
        // caller has cleared it.
        SampleLiveGame.Start(driver, _arena.Game!);
        driver.Tap("Utility box displays");
        driver.Settle();
    }

    public void Change(Action<AccessoryDynamicsDto> change)
    {
        // The change is made before the copy is taken, so the event carries the new values.
        change(Dynamics);
        Report(new AccessoryChangedEventDto { Dynamics = Copy() });
    }

    /// <summary>Spends a use.</summary>
    public void Use()
    {
        // The event is sent while Dynamics still has the old count, hence the minus one. With 12
        // uses it says 11, then Change lowers Dynamics to 11 and reports that too. In the reverse
        // order the event would say 10.
        Report(new AccessoryUsedEventDto { RemainingUses = Dynamics.RemainingUses - 1 });
        Change(static box => box.RemainingUses--);
    }

    /// <summary>
    /// Sends the bare event and leaves Dynamics as it is; use Change where the state has to follow.
    /// </summary>
    public void Report(AccessoryEventTypeDto type) => Report(new SimpleAccessoryEventDto { EventType = type });

    /// <summary>
    /// Each event of the box goes out here, under the id of the game the arena has at that moment,
    /// so there must be one. The arena raises its notification directly, so subscribers have been
    /// called by the time this returns.
    /// </summary>
    private void Report(AccessoryEventDto boxEvent) => _arena.Notify(new AccessoryEventOccurredNotification
    {
        EventContainer = new() { AccessoryId = AccessoryId, GameId = _arena.Game!.Id, Event = boxEvent },
    });

    /// <summary>The tablet must not see a change before it is told of it.</summary>
    private AccessoryDynamicsDto Copy() => new()
    {
        DeviceState = Dynamics.DeviceState,
        IsActivated = Dynamics.IsActivated,
        Health = Dynamics.Health,
        RemainingUses = Dynamics.RemainingUses,
        Team = Dynamics.Team,
        UsageActivationStartedAt = Dynamics.UsageActivationStartedAt,
        LastUsedAt = Dynamics.LastUsedAt,
        Context = Dynamics.Context,
    };
}
