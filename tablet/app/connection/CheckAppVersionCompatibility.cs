using System;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Asks the cloud for the lowest version it works with. An older application is stopped there; without an answer the
/// user may go on.
/// </summary>
[Singletone]
public sealed class CheckAppVersionCompatibility : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var files = GlobalServerSecurityController.Instance.DownloadFileClient;
        When(files.DownloadFile(new DownloadFileRequest(AppConfig.CompatibleVersionFileUrl, null), 0), OnDownloaded);
    }

    private void OnDownloaded(IWebServiceResult<DownloadFileRequest, byte[], WebCallEmptyFault> file)
    {
        if (file.IsSuccessful) Check(file.RestResponse.Content.Trim());
        else if (file.Error?.Status.IsServerFullUnreachable() == true) FinishCommand(true);
        else WarnOfUnknownVersion();
    }

    private void Check(string compatible)
    {
        if (!AppVersionService.IsVersion(compatible) || Compare(compatible) is not { } order)
        {
            WarnOfUnknownVersion();
            return;
        }

        if (order < 0)
        {
            AppController.Instance.StateMachine.ApplyState<IncompatibleAppVersionState>(
                new IncompatibleAppVersionState.InputParams(compatible));
            FinishCommand(false);
            return;
        }
        AppController.Instance.IsAppVersionWasChecked = true;
        FinishCommand(true);
    }

    /// <summary>Null when a number is too large. An application that does not know its own counts as outdated.</summary>
    private static int? Compare(string compatible)
    {
        if (AppConfig.AppFullVersion is not { } own) return -1;
        try
        {
            var order = AppVersionService.CompareAppVersions(own, compatible);
            Logger.LogFormat(AppLogChannel.General, "{0} is greater or equals {1}: {2}.", own, compatible, order);
            return order;
        }
        catch (OverflowException exception)
        {
            Logger.LogException(AppLogChannel.General, exception, "The lowest version can not be read");
            return null;
        }
    }

    private void WarnOfUnknownVersion() => Warn("Application compatible version is unknown.", () => FinishCommand(true));
}
