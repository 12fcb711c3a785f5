/*
 * Changes the world of a running arena from the inside and checks which notifications reach the
 * connected tablets. arena.Change alters the state, arena.Step moves time on, and News or
 * NewsUntil takes messages from a tablet's queue in order of arrival. Those calls use up the
 * messages they pass over, so expectations have to be written in the order in which the arena
 * sends.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class NewsTests
{
    /// <summary>What staff can do at the arena itself, and how the tablets hear of it.</summary>
    private static readonly (Action<World> Change, string Type, string Members)[] Changes =
    [
        (world => world.Arsenal.Add(new Armory("armory-new", "New", Colour.Green)), "ARMORY_ADDED", "Armory"),
        (world => world.Arsenal.AddGun(world.Arsenal.Armories[0], 99), "ITEMS_ADDED_TO_ARMORY", "ArmoryId Guns"),
        (world => world.Arsenal.Rename(world.Arsenal.Armories[0], "Old"), "ARMORY_CHANGED", "ArmoryId ArmoryName ArmoryColor"),
        (world => world.Arsenal.Remove(world.Arsenal.Armories[^1]), "ARMORY_REMOVED", "ArmoryId"),
        (world => world.Arsenal.Reload(), "ARMORIES_RELOAD", "Armories"),
        (world => world.Roster.SetGunState(world.Arsenal.Find(1)!, DeviceState.Broken),
            "EQPT_DEVICE_CONNECTION_CHANGED", "Connected DeviceId DeviceType"),
        (world => world.Boxes.SetConnection(world.Boxes.All[0], DeviceState.Broken),
            "EQPT_DEVICE_CONNECTION_CHANGED", "Connected DeviceId DeviceType"),
        (world => world.Shop.AddCoins(5), "BATTLE_COINS_BALANCE_ADDED", "BattleCoinsAdded"),
        (world => world.Shop.Reprice(1, 70), "UPSELL_PACKAGE_UPDATED", "Package OldPackageId"),
        (world => world.Shop.Reset(), "UPSELL_PACKAGES_RESETED", "Packages"),
    ];

    [Fact]
    public async Task Changes_at_the_arena_reach_every_tablet()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var first = await TestTablet.Connect(arena);
        await using var second = await TestTablet.Connect(arena);

        // The changes run one after another on the same arena, so a later one finds what the
        // earlier ones left behind, such as the added armory and gun 99. Keep that in mind when
        // adding or moving a row.
        foreach (var (change, type, members) in Changes)
        {
            arena.Change(change);
            // Compares the names of the members in their order too, not just as a set. Type and
            // GroupType belong to the envelope and are taken out first.
            Assert.Equal(members.Split(' '), (await first.News(type)).Select(member => member.Key).Except(["Type", "GroupType"]));
            await second.News(type);
        }
    }

    [Fact]
    public async Task The_display_of_a_box_follows_its_use()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var type = GameTypes.All[0];
        // Force puts the new game straight into Playing, without the road through setup. The
        // requests below address it as game-2.
        arena.Change(world => world.Games.Force(world.Games.Create(new GameSettings(type, 600, type.Lobby), null)!, GameState.Playing));
        arena.Step(11);

        var data = (await tablet.Ask("GET_UBOX_DISPLAY_DATA", "\"DeviceId\":201"))["Data"]!["Accessory"]!;
        Assert.Equal(10, (int)data["Dynamics"]!["RemainingUses"]!);
        await tablet.Ask("SUBSCRIBE_TO_UBOX_EVENTS", "\"DeviceId\":201");
        // The accessory's id is taken from the display data, because the request must name the
        // accessory that the box stands for in this game.
        await tablet.Ask("SIMULATE_ACCESSORY_INPUT", $"\"Pressed\":true,\"GameId\":\"game-2\",\"AccessoryId\":\"{data["Id"]}\"");
        // Time enough for the press to become a use. If it were too short, the wait below would
        // run out of patience instead of finding Changed.
        arena.Step(2.1);

        // Notifications without an EventContainer yield null here and are passed over, and the
        // assertion filters them out again.
        var events = await tablet.NewsUntil(news => (string?)news["EventContainer"]?["Event"]!["EventType"] == "Changed");
        Assert.Equal(["UsageActivationStarted", "Used", "Changed"],
            events.Where(news => news.ContainsKey("EventContainer"))
                .Select(news => (string?)news["EventContainer"]!["Event"]!["EventType"]));
        // One use is gone from the 10 read before the press.
        Assert.Equal(9, (int)events[^1]["EventContainer"]!["Event"]!["Dynamics"]!["RemainingUses"]!);
    }

    [Fact]
    public async Task A_score_button_counts_for_its_team_and_is_never_answered()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var type = GameTypes.Find("button-battle")!;
        arena.Change(world => world.Games.Force(world.Games.Create(new GameSettings(type, 600, type.Lobby), null)!, GameState.Playing));
        await tablet.Ask("SUBSCRIBE_TO_GAME_EVENTS", "\"GameId\":\"game-2\"");

        // Not awaited, since no answer is expected and the wait would end in a timeout. The score
        // news below shows that the request has been handled, and only then does an open task mean
        // anything.
        var answer = tablet.Ask("ZORVEX_BUTTON_CLICKED",
            "\"TeamColor\":\"Blue\",\"SoundName\":\"flag\",\"Score\":50,\"ButtonType\":\"Score\"");

        var news = await tablet.News("TEAM_SCORE_CHANGED");
        Assert.Equal(("game-2-team-2", 50), ((string?)news["TeamId"], (int)news["Score"]!));
        Assert.False(answer.IsCompleted);
    }
}
