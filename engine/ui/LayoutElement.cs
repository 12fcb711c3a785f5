/*
 * Holds sizes set by hand for one object and answers for them by axis, marking the layout as
 * changed when a value changes or the element is switched on or off.
 */
namespace Engine.UI;

/// <summary>Sizes that hold over what the content would ask for. -1: not set.</summary>
public sealed class LayoutElement : Component, ILayoutSizes
{
    private float _minWidth = -1, _minHeight = -1, _width = -1, _height = -1, _flexWidth = -1, _flexHeight = -1;
    private bool _ignore;

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float PreferredWidth { get => _width; set => Set(ref _width, value); }
    public float PreferredHeight { get => _height; set => Set(ref _height, value); }
    public float FlexibleWidth { get => _flexWidth; set => Set(ref _flexWidth, value); }
    public float FlexibleHeight { get => _flexHeight; set => Set(ref _flexHeight, value); }
    /// <summary>Keeps its place whatever the group around it does.</summary>
    public bool IgnoreLayout { get => _ignore; set { if (_ignore != value) { _ignore = value; Host?.Rect.LayoutChanged(); } } }

    public float Minimum(int axis) => axis == 0 ? _minWidth : _minHeight;
    public float Preferred(int axis) => axis == 0 ? _width : _height;
    public float Flexible(int axis) => axis == 0 ? _flexWidth : _flexHeight;

    /// <summary>
    /// LayoutSizes and LayoutGroup heed the element only while it is enabled, so a switch can alter
    /// sizes and places around it.
    /// </summary>
    protected internal override void HandleEnable() => Rect.LayoutChanged();
    protected internal override void HandleDisable() => Rect.LayoutChanged();

    /// <summary>
    /// Host is null while an initializer fills an element not yet added, as in RecyclingGrid; the
    /// value is then stored without marking anything.
    /// </summary>
    private void Set(ref float field, float value)
    {
        if (field == value) return;
        field = value;
        Host?.Rect.LayoutChanged();
    }
}
