/*
 * Gives the list states their search, ordering and way back. OnStart resets the model and the
 * search control together, then listens; later input is written to the model first, and Reset
 * refills the list from WeaponList. Subclasses call base.OnStart before they load their items, so
 * the first fill already uses the empty search and the category order.
 */
namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the states with a list: each opening begins with an empty search, in the order of the categories.</summary>
public abstract class WeaponListState<TList> : WeaponChangePopUpState where TList : WeaponListAdapter
{
    protected abstract WeaponListSubView<TList> Sheet { get; }

    protected override void OnStart(object?[] args)
    {
        (Model.SearchPattern, Model.SortType) = ("", SortType.Category);
        var control = Sheet.SearchSortControl;
        control.Clear();
        control.UpdateSortMenuList(Model.SortingLabels);
        // The labels are sorted as text, so the position is looked up by label and not taken from
        // the enum.
        control.SortMenu.Value = Model.SortingLabels.IndexOf(WeaponSortTypeUtils.GetLabelByType(Model.SortType)!);
        Listen(control.Search, OnSearchByPattern);
        Listen(control.ClearSearch, OnClearSearch);
        Listen(control.SortByCategoryIndex, OnSortByCategory);
        Listen(Sheet.CancelButton.Clicked, ReturnToSlots);
    }

    protected void ReturnToSlots() => StateMachine.ApplyState<WeaponChangeReadyState>();

    private void OnSearchByPattern(string pattern)
    {
        Model.SearchPattern = pattern;
        Reset();
    }

    private void OnClearSearch() => OnSearchByPattern("");

    private void OnSortByCategory()
    {
        // The selected label has to be a key of SortByMap, or Value throws.
        Model.SortType = WeaponSortTypeUtils.GetTypeByLabel(Sheet.SearchSortControl.SelectedItem)!.Value;
        Reset();
    }

    private void Reset() => Sheet.ItemsScrollAdapter.UpdateList(Model.WeaponList);
}
