/*
 * Builds the scene tree of the weapon notice: two blocks laid over each other, both hidden at
 * first, one with a description above its bars and one with bars alone. Bars writes its four bars
 * into whichever view it is given, so both views are made before the tree, and the controller
 * reaches them through the pop-up's view.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.UtilityBoxDisplay.BoxKit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class WeaponPopUpLayout
{
    private const int PointsInBar = 10;

    [Template("UtilityBoxDisplay/UtilityBoxDisplayWeaponPopUp")]
    private static SceneObject WeaponPopUp()
    {
        var description = Label("", TextStyle.DialogText, Theme.MutedText).Centered().Lines(2);
        description.VerticalAlignment = VerticalAlignment.Top;
        var (weapon, respawn) = (new WeaponBoxView(description), new RespawnWithWeaponBoxView());
        var view = new UtilityBoxDisplayWeaponPopUpView(weapon, respawn);
        return PopUp(
                new SceneObject("weapon", FromTop(212, ContentWidth, 120, description), Bars(weapon)).With(weapon).Over().Hidden(),
                new SceneObject("respawn", Bars(respawn)).With(respawn).Over().Hidden())
            .With(view)
            .With(new UtilityBoxDisplayWeaponPopUpController(view));
    }

    private static SceneObject Bars(BoxView view) => FromTop(NoticeTop, ContentWidth, NoticeHeight, Row(80,
        view.AccuracyView = Bar("Accuracy"),
        view.CriticalView = Bar("Critical"),
        view.AmmoView = Bar("Ammo"),
        view.RateView = Bar("Rate")));

    private static WeaponStatsView Bar(string name)
    {
        var (points, row) = (new Image[PointsInBar], Row(Space.Xs));
        // Each plate enters the array and the row in the same step, so the index is also its place
        // in the row. SetValue relies on that: a share of 0.35 of 10 points gives 3.5 and lights
        // indexes 0 to 3.
        for (var i = 0; i < points.Length; i++) (points[i] = Plate(Theme.Raised, Space.Xs).FillWidth().High(36)).Host.SetParent(row);
        return Column(Space.Xs, Heading(name).In(Theme.MutedText), row).FillWidth().Add(new WeaponStatsView(points));
    }
}
