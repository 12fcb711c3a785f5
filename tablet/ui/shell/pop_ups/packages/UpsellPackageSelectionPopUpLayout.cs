using Engine;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.PopUps.UpsellPackageSelection;

internal static class UpsellPackageSelectionPopUpLayout
{
    [Template("PopUps/UpsellPackageSelection/UpsellPackageSelectionPopUp")]
    private static SceneObject UpsellPackageSelectionPopUp()
    {
        var (packages, close, apply) = (PackageChoice(), IconButton(Icon.Close), Primary("Apply"));
        return PopUp<UpsellPackageSelectionPopUpController>(c => (c.SelectionComponent, c.CloseButton, c.ApplyButton) = (packages, close, apply),
            Sheet(Title("Package"), close, packages, apply));
    }
}
