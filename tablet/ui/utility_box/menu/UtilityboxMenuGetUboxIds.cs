using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Asks the arena for the ids of its boxes, until it answers.</summary>
public sealed class UtilityboxMenuGetUboxIds : UtilityBoxMenuCommand
{
    /// <summary>An attempt has failed.</summary>
    public Signal Unanswered { get; } = new();

    /// <summary>Those of all armories, ascending.</summary>
    public List<int> UboxIds { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(RepeatedRequest.Send(CorranGateway.Instance.UBoxDisplay.GetRegisteredUBoxDevices, OnAnswer, Unanswered.Raise).Dispose);
    }

    private void OnAnswer(Dictionary<ColorTypeDto, List<int>>? armories)
    {
        UboxIds = [.. (armories ?? []).Values.SelectMany(static ids => ids ?? []).Order()];
        FinishCommand(true);
    }
}
