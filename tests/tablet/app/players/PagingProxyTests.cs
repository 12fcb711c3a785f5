/*
 * Checks when a paged list asks for its next piece. Pages stands in for a real source: it notes
 * the index of each request instead of fetching, and Add plays the arriving answer by appending
 * rows and ending the loading.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class PagingProxyTests
{
    private sealed class Pages : PagingProxy<string>
    {
        public List<int> Asked { get; } = [];

        public void Add(params IEnumerable<string> rows)
        {
            Values.AddRange(rows);
            IsLoading = false;
        }

        protected override void ExecuteCommand(int index) => Asked.Add(index);
    }

    [Fact]
    public void The_next_piece_is_fetched_when_the_list_comes_to_the_last_two_rows()
    {
        var pages = new Pages();
        Assert.Equal((0, 0), (pages.Count, pages.Count));
        // Count was read twice on an empty list, yet one request went out, because the first was
        // still loading.
        Assert.Equal([0], pages.Asked);

        pages.Add(Enumerable.Range(0, 5).Select(row => $"row {row}"));
        Assert.Equal((5, "row 2", "row 4"), (pages.Count, pages.GetValue<string>(2), pages.GetValue(4)));
        Assert.Equal([0], pages.Asked);
        Assert.Equal("row 3", pages.GetValue<string>(3));
        // Five rows are held, so row 3 is the first of the last two and asks for the piece
        // starting at index 5. The plain GetValue(4) above asked for nothing; the generic call
        // did.
        Assert.Equal([0, 5], pages.Asked);

        // An empty piece ends the loading, and with the flag set a read past the end gives null
        // without a new request.
        pages.Add();
        pages.IsAllDataDownload = true;
        Assert.Null(pages.GetValue<string>(5));
        Assert.Equal([0, 5], pages.Asked);
    }
}
