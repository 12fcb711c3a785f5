using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A sheet with a list of weapons that can be searched and ordered.</summary>
public abstract class WeaponListSubView : TrvComponent
{
    public SearchSortControl SearchSortControl { get; set; } = null!;
    public WeaponSelectionScrollRectAdapter ItemsScrollAdapter { get; set; } = null!;
    public SceneObject NothingFound { get; set; } = null!;
    public Button CancelButton { get; set; } = null!;
}
