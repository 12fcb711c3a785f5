/*
 * Lets things happen to the boxes of a game and checks what a subscribed tablet hears and what a
 * display shows. The deeds are written as short texts and run as control commands, and the events
 * that come back are written as short texts too, so a whole course fits into one row of data.
 * Events collects the news up to a marker that it sends itself, and Describe puts each event into
 * words.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading.Tasks;
using Practice.Arena;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class BoxTests
{
    /// <summary>A number among the deeds lets seconds pass; a change is heard as health, holder and respawn station.</summary>
    [Theory]
    [InlineData("team-battle", 201, "press, 1, release, 5", "UsageActivationStarted, UsageActivationStopped")]
    [InlineData("team-battle", 203, "press", "UsageActivationStarted, Used, 100 team")]
    [InlineData("team-battle", 201, "press, 2.1, press, 2.1",
        "UsageActivationStarted, Used, 100 team, UsageActivationStarted, UsageActivationStopped")]
    [InlineData("team-battle", 214, "hit 60, hit 60, 3.1", "40 team, 0 team, Used, 0 team, 100 team")]
    [InlineData("team-battle", 210, "hit 100, 3.1, hit 100, 20.1",
        "0 nobody on, Used, 0 team on, 100 team on, 0 team on, 0 team off, 100 team off, 100 team on")]
    [InlineData("bomb-squad", 210, "press, 8, press, 2.1, hit 100",
        "UsageActivationStarted, Used, 100 team on, UsageActivationStarted, UsageActivationStopped, 0 team on, 0 nobody on")]
    [InlineData("bomb-squad", 218, "press, 2.1, press, 4, release, 40",
        "UsageActivationStarted, BombArmed, Used, 100 team, UsageActivationStarted, BombDefusing, Used, 100 team, BombDefuseAborted, " +
        "BombExploded")]
    [InlineData("team-battle", 212, "press, 2.1, bind, 30", "UsageActivationStarted, MineArming, Used, 100 team")]
    public async Task A_display_hears_what_happens_to_its_box(string gameType, int box, string deeds, string heard)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var commands = new ControlCommands(arena);
        foreach (var command in new[] { $"create {gameType}", "state Playing", "step 10" })
            Assert.Equal("ok", commands.Run(command));
        // Subscribes only after the game has been set going, so the list holds nothing from the
        // preparation.
        await tablet.Ask("SUBSCRIBE_TO_UBOX_EVENTS", $"\"DeviceId\":{box}");

        // A deed that starts with a digit becomes a step, any other a command for the box. "press,
        // 1, release, 5" runs as box 201 press, step 1, box 201 release, step 5.
        foreach (var deed in deeds.Split(", "))
            Assert.Equal("ok", commands.Run(char.IsDigit(deed[0]) ? $"step {deed}" : $"box {box} {deed}"));

        Assert.Equal(heard, string.Join(", ", await Events(arena, tablet)));
    }

    [Fact]
    public async Task A_box_that_is_bound_anew_loses_its_accessory_and_shows_the_new_one()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var commands = new ControlCommands(arena);
        commands.Run("state Playing");
        await tablet.Ask("SUBSCRIBE_TO_GAME_EVENTS", "\"GameId\":\"game-2\"");

        commands.Run("box 202 bind full-ammo");

        // Order matters: the first message takes the device from the old accessory, with a null
        // DeviceId, and the second gives it to the new one.
        var (lost, bound) = (await tablet.News("UBOX_ASSIGNED_TO_ACCESSORY"), await tablet.News("UBOX_ASSIGNED_TO_ACCESSORY"));
        var shown = (await tablet.Ask("GET_UBOX_DISPLAY_DATA", "\"DeviceId\":202"))["Data"]!["Accessory"]!;
        Assert.Equal(("game-2-box-202", null), ((string?)lost["AccessoryId"], (int?)lost["DeviceId"]));
        Assert.Equal(((string?)shown["Id"], 202), ((string?)bound["AccessoryId"], (int?)bound["DeviceId"]));
        Assert.NotEqual((string?)lost["AccessoryId"], (string?)shown["Id"]);
        var specification = shown["Configuration"]!["Type"]!["Specification"]!;
        // Filling up completely is told by a Quantity of null, not by a number.
        Assert.Equal(("Ammo", null), ((string?)specification["Mode"], (int?)specification["Quantity"]));
    }

    private static async Task<IEnumerable<string>> Events(PracticeArena arena, TestTablet tablet)
    {
        // Adding a coin makes news of a known type behind everything that happened before. It
        // marks the end, so the test also notices events that should be there and are not, without
        // waiting for a fixed time.
        arena.Change(world => world.Shop.AddCoins(1));
        var news = await tablet.NewsUntil(last => (string?)last["Type"] == "BATTLE_COINS_BALANCE_ADDED");
        // News without an event, such as the coin news itself, gives null here and is dropped by
        // OfType.
        return news.Select(item => item["EventContainer"]?["Event"]).OfType<JsonNode>().Select(Describe);
    }

    /// <summary>
    /// A change of condition has Dynamics, other events only their type. Health 0, team All and an
    /// active station give "0 nobody on"; health 40 with another team and no station gives "40
    /// team".
    /// </summary>
    private static string Describe(JsonNode what) => what["Dynamics"] is { } dynamics
        ? $"{dynamics["Health"]} {((string?)dynamics["Team"] == "All" ? "nobody" : "team")}" +
            ((bool?)dynamics["Context"]?["IsRespawnStationActive"]) switch { true => " on", false => " off", null => "" }
        : (string)what["EventType"]!;
}
