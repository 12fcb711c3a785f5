/*
 * Builds the signature pop-up: a heading with the signer's name, the pad to draw on, a line for
 * the filled share, and the Clear and Apply buttons. Signer and share start empty; the controller
 * and the ready state fill them in.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

internal static class HandSignaturePopUpLayout
{
    /// <summary>
    /// Sets the height of the paper and, with Space.Xl added on either side, the width of the card,
    /// so both change together.
    /// </summary>
    private const float PadSize = 1184;

    [Template("PopUps/HandSignature/HandSignaturePopUp")]
    private static SceneObject HandSignaturePopUp()
    {
        var view = new HandSignaturePopUpView();
        var popUp = new HandSignaturePopUpController { View = view };
        // The line to sign on, 4 high, at 0.3 of the pad's height and Space.Huge short of the
        // pad's width on either side.
        var guide = Plate(Theme.Silver).At(new Vector2(0.5f, 0.3f), default, new Vector2(PadSize - 2 * Space.Huge, 4));
        view.SignatureLogic = new SceneObject("Signature", guide).With(new RawImage()).Add(new SignatureLogic()).Over();
        return PopUp(PopUpCard(PadSize + 2 * Space.Xl,
            Row(Space.M,
                Column(0, Title("Sign with your finger"), view.Signer = Body("").In(Theme.MutedText))
                    .Padded(new Padding(0, Space.M, 0, 0)).FillWidth(),
                popUp.CloseButton = IconButton(Icon.Close)),
            new SceneObject("paper", view.SignatureLogic).With(new Clip { Corner = Corner.Control }).High(PadSize),
            view.DrawedPixels = Caption(""),
            Row(Space.M,
                view.ClearButton = Secondary(Icon.Restart, "Clear").Large().FillWidth(),
                view.ApplyButton = Primary(Icon.Check, "Apply").Large().FillWidth()))).With(view).With(popUp);
    }
}
