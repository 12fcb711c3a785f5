/*
 * Adds to the locked address and the Disconnect button a warning that names both versions.
 */
using System.Globalization;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>The server refuses this version of the application.</summary>
public sealed class ConnectToCorranIncompatibleState : ConnectToCorranHasConnectionState
{
    public const string kIncompatibleVersion = "Your version is '{0}' that is outdated. Please update to version '{1}'.";

    protected override void OnStart(object?[] args)
    {
        // Has to come first, as it sets PopUp and hides the warning that is shown below.
        base.OnStart(args);
        // Without version info the last argument is null, which string.Format writes as an empty
        // text.
        PopUp.TxtIncompatibleVersion.Value = string.Format(CultureInfo.InvariantCulture, kIncompatibleVersion,
            AppConfig.AppFullVersion, CorranClientAdapter.Instance.IncompatibleVersionInfo?.SupportedClientVersion);
        PopUp.TxtIncompatibleVersion.Host.Active = true;
    }
}
