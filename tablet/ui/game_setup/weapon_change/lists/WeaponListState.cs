using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the states with a list: each opening begins with an empty search, in the order of the categories.</summary>
public abstract class WeaponListState : WeaponChangePopUpState
{
    protected void ShowList(WeaponListSubView view, IReadOnlyList<BaseWeaponItemModel> weapons)
    {
        var control = view.SearchSortControl;
        control.Clear();
        control.UpdateSortMenuList(WeaponSortTypeUtils.SortingLabels);
        Reset(view, weapons, SortType.Category);
        MainView.ViewStack.SelectedView = view;
        control.SelectCategory(WeaponSortTypeUtils.GetLabelByType(SortType.Category)!);

        Listen(control.Search, OnControlChanged);
        Listen(control.ClearSearch, OnControlChanged);
        Listen(control.SortByCategoryIndex, OnControlChanged);
        Listen(view.CancelButton.Clicked, ReturnToSlots);

        void OnControlChanged() => Reset(view, weapons, WeaponSortTypeUtils.GetTypeByLabel(control.SelectedItem)!.Value);
    }

    protected void ReturnToSlots() => StateMachine.ApplyState<WeaponChangeReadyState>();

    private static void Reset(WeaponListSubView view, IReadOnlyList<BaseWeaponItemModel> weapons, SortType order)
    {
        var found = new SearchText(view.SearchSortControl.SearchInput.Value).Find(weapons.InOrder(order), static weapon => weapon.Name);
        view.ItemsScrollAdapter.UpdateList(found);
        view.NothingFound.Active = found.Count == 0;
    }
}
