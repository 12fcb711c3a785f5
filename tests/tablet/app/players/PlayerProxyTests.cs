/*
 * Checks a single player's row and the tools that order and find rows. The comparers are tried in
 * both directions through Compare, SearchText is tried with patterns and with plain text, and the
 * last test follows one row through updates from a game and from the pool. Row builds the small
 * records that the comparer tests need.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using static Vorbelkantis.Tests.App.GameRecords;
using PlayerState = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Vorbelkantis.Tests.App;

public sealed class PlayerProxyTests
{
    /// <summary>
    /// The null-forgiving mark lets a test hand in a player without a name, as the theory below
    /// does.
    /// </summary>
    private static PlayerProxyWithUpsells Row(string? name, string? team = null, DeviceDto? gun = null) =>
        new(new GuestArenaProfileDto { Nickname = name! }, team) { Gun = gun };

    /// <summary>
    /// Only the sign counts, and swapping the two must reverse it. A comparer without this symmetry
    /// could make a sort throw or give a random order.
    /// </summary>
    private static int Compare(SortByComparer comparer, PlayerProxyWithUpsells x, PlayerProxyWithUpsells y)
    {
        var order = Math.Sign(comparer.Compare(x, y));
        Assert.Equal(-order, Math.Sign(comparer.Compare(y, x)));
        return order;
    }

    /// <summary>
    /// Runs of digits compare as numbers, so 2 comes before 10 and 007 equals 7. The pair with 11
    /// and 12 digits does not fit an int, and a missing name counts as equal to any other here.
    /// </summary>
    [Theory]
    [InlineData("Player 2", "Player 10", -1)]
    [InlineData("a9", "a10", -1)]
    [InlineData("abc", "abcd", -1)]
    [InlineData("x007", "x7", 0)]
    [InlineData("n99999999999", "n100000000000", -1)]
    [InlineData(null, "a", 0)]
    public void Numbers_in_names_count_by_value(string? x, string y, int order) =>
        Assert.Equal(order, Compare(new SortByAlphanumComparer(player => player.Nickname), Row(x), Row(y)));

    [Fact]
    public void Teams_sort_by_colour_and_guns_by_armory()
    {
        // Red comes before blue, whatever the order in which the teams are given. A player with a
        // team comes before one without, and an unknown team id counts as none.
        var teams = new SortByTeamComparer([new("t1", ColorTypeDto.Blue, 1), new("t2", ColorTypeDto.Red, 1)]);
        Assert.Equal((-1, -1, 0), (Compare(teams, Row("", "t2"), Row("", "t1")), Compare(teams, Row("", "t1"), Row("")),
            Compare(teams, Row("", "unknown"), Row(""))));

        // The armory's colour outweighs the id, so blue gun 12 precedes yellow gun 3, and a player
        // without a gun comes last.
        var guns = new SortByGunIdComparer();
        var (blue, yellow) =
            (new DeviceDto { Id = 12, ArmoryColor = ColorTypeDto.Blue }, new DeviceDto { Id = 3, ArmoryColor = ColorTypeDto.Yellow });
        Assert.Equal((-1, -1), (Compare(guns, Row("", gun: blue), Row("", gun: yellow)), Compare(guns, Row("", gun: yellow), Row(""))));
    }

    /// <summary>
    /// Text is tried as a pattern and as plain text. "(" is no valid pattern, so it is sought
    /// literally, and "(o" is found in "B(ob". "$tar" is a valid pattern that can match nothing,
    /// yet it finds "Super$tar". The nested repetition must end without a match instead of running
    /// on.
    /// </summary>
    [Theory]
    [InlineData("AB", "crab", true)]
    [InlineData("", null, true)]
    [InlineData("^b.b$", "Bob", true)]
    [InlineData("(", "Bob", false)]
    [InlineData("(o", "B(ob", true)]
    [InlineData("(a+)+$", "aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa!", false)]
    [InlineData("$tar", "Super$tar", true)]
    public void Any_text_can_be_searched_for(string text, string? value, bool found) =>
        Assert.Equal(found, new SearchText(text).Find([value], name => name).Count == 1);

    [Fact]
    public void A_pattern_that_is_slow_over_many_names_becomes_plain_text()
    {
        const string Pattern = @"^(\w+\s?)+$";
        // each of these names alone stays well within the time limit
        string[] names = ["Bob", .. Enumerable.Repeat("aaaaaaaaaaaaaaa!", 5000), Pattern];
        // Bob fits the pattern, but once the search as a whole takes too long, earlier finds are
        // dropped too and just the name that contains the pattern's text remains.
        Assert.Equal([Pattern], new SearchText(Pattern).Find(names, name => name));
    }

    [Fact]
    public void A_player_keeps_who_he_is_and_leaves_his_game_behind()
    {
        var warnings = new List<string>();
        Logger.RecordRegistered += record => warnings.Add(record.Record);
        var player = new PlayerProxyWithUpsells(new JoinedPlayerDto
        {
            Profile = Profile(1),
            State = PlayerState.Playing,
            IsLaunchedOnDevice = true,
            Gun = new DeviceDto(),
            PlayerTypeName = "Medic",
        }, "red");
        player.UpdateDeck(2);
        player.UpdateUpsellPackage(9);

        // The row belongs to player 1, so both records of player 2 must be refused with a warning
        // each and change nothing.
        player.Update(Player(2), "blue");
        player.Update(Waiting(2, gun: 5));
        Assert.Equal(("red", null, PlayerProxy.PlayerLocation.InGame),
            (player.TeamId, player.AssignedGunIdForPlayerInPool, player.Location));
        Assert.Equal(2, warnings.FindAll(warning => warning.Contains("Cant`t update different users")).Count);

        // A copy for another team keeps what belongs to the person, such as deck, package and
        // level, and drops what belongs to the game: state, gun and type.
        var moved = new PlayerProxyWithUpsells(player, "blue");
        Assert.Equal(("blue", 2, 9, 3, PlayerState.Unknown, null, null),
            (moved.TeamId, moved.DeckId, moved.UpsellPackageId, moved.Level, moved.PlayerInGameState, moved.Gun, moved.PlayerTypeName));
        // His own pool record moves him out of the game: the team goes and gun 4 is assigned,
        // while IsLaunchedOnDevice stays true. The record of player 2 that follows is again
        // refused.
        player.Update(Waiting(1, gun: 4));
        player.Update(Player(2), "blue");
        Assert.Equal((null, true, 4, PlayerProxy.PlayerLocation.InPool),
            (player.TeamId, player.IsLaunchedOnDevice, player.AssignedGunIdForPlayerInPool, player.Location));
        // The class has no base that would clean up after it, so the test resets the shared
        // statics itself.
        Trevano.Core.Statics.Reset();
    }
}
