/*
 * Builds the search box, alone or in a row with a sort dropdown.
 */
using System;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private const float OrderWidth = 344;

    public static SearchControl Search()
    {
        var field = SearchField();
        return field.Host.Add(new SearchControl { SearchInput = field });
    }

    /// <summary>A search field with a choice of orders beside it.</summary>
    public static SearchSortControl SearchAndOrder(params ReadOnlySpan<string> orders)
    {
        var view = new SearchSortControl();
        // The fields are assigned while the row's arguments are evaluated, so the view has both
        // before Add attaches it and it can start to listen.
        return Row(Space.M,
            view.SearchInput = SearchField().FillWidth(),
            view.SortMenu = Choice(orders).Wide(OrderWidth)).Named("search").Add(view);
    }
}
