using System.Linq;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Edits the loadout of a player of the running game. Its result is the new loadout, or null; it sends nothing itself.</summary>
public sealed class WeaponChangePopUpController : UIPopUpController, IStateMachineContainer
{
    private PlayerWeaponSettingsDto? _selectionResult;

    public WeaponChangePopUpController() => StateMachine = new StateMachine(this);

    public WeaponChangePopUpView View { get; set; } = null!;
    public WeaponChangePopUpModel Model { get; set; } = null!;
    public StateMachine StateMachine { get; }

    public override object? Result => _selectionResult;

    /// <summary>What the slots of the available weapons call.</summary>
    public UpdateWeaponViewCommand.InitParameters AvailableSlotHandlers => new(OnAvailableWeaponDeleted, StartAvailableWeaponSelection);

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <param name="PlayerWeapon">The loadout to start from.</param>
    /// <param name="EtalonPlayerWeapon">The loadout that the arena reported last; what differs from it is marked.</param>
    public sealed record Parameters(
        int PlayerId, GameWeaponsDto? GameWeapons, PlayerWeaponSettingsDto? PlayerWeapon, PlayerWeaponSettingsDto? EtalonPlayerWeapon);

    public void SetResult(PlayerWeaponSettingsDto loadout) => _selectionResult = loadout;

    public void StartAvailableWeaponSelection() => StateMachine.ApplyState<AvailableWeaponSelectionState>(
        new AvailableWeaponSelectionState.InitParams(
            [.. Model.GameWeapons.RegularWeaponTypes.Values.Select(gun => (gun, Model.SelectedAvailableWeapons.Contains(gun.Id)))]));

    // the states choose their successors themselves
    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [Parameters parameters])
        {
            Close();
            return;
        }
        StateMachine.ApplyState<WeaponChangeInitState>(parameters);
        var watcher = Host.AddChildComponent<PlayerChangeEventController>();
        watcher.Register([parameters.PlayerId]);
        Listen(watcher.OnPlayerChanged, UpdatePlayerWeaponView);
        Listen(watcher.OnPlayerFinished, Close);
    }

    // not as a side command of the state, with whose end the news would be lost
    private void UpdatePlayerWeaponView(PlayerGameEntityDto player) =>
        Run<UpdateWeaponModelCommand>(OnPlayerWeaponModelUpdated, onFault: null, player.WeaponSettings);

    private void OnPlayerWeaponModelUpdated(StateCommand command) => Run<UpdateWeaponViewCommand>(args: AvailableSlotHandlers);

    private void OnAvailableWeaponDeleted(string weapon)
    {
        Model.SelectedAvailableWeapons.RemoveAll(id => id == weapon);
        Model.CheckAvailableWeaponsEditing();
        Run<UpdateWeaponViewCommand>(args: AvailableSlotHandlers);
    }
}
