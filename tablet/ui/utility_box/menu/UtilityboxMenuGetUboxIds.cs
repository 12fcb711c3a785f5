using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Asks the arena for the ids of its boxes.</summary>
public sealed class UtilityboxMenuGetUboxIds : UtilityBoxMenuCommand
{
    /// <summary>Those of all armories, ascending.</summary>
    public List<int> UboxIds { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        When(CorranGateway.Instance.UBoxDisplay.GetRegisteredUBoxDevices(), OnAnswer, () => FinishCommand(false));
    }

    private void OnAnswer(Dictionary<ColorTypeDto, List<int>>? armories)
    {
        UboxIds = [.. (armories ?? []).Values.SelectMany(static ids => ids ?? []).Order()];
        FinishCommand(true);
    }
}
