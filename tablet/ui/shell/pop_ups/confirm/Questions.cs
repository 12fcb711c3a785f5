using System;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer;

/// <summary>The one way to ask the user something.</summary>
public static class Questions
{
    /// <summary>Every way out but the confirm button cancels. The question goes, unanswered, when the lifetime ends.</summary>
    public static void Ask(this Lifetime lifetime, ConfirmPopUpController.Params question, Action onConfirm, Action? onCancel = null) =>
        lifetime.Open<ConfirmPopUpController>(popUp => (popUp.Result is true ? onConfirm : onCancel)?.Invoke(), question);
}
