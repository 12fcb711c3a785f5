/*
 * Builds the package sheet around the shared package choice and its Apply button.
 */
using Engine;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.PopUps.UpsellPackageSelection;

internal static class UpsellPackageSelectionPopUpLayout
{
    [Template("PopUps/UpsellPackageSelection/UpsellPackageSelectionPopUp")]
    private static SceneObject UpsellPackageSelectionPopUp()
    {
        var popUp = new UpsellPackageSelectionPopUpController();
        // The assignments run while the tree is built, so the controller has its parts before With
        // attaches it.
        return PopUp(Sheet(
            Title("Package"),
            popUp.CloseButton = IconButton(Icon.Close),
            popUp.SelectionComponent = PackageChoice(),
            popUp.ApplyButton = Primary("Apply"))).With(popUp);
    }
}
