/*
 * Downloads a text and hands it to GlobalServerConfig as the new endpoint. The command finishes
 * with true only if the config takes it. A fetch that fails or is still running at the deadline
 * ends in a warning and false, with the endpoint untouched.
 */
using System.Collections;
using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>Downloads the address of the cloud services.</summary>
public sealed class UpdateServerEndpointCommand : StateCommand
{
    /// <summary>The start of the application waits for this command.</summary>
    private const double MostSeconds = 7;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(Download());
    }

    private IEnumerator Download()
    {
        using var file = new WebFetch(AppConfig.GlobalServerAddressFileUrl);
        var end = Clock.RealTime + MostSeconds;
        yield return Wait.Until(() => file.IsDone || Clock.RealTime >= end);
        // A fetch cut off by the deadline has IsDone false and so skips Take, whatever its Error
        // holds.
        if (file is { IsDone: true, Error: "" })
        {
            FinishCommand(Take(file.Text));
            yield break;
        }
        Logger.LogWarning(AppLogChannel.General, $"Unable to load server endpoint from: {file.Address}. {file.Error}");
        FinishCommand(false);
    }

    private static bool Take(string endpoint)
    {
        var previous = GlobalServerConfig.Instance.ServicesEndpoint;
        if (!GlobalServerConfig.Instance.UpdateServerEndpoint(endpoint)) return false;
        Logger.LogFormat(GlobalServerLogChannel.GlobalServer, "Updated server endpoint: {0}. Previous value: {1}", endpoint, previous);
        return true;
    }
}
