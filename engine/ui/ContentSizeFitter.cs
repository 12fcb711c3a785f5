/*
 * Registers itself as its rectangle's fitter while enabled; Fit then sets the width on axis 0 and
 * the height on axis 1 to the content's preferred size, each only if switched on.
 */
namespace Engine.UI;

/// <summary>Makes its own rectangle as large as its content wants.</summary>
public sealed class ContentSizeFitter : Component, IFitter
{
    private bool _fitWidth, _fitHeight = true;

    public bool FitWidth { get => _fitWidth; set { _fitWidth = value; Host?.Rect.LayoutChanged(); } }
    public bool FitHeight { get => _fitHeight; set { _fitHeight = value; Host?.Rect.LayoutChanged(); } }

    void IFitter.Fit(int axis)
    {
        if (axis == 0 && _fitWidth) Rect.Width = LayoutSizes.Preferred(Rect, 0);
        if (axis == 1 && _fitHeight) Rect.Height = LayoutSizes.Preferred(Rect, 1);
    }

    protected internal override void HandleEnable()
    {
        Rect.Fitter = this;
        Rect.LayoutChanged();
    }

    protected internal override void HandleDisable()
    {
        // Another fitter may have taken the slot meanwhile; that one stays.
        if (Rect.Fitter == this) Rect.Fitter = null;
        Rect.LayoutChanged();
    }
}
