using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A sheet with a list of weapons that can be searched and ordered.</summary>
public abstract class WeaponListSubView<TList> : TrvComponent where TList : WeaponListAdapter
{
    public SearchSortControl SearchSortControl { get; set; } = null!;
    public TList ItemsScrollAdapter { get; set; } = null!;
    public Button CancelButton { get; set; } = null!;
}
