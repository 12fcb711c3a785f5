/*
 * Tests two list adapters that ask for more data as the user scrolls. Paging requests a page,
 * waits for CompleteFetching or CancelFetching, and stops after a page that is not full; its
 * requests are noted in _requests as start and end. Fetched only tells that the end of its data
 * has been reached. Both use plain rows, since only counts and requests matter here.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano;
using Xunit;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.Tests.UI;

public sealed class ListAdapterTests : ScriptedTest
{
    private const int PageSize = 30;

    private readonly List<string> _requests = [];

    private sealed class Paging : PagingScrollRectAdapter<int, RowHolder, BaseParamsWithData<int>>
    {
        protected override RowHolder CreateViewsHolder(int itemIndex) => new(new SceneObject("row"));
    }

    private sealed class Fetched : FetchedScrollRectAdapter<int, RowHolder, BaseParamsWithData<int>>
    {
        protected override RowHolder CreateViewsHolder(int itemIndex) => new(new SceneObject("row"));
    }

    /// <summary>
    /// The adapter is added to the host of the list before the screen goes on the stage, and two
    /// frames pass before a test uses it.
    /// </summary>
    private T Show<T>(T adapter) where T : Component
    {
        var list = Kit.List(200);
        list.Host.Add(adapter);
        Driver.Stage.Add(Kit.Screen(list));
        Driver.Frames(2);
        return adapter;
    }

    private Paging ShowPages()
    {
        var paging = Show(new Paging());
        // Listens before InitAdapter is called, so that the very first request, 0-30, is noted
        // too.
        paging.FetchingRequested.Add(request => _requests.Add($"{request.StartIndex}-{request.EndIndex}"));
        paging.InitAdapter(PageSize);
        return paging;
    }

    /// <summary>
    /// The numbers start at 0 for each page; the tests look at how many items there are, not at
    /// their values.
    /// </summary>
    private static List<int> Page(int count) => [.. Enumerable.Range(0, count)];

    /// <summary>
    /// A full page of 30 leads to the request 30-60, while 12 or 0 items mean the end. With 31 the
    /// items are still kept, but an error is logged and nothing more is asked for.
    /// </summary>
    [Theory]
    [InlineData(30, "0-30 30-60")]
    [InlineData(12, "0-30")]
    [InlineData(0, "0-30")]
    [InlineData(31, "0-30")]
    public void Pages_are_asked_for_until_one_is_not_full(int size, string requests)
    {
        var errors = new List<string>();
        Logger.RecordRegistered += record => errors.Add(record.Record);
        var paging = ShowPages();

        paging.CompleteFetching(Page(size));
        paging.List.ScrollTo(size);

        Assert.Equal((size, requests), (paging.List.Count, string.Join(" ", _requests)));
        Assert.Equal(size > PageSize, errors.Exists(static text => text.Contains("Number of fetched items 31 larger than page size 30")));
    }

    [Fact]
    public void A_page_that_could_not_be_brought_is_asked_for_again()
    {
        var paging = ShowPages();
        paging.CompleteFetching(Page(PageSize));
        // The cancelled request must not be filled afterwards: the page that comes next is dropped
        // and the count stays at 30. Scrolling to 20 then asks for 30-60 a second time.
        paging.CancelFetching();
        paging.CompleteFetching(Page(PageSize));
        Assert.Equal(PageSize, paging.List.Count);
        paging.List.ScrollTo(20);
        Assert.Equal("0-30 30-60 30-60", string.Join(" ", _requests));

        _requests.Clear();
        // Reset empties the list and begins again with the first page.
        paging.Reset();
        Assert.Equal((0, "0-30"), (paging.List.Count, string.Join(" ", _requests)));
    }

    [Fact]
    public void Pages_may_come_while_they_are_asked_for()
    {
        var paging = Show(new Paging());
        var left = 3;
        // The answer comes from inside the request itself, so the adapter is re-entered while it
        // is still asking. Three full pages and then an empty one give 90 items, in the list as
        // well as in the data.
        paging.FetchingRequested.Add(_ => paging.CompleteFetching(Page(left-- > 0 ? PageSize : 0)));
        paging.InitAdapter(PageSize);
        for (var i = 0; i < 9; i++) paging.List.ScrollTo(paging.List.Count - 1);
        Assert.Equal((90, 90), (paging.List.Count, paging.Params.Data!.Count));
    }

    [Fact]
    public void The_end_of_a_list_is_told_once()
    {
        var told = 0;
        var list = Show(new Fetched());
        list.StartFetched.Add(() => told++);
        list.Init(5);
        list.Params.Data = Page(20);
        list.List.Reset(20);
        Assert.Equal(0, told);
        // The first arrival at the end is told; going up and down again adds nothing, as the data
        // has not changed in between.
        list.List.ScrollTo(19);
        list.List.ScrollTo(0);
        list.List.ScrollTo(19);
        Assert.Equal(1, told);
    }
}
