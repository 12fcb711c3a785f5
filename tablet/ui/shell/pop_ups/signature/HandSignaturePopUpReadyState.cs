/*
 * Handles the pad from the first stroke to the stored file. Starting deletes any earlier signature
 * and prepares the pad; Apply checks the filled share and starts the write, and the Save routine
 * waits for it and then closes the pop-up or warns. The field _writing ties these together: while
 * it is set, further taps on Apply are ignored, and a release of the state deletes the file.
 */
using System.Collections;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;
using static System.FormattableString;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>The player draws, clears, and applies a signature that is large enough.</summary>
public sealed class HandSignaturePopUpReadyState : HandSignatureState
{
    /// <summary>
    /// In percent, not as a fraction: 1.5 is refused with the message, 1.7 is accepted.
    /// </summary>
    private const float LeastPercent = 1.6f;
    private static readonly ConfirmPopUpController.Params TooSmall = new("Message", "Please fill your signature", "Ok", null);

    /// <summary>
    /// Set only while a write is under way.
    /// </summary>
    private Task? _writing;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SignatureFile.Delete();
        View.SignatureLogic.InitializeDrawableImage();
        Listen(View.SignatureLogic.OnPixelsCountChanged, percent => View.DrawedPixels.Value = Invariant($"{percent:0.0} % filled"));
        Listen(View.ClearButton.Clicked, View.SignatureLogic.ClearAllPixels);
        Listen(View.ApplyButton.Clicked, OnApplyClick);
        AtRelease(() =>
        {
            // Reached with a write pending only if the pop-up is closed before Save has seen it
            // end; the signature is then given up.
            if (_writing is not null) SignatureFile.Delete();
        });
    }

    private void OnApplyClick()
    {
        if (_writing is not null) return;
        if (View.SignatureLogic.GetPixelsRatio() < LeastPercent) Open<ConfirmPopUpController>(null, TooSmall);
        else StartRoutine(Save(_writing = SignatureFile.Write(View.SignatureLogic.EncodePng())));
    }

    /// <summary>
    /// Waits across frames, so the screen stays alive during the write. After a failure the pop-up
    /// remains open and Apply works again.
    /// </summary>
    private IEnumerator Save(Task writing)
    {
        yield return Wait.Until(() => writing.IsCompleted);
        // Cleared before ClosePopUp, since closing terminates this state, and its release would
        // otherwise delete the file just saved for the opener.
        _writing = null;
        if (writing.Exception is { InnerException: { } exception })
        {
            Logger.Log(AppLogChannel.Exceptions, "Unable to store the signature", exception);
            Warn("Unable to save your signature. Please ask the staff");
        }
        else Controller.ClosePopUp();
    }
}
