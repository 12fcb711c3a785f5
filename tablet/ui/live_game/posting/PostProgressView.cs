using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A line over the screen that says what a post is waiting for. It takes no input.</summary>
public sealed class PostProgressView : TrvComponent
{
    /// <summary>Over the screen and below its first pop-up.</summary>
    private const int SortingOrder = 1;

    private Text _step = null!;

    /// <summary>It goes with the screen that is open, unless it is destroyed sooner.</summary>
    public static PostProgressView Open()
    {
        var view = new PostProgressView { _step = Strong("") };
        var plate = Row(Space.L, Spinner(Measure.IconM), view._step.FillWidth())
            .Padded(new Padding(Space.Xl, 0))
            .With(new Image { Color = Theme.Raised, Corner = Corner.Card, Shadow = Theme.NotificationShadow, RaycastTarget = false })
            .At(new Vector2(0.5f, 0), new Vector2(0, Space.Xl), new Vector2(1040, Measure.ControlM));
        var root = PopUp(plate).With(view);
        root.Get<Canvas>()!.SortingOrder = SortingOrder;
        Stage.Current.Add(root);
        return view;
    }

    public void Show(string step) => _step.Value = step;
}
