/*
 * Plays a practice game in which text commands change box 201 and the tablet's screen must follow.
 * Both tests enter through StartDisplay, then alternate Tell, which changes the game, with Await,
 * which holds the test until the expected text or picture name appears. Each ends by asserting
 * that no breaches were recorded.
 */
using System.Numerics;
using Xunit;

namespace Vorbelkantis.Tests.UI;

public sealed class BoxRoadTests : PracticeTest
{
    private void StartDisplay()
    {
        // Order matters: 201 must be listed before Start is tapped, and the display shows its
        // waiting text until the state becomes Playing.
        OpenMenu();
        Tap("Utility box displays");
        Await("201");
        Tap("Start");
        Await("Waiting for the game");
        Tell("state Playing");
        Await("Ammo Box", speed: 3);
    }

    [Fact]
    public void Every_role_of_the_arena_shows_its_title_picture_and_value()
    {
        // The part before the first ": " is the word given to bind, and the rest is split at ", "
        // into things to await. "cover" thus expects four, among them "Cover time:", whose colon
        // survives because a comma follows it. An expected text cannot itself contain ", ".
        string[] roles =
        [
            "medic: Medic Box, Medic, Health, +50", "respawn: Respawn Box, Respawn", "death: Death Box, Death, Damage, 100",
            "respawn-with-weapon: Respawn Box, RespawnWithWeapon, Accuracy", "weapon: Damage, Accuracy, Critical, Ammo, Rate",
            "hill: King Of Hill Box, KingOfHill, Points", "flag: Flag Box, Flag, One carrier only", "flag-base: Flag Base Box, FlagBase",
            "domination: Domination Box, Domination, Box health, 100", "armor: Armor Box, Armor, 50", "mine: Proximity Box, ProximityMine",
            "bomb: Bomb Box, Bomb", "target: Target Box, TargetDamage", "cover: Cover Box, Cover, Cover time:, 15 seconds",
            "shield: Shield Box, Shield, 25", "streak: Streaks Box, AirStrike, Air Strike", "bomb-base: Bomb Base Box, BombBase",
            "full-ammo: Ammo Box, full, Unlimited", "random-weapon: random, Random", "shared-flag: Many carriers",
            "harmless-target: Target Box, Target", "shield-off: turn off",
        ];
        StartDisplay();
        foreach (var role in roles)
        {
            var words = role.Split(": ", 2);
            Tell($"box 201 bind {words[0]}");
            foreach (var expected in words[1].Split(", ")) Await(expected);
        }

        Tell("box 201 unbind");
        Await("Waiting for the game");
        AssertNoBreaches();
    }

    [Fact]
    public void A_player_uses_a_box_whose_display_then_outlasts_a_cut_link_and_the_game()
    {
        // The finger stays down until "9" appears, and only then is it released.
        StartDisplay();
        Driver.PressAt(new Vector2(1280, 800));
        Await("9", speed: 3);
        Driver.Release(new Vector2(1280, 800));
        Await("seconds");

        // Seeing "9" again after the reconnect shows that the used box's display survived the cut.
        // Switching the box off or ending the game, by contrast, brings back the waiting text.
        LinkGoesDown();
        Await("No connection to the arena");
        LinkComesBack();
        Await("9");
        Tell("box 201 off");
        Await("Waiting for the game");
        Tell("box 201 on");
        Await("Ammo Box");
        Tell("state GameOver");
        Await("Waiting for the game");
        AssertNoBreaches();
    }
}
