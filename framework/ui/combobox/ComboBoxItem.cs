/*
 * Turns a touch on an entry's button into a signal that carries the entry itself, so that one
 * handler can serve a whole list and read the index; the layout has to set the button before the
 * start, where it is subscribed until the release.
 */
using Engine;
using Engine.UI;
using Trevano.Utils;

namespace Trevano.UI.ComboBox;

/// <summary>One entry of a combo box.</summary>
public class ComboBoxItem : TrvComponent
{
    public Signal<ComboBoxItem> Clicked { get; } = new();

    /// <summary>Set by the layout.</summary>
    public Button ListButton { get; set; } = null!;

    /// <summary>Set by the layout.</summary>
    public Text LabelText { get; set; } = null!;

    public RectTransform RectTransform => Rect;

    public int Index { get; set; }

    public string Label { get => LabelText.Value; set => LabelText.Value = value; }

    /// <summary>Slides the entry up by a distance.</summary>
    public void MoveAdd(int distanceY, Curve type, float time, float delay)
    {
        // The start height is read once, at the call, so the target is fixed even with a delay:
        // from 0, a distance of -240 ends at -240, which is downwards.
        var start = Rect.AnchoredPosition.Y;
        Host.ValueTo(start, start + distanceY, type, time, delay,
            height => Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = height });
    }

    protected override void OnStart()
    {
        base.OnStart();
        ListButton.Clicked.Add(OnClick);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        ListButton.Clicked.Remove(OnClick);
    }

    protected virtual void OnClick() => Clicked.Raise(this);
}
