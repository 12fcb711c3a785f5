/*
 * Builds the PasswordReset scene and fills its PasswordResetSceneView on the way, each control
 * being assigned in the expression that places it. The code panel and the PIN page share one place
 * in the layers. The PIN page and the Save button start hidden, until PasswordResetSceneState
 * switches them for the state that starts.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class PasswordResetLayout
{
    /// <summary>
    /// One field serves both for typing the code and for changing it, so this length holds for
    /// both.
    /// </summary>
    private const int MostDigits = 10;

    [Scene("PasswordReset")]
    private static SceneObject PasswordReset()
    {
        var view = new PasswordResetSceneView();
        return Screen<PasswordResetSceneController>(c => c.View = view,
            KioskHeader(view.BtnBack = IconButton(Icon.Back)),
            Layers(
                view.PnlResetCode = CodePanel(view),
                view.PnlEnterPassword = PinPage(
                    view.Title = Label("", TextStyle.DisplayM),
                    view.PinPanel = PinPanel(view.TxtPinError = FaultLine(isCentered: true)),
                    owner: view.Owner = PinOwner()).Hidden(),
                view.LoadingFader = LoadingCover("Saving your PIN...")).FillHeight()).With(view);
    }

    private static SceneObject CodePanel(PasswordResetSceneView view)
    {
        view.InptResetCode = NumberField(MostDigits).Named("reset code field");
        // Holds for a player's reset; PasswordResetReadyAdminState changes the kind before it
        // fills in the code.
        view.InptResetCode.Kind = ContentKind.Pin;
        return KioskForm(Column(Space.M,
            KioskHeading(Label("Reset code", TextStyle.DisplayM), view.TxtExplanation = Label("", TextStyle.DialogText, Theme.MutedText)),
            Gap(Space.M),
            view.InptResetCode,
            view.TxtCodeError = FaultLine(),
            view.BtnSave = Primary("Save").ExtraLarge().Hidden(),
            Spacer()));
    }
}
