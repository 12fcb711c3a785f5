using System.Numerics;

namespace Engine.UI;

/// <summary>
/// The root of something drawn. Higher sorting orders are drawn later and hit first; among equal ones the later in the
/// tree is on top. A canvas below another one belongs to that one's picture unless it has a sorting of its own.
/// </summary>
public sealed class Canvas : Component
{
    private int _sortingOrder;
    private bool _hasOwnSorting;

    public int SortingOrder { get => _sortingOrder; set { _sortingOrder = value; OrderChanged(); } }
    public bool HasOwnSorting { get => _hasOwnSorting; set { _hasOwnSorting = value; OrderChanged(); } }
    public Camera? Camera { get; set; }
    public float PlaneDistance { get; set; } = 100;

    /// <summary>Pixels per canvas unit.</summary>
    public float ScaleFactor => (Host?.Stage ?? Stage.Current).Screen.PixelsPerUnit;

    /// <summary>Lays out everything that changed now instead of at the end of the frame.</summary>
    public static void ForceLayout() => Stage.Current.Layout.Run();

    protected internal override void HandleWake() => FillScreen();

    protected internal override void HandleEnable()
    {
        Host.Stage!.Screen.ShapeChanged += FillScreen;
        FillScreen();
    }

    protected internal override void HandleDisable()
    {
        Host.Stage!.Screen.ShapeChanged -= FillScreen;
        if (HasOwnSorting) Host.Stage.Input.Surprises.Uncover();
    }

    private void FillScreen()
    {
        if (Host.Parent?.GetInParents<Canvas>() is not null) return;
        var size = Host.Stage!.Screen.CanvasSize;
        Rect.AnchorMin = Rect.AnchorMax = Rect.Pivot = new Vector2(0.5f);
        Rect.SizeDelta = size;
        Rect.WorldPosition = new Vector3(size / 2, 0);
    }

    private void OrderChanged()
    {
        Host?.Stage?.TreeChanged();
        Host?.Stage?.Invalidate();
    }
}
