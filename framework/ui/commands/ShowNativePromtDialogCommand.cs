/*
 * Opens a window that can be answered or dismissed; either way the command succeeds, so callers
 * have to read Result to tell the outcomes apart.
 */
using Engine;
using Trevano.Core;

namespace Trevano.UI.Commands;

/// <summary>An alert that can also be dismissed, by touching anything beside it.</summary>
public sealed class ShowNativePromtDialogCommand : DialogCommand<ShowNativePromtDialogCommand>
{
    public enum ResultAction
    {
        FirstButtonClicked,
        SecondButtonClicked,
        Dissmissed,
    }

    /// <summary>
    /// Dismiss relies on this starting value and doesn't set it; it also stands while the dialog is
    /// still open.
    /// </summary>
    public ResultAction Result { get; private set; } = ResultAction.Dissmissed;

    private protected override SceneObject OpenWindow(Parameters parameters) => DialogWindow.Open(parameters,
        () => Answer(ResultAction.FirstButtonClicked), () => Answer(ResultAction.SecondButtonClicked), Dismiss);

    private void Answer(ResultAction result)
    {
        // Only the first answer counts: a later one would overwrite Result and finish the command
        // again.
        if (!IsRunning)
            return;

        Result = result;
        Logger.Log(TrevanoLogChannel.UI, "ALERT CLOSED: " + result);
        FinishCommand(true);
    }

    private void Dismiss()
    {
        if (!IsRunning)
            return;

        Logger.Log(TrevanoLogChannel.UI, "ALERT DISMISSED");
        FinishCommand(true);
    }
}
