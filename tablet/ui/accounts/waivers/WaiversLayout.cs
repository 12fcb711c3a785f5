/*
 * Builds the waivers scene in code and fills a WaiversPopUpView along the way. The controls are
 * assigned to the view inside the expressions that place them, so leaving one out of the layout
 * also leaves its property unset.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class WaiversLayout
{
    [Scene("Waivers")]
    private static SceneObject Waivers()
    {
        var view = new WaiversPopUpView();
        var list = List(rowSize: 200);
        list.Spacing = Space.S;
        // The scroll adapter sits on the list's own host and gets its row templates here.
        view.ScrollAdapter = list.Host.With(new CanvasGroup()).Add(new WaiversScrollAdapter { Params = WaiverRowsLayout.Templates() });
        // The controller receives the same view that is attached to the screen at the end.
        return Screen<WaiversSceneController>(c => c.View = view,
            ArenaHeader(view.ArenaName = Title(""), hasCoins: false),
            Layers(
                Column(Space.L, Headline(view), list),
                view.LoadingFader = LoadingCover("Sending...")).FillHeight(),
            BottomBar(
                view.CancelButton = Quiet("Skip"),
                view.Signer = Body("").In(Theme.MutedText).Centered().Lines(2).FillWidth(),
                view.SignWaiversButton = Primary(Icon.Signature, "Sign").Wide(560))).With(view);
    }

    /// <summary>
    /// Also sets the view's WaiverHeaderText, so it has to be called while the screen is built.
    /// </summary>
    private static SceneObject Headline(WaiversPopUpView view) => Row(Space.M,
        Sign(Icon.Waiver, 80, Theme.MutedText),
        view.WaiverHeaderText = Display("").Lines(3).FillWidth(),
        Row(Space.Xs, Caption("*").In(Theme.Warning), Caption("required"))).Padded(new Padding(0, Space.L, 0, Space.S));
}
