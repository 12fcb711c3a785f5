/*
 * Builds the pop-up around a new controller, which brings its own view and choices. The view's
 * title and Proceed button and the controller's close button are assigned while the tree is being
 * built, before view and controller are attached to it.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;

internal static class AdminUserStatsPopUpLayout
{
    [Template("PopUps/AdminUserStats/AdminUserStatsPopUp")]
    private static SceneObject AdminUserStatsPopUp()
    {
        var popUp = new AdminUserStatsPopUpController();
        var (view, choices) = (popUp.View, popUp.View.Choices);
        return PopUp(Sheet(
            view.Title = Title(""),
            popUp.CloseButton = IconButton(Icon.Close),
            Column(Space.L, choices.GunPart(), choices.DeckPart(), choices.PackagePart()).With(choices),
            view.ProceedButton = Primary("Proceed").Wide(312))).With(view).With(popUp);
    }
}
