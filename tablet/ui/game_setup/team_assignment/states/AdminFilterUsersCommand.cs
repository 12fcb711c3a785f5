using System;
using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the roster to the tab, deck, search text and order on show.</summary>
public sealed class AdminFilterUsersCommand : AdminUsersSceneCommand, IObserver
{
    private const double SecondsBeforeRefresh = 0.3;

    private readonly List<Action> _tabClicks = [];
    private AdminUsersSceneModel? _model;

    public void OnObjectChanged(Observable observable) => RefreshLater();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.DrpSort.ValueChanged.Add(OnSortChanged);
        View.InptSearch.ValueChanged.Add(OnSearchChanged);
        View.OnDeckDropdown.ValueChanged.Add(OnDeckChanged);
        for (var i = 0; i < View.TabBtnsFilterUsers.Length; i++)
        {
            var filter = (AdminUsersFilterType)i;
            _tabClicks.Add(() => ShowTab(filter));
            View.TabBtnsFilterUsers[i].onClick.Add(_tabClicks[i]);
        }
        _model = Model;
        _model.AddObserver(this);
        View.ShowTab(Model.FilterType);
        Refresh();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        View.DrpSort.ValueChanged.Remove(OnSortChanged);
        View.InptSearch.ValueChanged.Remove(OnSearchChanged);
        View.OnDeckDropdown.ValueChanged.Remove(OnDeckChanged);
        for (var i = 0; i < _tabClicks.Count; i++) View.TabBtnsFilterUsers[i].onClick.Remove(_tabClicks[i]);
        _model?.RemoveObserver(this);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Refresh();
    }

    private void OnSortChanged(int index) => RefreshLater();

    private void OnSearchChanged(string text) => RefreshLater();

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

    private void Refresh() => Model.UsersProxy!.ApplySort(
        View.InptSearch.Value, Model.FilterType, Model.OnDeckFilterType, (AdminUsersSortType)View.DrpSort.Value);
}
