/*
 * Builds the menu scene: a header with the back button, a card with the id dropdown, and the Start
 * button at the bottom. The controls are stored in a UtilityBoxMenuSceneView as the tree is built,
 * and the controller receives that same view, so its states can reach them. IdChoice makes the
 * dropdown with its own text sizes.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class UtilityBoxMenuLayout
{
    [Scene("UtilityBoxMenu")]
    private static SceneObject UtilityBoxMenu()
    {
        // Made first, because the expressions below assign its controls while they build the tree.
        // Start is disabled until UtilityBoxMenuReadyState has a list to show.
        var view = new UtilityBoxMenuSceneView();
        return Screen<UtilityBoxMenuSceneController>(c => c.View = view,
            ArenaHeader("Utility box displays", view.BtnBack = IconButton(Icon.Back), hasCoins: false),
            Card(
                Middle(
                    new SceneObject("picture", BoxPictures.Still(BoxEmblems.Target)).Wide(BoxKit.PictureSize).High(BoxKit.PictureSize),
                    Gap(Space.Xs),
                    Display("Which box does this tablet show?").Centered()),
                Captioned("Utility box ID", view.DrpUtilityBoxId = IdChoice())).FillHeight(),
            BottomBar(view.BtnStart = Primary(Icon.Play, "Start").Wide(312).Disabled())).With(view);
    }

    private static Dropdown IdChoice()
    {
        var choice = Choice().Named("box id").High(320);
        choice.Host.Aligned(TextAlignment.Right);
        // in the middle of the whole field, not of what its arrow leaves
        choice.Label!.Centered().Over().Style = TextStyle.DisplayL;
        (choice.LineStyle, choice.LineHeight) = (TextStyle.DisplayS, Measure.ControlL);
        return choice;
    }
}
