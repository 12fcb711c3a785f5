using Engine;
using Engine.UI;

namespace Trevano.UI.ComboBox;

/// <summary>The parts of a combo box, set by its layout.</summary>
public class ComboBoxView : TrvComponent
{
    /// <summary>Shows the current choice.</summary>
    public ComboBoxItem MainItemInList = null!;
    public int DistanceBetweenItems = 120;
    public float AnimTime = 0.7f;
    public Curve AnimType = Curve.Linear;

    /// <summary>Lies behind the open list.</summary>
    public Image? ImgBackground;

    /// <summary>Holds the entries.</summary>
    public RectTransform ScrollContentLength = null!;
    public float MaxBacgroundLength = 400;

    /// <summary>Fades and disables the whole control.</summary>
    public CanvasGroup CanvasGroup = null!;
    public Text[] TxtTittles = [];
    public SceneObject? OpenedComboboxDecorElement;
    public SceneObject? ClosedComboboxDecorElement;
}
