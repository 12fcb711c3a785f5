namespace Engine.UI;

/// <summary>
/// The root of something drawn. Higher sorting orders are drawn later and hit first; among equal ones the later in the
/// tree is on top. A canvas below another one belongs to that one's picture unless it has a sorting of its own.
/// </summary>
public sealed class Canvas : Component
{
    private int _sortingOrder;

    public int SortingOrder { get => _sortingOrder; set { _sortingOrder = value; Host?.Stage?.Invalidate(); } }
    public bool HasOwnSorting { get; set; }
    public Camera? Camera { get; set; }
    public float PlaneDistance { get; set; } = 100;

    /// <summary>Pixels per canvas unit.</summary>
    public float ScaleFactor => (Host?.Stage ?? Stage.Current).Screen.PixelsPerUnit;

    /// <summary>Lays out everything that changed now instead of at the end of the frame.</summary>
    public static void ForceLayout() => Stage.Current.Layout.Run();
}
