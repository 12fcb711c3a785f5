using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Learns which arena the connected server runs.</summary>
public sealed class ReadCorranArenaInfoCommand : StateCommand
{
    private const int MostAttempts = 3;

    private int _attempts;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AppModel.Instance.Arena = null;
        Request();
    }

    private void Request()
    {
        _attempts++;
        CorranGateway.Instance.Arena.GetArenaInfo().AddListener(new AsyncListener<GetArenaInfoResponse>(OnSuccess, OnFault));
    }

    private void OnSuccess(GetArenaInfoResponse info)
    {
        if (!IsRunning) return;
        AppModel.Instance.Arena = new CorranArena(info.ArenaId, info.Name);
        Logger.LogFormat(AppLogChannel.Corran, "Connected to arena [name='{0}', id='{1}']", info.Name, info.ArenaId);
        FinishCommand(true);
    }

    private void OnFault()
    {
        if (!IsRunning) return;
        if (_attempts < MostAttempts)
        {
            Request();
            return;
        }
        Logger.LogWarning(AppLogChannel.Corran, "Unable to get arena info");
        FinishCommand(false);
    }
}
