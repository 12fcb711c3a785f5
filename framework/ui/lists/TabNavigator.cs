/*
 * Holds the selected index over Views and leaves finding and showing them to ViewSet. A changed
 * SelecedIndex takes effect at once; OnStart shows the initial view, because the setter ignores a
 * value equal to the current index, such as 0 at first.
 */
using System.Collections.Generic;
using Engine;

namespace Trevano.UI.Controls;

/// <summary>Shows one of several views.</summary>
public sealed class TabNavigator : TrvComponent
{
    private int _selectedIndex;

    public List<Component> Views { get; init; } = [];

    public int SelecedIndex
    {
        get => _selectedIndex;
        set
        {
            if (value == _selectedIndex)
                return;

            // The check above sees the value before Limit, so one limited to the current index
            // still reaches Show.
            _selectedIndex = ViewSet.Limit(Views, value);
            ViewSet.Show(Views, _selectedIndex);
        }
    }

    /// <summary>Selects the view that lies on the same object as the component.</summary>
    public void SelectView(Component view)
    {
        var index = ViewSet.IndexOf(Views, view);
        // A negative index leaves the selection as it is.
        if (index >= 0)
            SelecedIndex = index;
    }

    public T? GetView<T>() where T : class => ViewSet.Get<T>(Views);

    public List<T?>? GetViews<T>() where T : class => ViewSet.GetAll<T>(Views);

    protected override void OnStart()
    {
        base.OnStart();
        ViewSet.Show(Views, _selectedIndex);
    }
}
