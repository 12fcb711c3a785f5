using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Learns which arena the connected server runs. Nobody can sign in before, so it asks as long as the link stands.</summary>
public sealed class ReadCorranArenaInfoCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AppModel.Instance.Arena = null;
        // it can also start just after the link went; the request then fails, and the next link brings a command of its own
        Lifetime.ListenToLink(_ => FinishCommand(false));
        AtRelease(RepeatedRequest.Send(CorranGateway.Instance.Arena.GetArenaInfo, OnSuccess, OnFault).Dispose);
    }

    private void OnSuccess(GetArenaInfoResponse info)
    {
        AppModel.Instance.Arena = new CorranArena(info.ArenaId, info.Name);
        Logger.LogFormat(AppLogChannel.Corran, "Connected to arena [name='{0}', id='{1}']", info.Name, info.ArenaId);
        FinishCommand(true);
    }

    private static void OnFault() => Logger.LogWarning(AppLogChannel.Corran, "Unable to get arena info");
}
