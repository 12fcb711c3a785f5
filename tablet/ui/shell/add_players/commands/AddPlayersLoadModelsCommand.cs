using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Fills the panel's model with the players on offer; a subclass says where they come from.</summary>
public abstract class AddPlayersLoadModelsCommand : AddPlayersState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        LoadData();
    }

    /// <summary>Has to end in <see cref="OnDataLoaded"/>, also when it fails.</summary>
    protected abstract void LoadData();

    protected void OnDataLoaded(IReadOnlyList<ArenaPlayerInfo> players) =>
        FrameSlices.ForEach(players, Model.Offer, Lifetime.Guard(() => FinishCommand(true)));
}
