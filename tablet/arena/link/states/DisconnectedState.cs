/*
 * Only logs its start: it opens no socket and schedules nothing, so the link rests.
 */
using Trevano;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>No connection is wanted.</summary>
public sealed class DisconnectedState : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(CorranClientLogChannel.CorranClient, "Disconnected");
    }
}
