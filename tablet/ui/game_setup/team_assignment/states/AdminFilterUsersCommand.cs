/*
 * Re-sorts and filters the roster whenever the tab, deck, search text or order changes. Tab and
 * deck are stored in the model, while search text and order are read from their controls at the
 * moment of sorting. A tab click refreshes at once; the other three wait for a short one-shot
 * timer.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the roster to the tab, deck, search text and order on show.</summary>
public sealed class AdminFilterUsersCommand : AdminUsersSceneCommand
{
    private const double SecondsBeforeRefresh = 0.3;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.DrpSort.ValueChanged, RefreshLater);
        Listen(View.InptSearch.ValueChanged, RefreshLater);
        Listen(View.OnDeckDropdown.ValueChanged, OnDeckChanged);
        for (var i = 0; i < View.TabBtnsFilterUsers.Length; i++)
        {
            // The index is cast to the filter, so the buttons must stand in the order of the enum.
            // Declared inside the loop, so each handler keeps its own value.
            var filter = (AdminUsersFilterType)i;
            Listen(View.TabBtnsFilterUsers[i].onClick, () => ShowTab(filter));
        }
        View.ShowTab(Model.FilterType);
        Refresh();
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Refresh();
    }

    private void OnDeckChanged(int index)
    {
        Model.OnDeckFilterType = OnDeckExtensions.OnDeckMap[index].Value;
        RefreshLater();
    }

    private void ShowTab(AdminUsersFilterType filter)
    {
        Model.FilterType = filter;
        View.ShowTab(Model.FilterType);
        Refresh();
    }

    private void RefreshLater() => ScheduleUpdate(SecondsBeforeRefresh, repeat: false);

    private void Refresh() => Model.CurrentUsersProxy.ApplySort(
        View.InptSearch.Value, Model.FilterType, Model.OnDeckFilterType, (AdminUsersSortType)View.DrpSort.Value);
}
