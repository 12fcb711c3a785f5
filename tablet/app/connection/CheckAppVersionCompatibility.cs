using System;
using System.Text;
using Trevano;
using Trevano.Core;
using Trevano.UI;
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
        GlobalServerSecurityController.Instance.DownloadFileClient
            .DownloadFile(new DownloadFileRequest(AppConfig.CompatibleVersionFileUrl, null), 0).AddListener(OnDownloaded);
    }

    private void OnDownloaded(IWebServiceResult<DownloadFileRequest, byte[], WebCallEmptyFault> file)
    {
        if (!IsRunning) return;
        if (file.IsSuccessful) Check(Encoding.UTF8.GetString(file.Response ?? []));
        else if (file.Error?.Status.IsServerFullUnreachable() == true) FinishCommand(true);
        else Warn();
    }

    private void Check(string compatible)
    {
        if (compatible.Length == 0 || Compare(compatible) is not { } order)
        {
            Warn();
            return;
        }

        if (order < 0)
        {
            AppController.Instance.StateMachine.ApplyState<IncompatibleAppVersionState>(new IncompatibleAppVersionState.InputParams(compatible));
            FinishCommand(false);
            return;
        }
        AppController.Instance.IsAppVersionWasChecked = true;
        FinishCommand(true);
    }

    /// <summary>None when the text is no version. An application that does not know its own counts as outdated.</summary>
    private static int? Compare(string compatible)
    {
        if (AppConfig.AppFullVersion is not { } own) return -1;
        try
        {
            var order = AppVersionService.CompareAppVersions(own, compatible);
            Logger.LogFormat(AppLogChannel.General, "{0} is greater or equals {1}: {2}.", own, compatible, order);
            return order;
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            Logger.LogException(AppLogChannel.General, exception, "The lowest version can not be read");
            return null;
        }
    }

    private void Warn() => UIManager.ShowWarningDialog("Application compatible version is unknown.", _ =>
    {
        if (IsRunning) FinishCommand(true);
    });
}
