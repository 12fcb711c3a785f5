using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    /// <summary>The room for the <see cref="ScoreButton()"/>s that are put into it; it takes all the height that is left.</summary>
    public static SceneObject ScoreButtons() => new SceneObject("score buttons").With(new ScoreButtonsLayoutGroup()).Fill();

    /// <summary>Blank until it is told what to <see cref="UI.ScoreButton.Show"/>.</summary>
    public static ScoreButton ScoreButton()
    {
        var plate = new Image { Color = Theme.Raised, Corner = Corner.PopUp };
        var label = Display("").Centered().ShrinkTo(TextStyle.Caption).Over();
        var button = new Button { TargetGraphic = plate, Label = label };
        return new SceneObject("score button", new SceneObject("picture", label).With(plate).Over())
            .With(new Image { Color = Color.Clear })
            .With(new ControlLook().Paint(new Look(new Paint(plate.Color, label.Color)), plate))
            .With(button)
            .Add(new ScoreButton { Button = button });
    }
}
