using Trevano.UI;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Answers the everyday questions of screens that need the arena or the cloud.</summary>
public static class ViewModeService
{
    public const string NotConnected = "Not connected to Corran";

    private static readonly ErrorMessageBuilder Messages = new(
        ErrorMessageBuilder.kNetworkUnreachable, ErrorMessageBuilder.kServerUnreachable, ErrorMessageBuilder.kUnnownWebCallFault);

    /// <summary>Whether a screen that needs the arena may go on; in view mode it may without one.</summary>
    public static bool VerifyCorranAccessibility(bool showPopup)
    {
        var model = AppModel.Instance;
        if (model.IsConnectedToCorran || model.IsViewModeEnabled) return true;
        if (showPopup) UIManager.ShowWarningDialog(NotConnected);
        return false;
    }

    /// <summary>Explains a failed call to the cloud below a headline.</summary>
    public static void ShowWebErrorMessage(IWebCallError<IWebCallErrorFault> error, string defaultMessage) =>
        UIManager.ShowWarningDialog(DescribeWebError(error, defaultMessage));

    /// <summary>The same explanation for a screen's own text; the headline may be left out.</summary>
    public static string DescribeWebError(IWebCallError<IWebCallErrorFault> error, string? headline = null) =>
        Messages.BuildErrorMessage(error, headline);
}
