/*
 * Checks the command that filters and sorts a register of players away from the main thread. Each
 * test starts the command, lets the driver run until it is finishing, and then looks at its result
 * or at the thread that read the input.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class PlayerSearchTests : ScriptedTest
{
    private sealed record Row(ArenaPlayerInfo Player) : IFilterAndSortPlayerModel;

    /// <summary>
    /// The id is the position in the register, so expected orders can be read as positions. Last
    /// names run down from "Smith 9" to "Smith 4", which makes the order by last name the exact
    /// reverse; player 1 has no nickname.
    /// </summary>
    private static Row[] Register => new[] { "Crab 10", null, "abby", "a-b", "Crab 9", "$LAB" }.Select((name, i) =>
        new Row(new ArenaPlayerInfo(PlayerKind.Guest, i, name!, "Sam", $"Smith {9 - i}", 0, 0, 0, false, null))).ToArray();

    /// <summary>
    /// The search takes text literally and ignores case: "a.b" does not find "a-b". Nameless player
    /// 1 comes last by nickname. Equal first names and the undefined sort value 7 both leave the
    /// register's order as it was.
    /// </summary>
    [Theory]
    [InlineData("AB", PlayersSortType.Nickname, "5 2 4 0")]
    [InlineData("$l", PlayersSortType.Nickname, "5")]
    [InlineData("a.b", PlayersSortType.Nickname, "")]
    [InlineData("", PlayersSortType.Nickname, "5 3 2 4 0 1")]
    [InlineData(null, PlayersSortType.FirstName, "0 1 2 3 4 5")]
    [InlineData(null, PlayersSortType.LastName, "5 4 3 2 1 0")]
    [InlineData("ab", (PlayersSortType)7, "0 2 4 5")]
    public void A_register_is_searched_and_sorted_off_the_main_thread(string? text, PlayersSortType sort, string expected)
    {
        var search = Command.Execute<PlayerModelSortAndFilterCommand>(
            new PlayerModelSortAndFilterCommand.Params(text, sort, Register));
        Driver.Await(() => search.IsFinishing);
        Assert.Equal(expected, string.Join(" ", search.Items!.Select(row => row.Player.Id)));
    }

    [Fact]
    public void Only_the_main_thread_reads_the_register_which_may_change_meanwhile()
    {
        var readers = new List<int>();
        var search = Command.Execute<PlayerModelSortAndFilterCommand>(
            new PlayerModelSortAndFilterCommand.Params("", PlayersSortType.Nickname, Read()));
        Driver.Await(() => search.IsFinishing);
        // Read is an iterator, so its first line runs when somebody starts to enumerate, on that
        // thread. A single entry therefore proves one pass, made by the thread of the test.
        Assert.Equal([Environment.CurrentManagedThreadId], readers);

        IEnumerable<Row> Read()
        {
            readers.Add(Environment.CurrentManagedThreadId);
            foreach (var row in Register) yield return row;
        }
    }
}
