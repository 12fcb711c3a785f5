using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Lets the operator pick players from the arena's register. Its owner shows it, and uses it from Init to Deinit.</summary>
public sealed class AddPlayersComponent : TrvComponent, IStateMachineContainer, IHasSubject
{
    public AddPlayersComponent() => StateMachine = new StateMachine(this);

    /// <summary>With everybody who is ticked, whether the search shows him or not.</summary>
    public Signal<List<ArenaPlayerInfo>> OnPlayersAdded { get; } = new();

    /// <summary>Raised before <see cref="Init"/> too, for an owner who shows the panel while he waits for something.</summary>
    public Signal OnCancel { get; } = new();

    public AddPlayersComponentView View { get; set; } = null!;
    public AddPlayersComponentModel Model { get; private set; } = new([]);
    public StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <param name="activePlayersIds">Who is not to be offered.</param>
    /// <param name="destinationDeck">Says where the players go; null while that is open.</param>
    /// <param name="interrupted">The use before, when this one goes on with its search, its ticks and its tab.</param>
    public void Init(List<int> activePlayersIds, string? destinationDeck, AddPlayersComponentModel? interrupted = null)
    {
        Model = new AddPlayersComponentModel(activePlayersIds, interrupted);
        View.ShowDestination(destinationDeck);
        if (interrupted is null) View.SearchSortControl.Clear();
        StateMachine.ApplyState<AddPlayersInitState>();
    }

    public void Deinit()
    {
        StateMachine.State?.Terminate(false);
        Model = new AddPlayersComponentModel([]);
        // the owner's state also ends when the whole screen goes
        if (IsAlive) View.ShowLoading();
    }

    public void AddPlayers() => OnPlayersAdded.Raise([.. Model.Ticked]);

    public void Cancel() => OnCancel.Raise();

    /// <summary>The second half of a double tap ticks no further guests.</summary>
    object? IHasSubject.SubjectOf(SceneObject control) => control == View.SelectCountButton.Host ? Model.Ticked.Count() : null;

    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(View.CancelButton.Clicked, Cancel);
    }
}
