using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the states with a list: each opening begins with an empty search, in the order of the categories.</summary>
public abstract class WeaponListState : WeaponChangePopUpState
{
    protected void ShowList(WeaponListSubView view, IReadOnlyList<BaseWeaponItemModel> weapons)
    {
        var (control, labels) = (view.SearchSortControl, WeaponSortTypeUtils.SortingLabels);
        control.Clear();
        control.UpdateSortMenuList(labels);
        control.SortMenu.Value = labels.IndexOf(WeaponSortTypeUtils.GetLabelByType(SortType.Category)!);
        Reset();
        MainView.ViewStack.SelectedView = view;

        Listen(control.Search, Reset);
        Listen(control.ClearSearch, Reset);
        Listen(control.SortByCategoryIndex, Reset);
        Listen(view.CancelButton.Clicked, ReturnToSlots);

        void Reset()
        {
            // the names settle what the chosen order leaves open
            var ordered = weapons.InOrder(SortType.Name).InOrder(WeaponSortTypeUtils.GetTypeByLabel(control.SelectedItem)!.Value);
            var found = new SearchText(control.SearchInput.Value).Find(ordered, static weapon => weapon.Name);
            view.ItemsScrollAdapter.UpdateList(found);
            view.NothingFound.Active = found.Count == 0;
        }
    }

    protected void ReturnToSlots() => StateMachine.ApplyState<WeaponChangeReadyState>();
}
