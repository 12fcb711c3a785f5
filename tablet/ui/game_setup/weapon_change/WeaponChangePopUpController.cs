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
    public WeaponChangePopUpModel Model { get; private set; } = null!;
    public StateMachine StateMachine { get; }

    public override object? Result => _selectionResult;

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <param name="PlayerWeapon">The loadout to start from.</param>
    /// <param name="EtalonPlayerWeapon">The loadout that the arena reported last; what differs from it is marked.</param>
    public sealed record Parameters(
        int PlayerId, GameWeaponsDto? GameWeapons, PlayerWeaponSettingsDto? PlayerWeapon, PlayerWeaponSettingsDto? EtalonPlayerWeapon);

    public void SetResult(PlayerWeaponSettingsDto loadout) => _selectionResult = loadout;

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
        Model = new WeaponChangePopUpModel(parameters.GameWeapons, parameters.PlayerWeapon, parameters.EtalonPlayerWeapon);
        View.SlotFillingView.Model = Model;
        Watch(parameters.PlayerId);
        StateMachine.ApplyState<WeaponChangeReadyState>();
    }

    private void Watch(int playerId)
    {
        var watcher = Host.AddChildComponent<PlayerChangeEventController>();
        watcher.Register([playerId]);
        Listen(watcher.OnPlayerChanged, player => Model.UpdateEtalonWeaponSettings(player.WeaponSettings));
        Listen(watcher.OnPlayerFinished, Close);
    }
}
