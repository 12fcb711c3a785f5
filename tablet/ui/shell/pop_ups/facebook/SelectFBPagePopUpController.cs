using System;
using System.Collections.Generic;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.PopUps.Facebook.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.Facebook;

/// <summary>Asks which page of the social network to post to. It is opened with a list of <see cref="FBPageInfo"/>.</summary>
public sealed class SelectFBPagePopUpController : UICorranCustomerPopUpController, ITrvListController
{
    public const float RowHeight = 100;
    public const int MostRowsInSight = 6;

    private IReadOnlyList<FBPageInfo> _pages = [];

    /// <summary>Null until one is chosen.</summary>
    public FBPageInfo? SelectedPage { get; private set; }

    public TrvList Scroll { get; set; } = null!;

    public int GetListRowCount() => _pages.Count;

    public float GetListRowHeight(TrvList list) => RowHeight;

    public TrvComponent GetListRow(TrvList list, int rowIndex)
    {
        var row = list.DequeueRow() as PageComponent ?? MakeRow();
        row.Model = _pages[rowIndex];
        return row;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _pages = args is [IReadOnlyList<FBPageInfo> pages, ..] ? pages : [];
        // half a row tells that there are more
        Scroll.High(Math.Min(_pages.Count, MostRowsInSight - 0.5f) * RowHeight);
        // the list always keeps room for one more row, and would scroll for that alone
        var bar = Scroll.Host.GetInChildren<ScrollBar>()!;
        bar.Host.Active = Scroll.Host.Get<ScrollView>()!.Enabled = _pages.Count >= MostRowsInSight;
        Scroll.ListController = this;
        Scroll.InvalidateData();
    }

    private PageComponent MakeRow()
    {
        var row = TemplateFactory.CreateInstance<PageComponent>()!;
        Listen(row.Clicked, OnPageClicked);
        return row;
    }

    private void OnPageClicked(FBPageInfo page)
    {
        SelectedPage = page;
        Close();
    }
}
