/*
 * Builds the display's scene from two layers, a background of hexagons and a picture for the time
 * of waiting. Both are also stored in the view, through which the states and commands switch them
 * on and off later. The background starts hidden, and only a running background command shows it.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;
using static Zorvex.CorranCustomer.UI.UtilityBoxDisplay.BoxKit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class UtilityBoxDisplayLayout
{
    [Scene("UtilityBoxDisplay")]
    private static SceneObject UtilityBoxDisplay()
    {
        var view = new UtilityBoxDisplaySceneView();
        return Screen<UtilityBoxDisplaySceneController>(c => c.View = view,
            Layers(view.BackgroundAnimation = Background().Hidden(), view.WaitAnimation = Waiting()).Over().EdgeToEdge()).With(view);
    }

    private static UtilityBoxDisplayBackgroundAnimation Background()
    {
        // One instance goes both into the scene object and to the component, so that the two work
        // on the same hexagons.
        var hexagons = ShiningHexagons();
        return new SceneObject("background", hexagons).Add(new UtilityBoxDisplayBackgroundAnimation(hexagons));
    }

    private static SceneObject Waiting()
    {
        // enlarged, so that its line grows with it
        var spinner = Spinner(120);
        // The slot below stays 120 wide, while the scaled spinner takes up 120 × 2.4 = 288.
        spinner.Rect.Scale = new Vector3(2.4f);
        return new SceneObject("waiting",
            FromTop(PictureTop, PictureSize, PictureSize, new SceneObject("picture", BoxPictures.Still(null))),
            FromTop(440, 120, 120, spinner),
            FromTop(NoticeTop, ContentWidth, NoticeHeight, Display("Waiting for the game").In(Theme.MutedText).Centered()));
    }
}
