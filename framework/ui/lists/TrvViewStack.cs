using System.Collections.Generic;
using Engine;

namespace Trevano.UI.Controls.Containers;

/// <summary>Shows one of several views and tells which.</summary>
public class TrvViewStack : TrvComponent
{
    private int _selectedIndex;

    /// <summary>Another view was selected and is about to be shown.</summary>
    public Signal<Component> OnViewChanged { get; } = new();

    public List<Component> Views { get; init; } = [];

    public int SelectedIndex
    {
        get => _selectedIndex;
        set
        {
            if (value == _selectedIndex)
                return;

            _selectedIndex = ViewSet.Limit(Views, value);
            if (_selectedIndex >= Views.Count)
                return;

            OnViewChanged.Raise(Views[_selectedIndex]);
            ViewSet.Show(Views, _selectedIndex);
        }
    }

    /// <summary>The first view on show. Setting it selects the view on the same object as the component.</summary>
    public Component? SelectedView
    {
        get => Views.Find(static view => view is { IsAlive: true, Host.ActiveInHierarchy: true });
        set
        {
            var index = value is null ? -1 : ViewSet.IndexOf(Views, value);
            if (index >= 0)
                SelectedIndex = index;
        }
    }

    public T? GetView<T>() where T : class => ViewSet.Get<T>(Views);

    public List<T?>? GetViews<T>() where T : class => ViewSet.GetAll<T>(Views);

    public bool IsViewSelected<T>(T view) where T : class => SelectedView is { } selected && selected.Host.Get<T>() == view;

    protected override void OnStart()
    {
        base.OnStart();
        ViewSet.Show(Views, _selectedIndex);
    }
}
