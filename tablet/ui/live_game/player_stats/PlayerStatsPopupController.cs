using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>
/// Edits one player while a game runs. A player of the game is changed in the arena at once; the choices for one who waits on a deck
/// are told to the opener.
/// </summary>
public sealed class PlayerStatsPopupController : UIPopUpController, IStateMachineContainer, IObserver, IHasSubject
{
    public PlayerStatsPopupController() => StateMachine = new StateMachine(this);

    public Signal<PlayerProxyWithUpsells, int> OnDeckTabSelected { get; } = new();
    public Signal<PlayerProxyWithUpsells, int?> OnUpsellPackageChanged { get; } = new();
    public Signal<PlayerProxyWithUpsells, int?> OnGunAssignmentChanged { get; } = new();

    public PlayerStatsPopupView View { get; } = new();
    public PlayerStatsPopupModel Model { get; private set; } = null!;
    public StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <param name="PlayerProxy">The player on show.</param>
    /// <param name="GameWeapons">What his loadout can be chosen from.</param>
    /// <param name="AssignedGunIds">Promised to players by edits that are not applied yet.</param>
    /// <param name="UnassignedGunIds">Taken from players by such edits.</param>
    /// <param name="PlayerIsAddedAndApplied">False while the arena does not know yet that the player was added.</param>
    public sealed record Parameters(
        PlayerProxyWithUpsells PlayerProxy, GameWeaponsDto? GameWeapons, List<int?> AssignedGunIds, List<int> UnassignedGunIds,
        bool PlayerIsAddedAndApplied);

    /// <summary>The pop-up stays until the operator knows what has become of his Apply.</summary>
    public override void GotoBack()
    {
        if (!View.IsInProgress) Close();
    }

    public void OnObjectChanged(Observable observable)
    {
        if (Model.EtalonPlayerdata is { } record) View.UpdateView(record, Model.PlayerProxy.Id);
    }

    /// <summary>The second half of a double tap on Kill finds him dead.</summary>
    object? IHasSubject.SubjectOf(SceneObject control) =>
        control == View.KillPlayer.Host ? Model.EtalonPlayerdata is { Health: > 0 } : null;

    // the states choose their successors themselves
    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [Parameters(var player, var weapons, var assignedGunIds, var unassignedGunIds, var isApplied)])
        {
            Close();
            return;
        }

        Model = new PlayerStatsPopupModel(player, weapons);
        Listen(Model, this);
        Watch(player.Id);
        // a player of the game gets his gun at once, when those that edits are to free are still with their players
        View.Choices.Init(player, assignedGunIds, player.IsActivePlayer() ? [] : unassignedGunIds, isApplied);
        Listen(View.Kills.OnValueChanged, View.UpdateKillDeathRatio);
        Listen(View.Deaths.OnValueChanged, View.UpdateKillDeathRatio);
        Listen(View.CancelButton.Clicked, Close);
        StateMachine.ApplyState<PlayerStatsPopupInitState>();
    }

    /// <summary>A subscription that needed a second attempt stands later than the figures were loaded.</summary>
    private void CatchUp()
    {
        if (Model.EtalonPlayerdata is null) return;
        AtRelease(RepeatedRequest.Send(
            () => CorranGateway.Instance.Games.GetPlayerEntitiesData([Model.PlayerProxy.Id], GameExistenceSign.Current),
            records => records?.ForEach(Model.UpdateEtalonPlayerData),
            static () => Logger.LogWarning(AppLogChannel.General, "Unable to load the figures of a player again")).Dispose);
    }

    private void Watch(int playerId)
    {
        var watcher = Host.AddChildComponent<PlayerChangeEventController>();
        Listen(watcher.Subscribed, CatchUp);
        watcher.Register([playerId]);
        Listen(watcher.OnPlayerChanged, Model.UpdateEtalonPlayerData);
        Listen(watcher.OnPlayerFinished, Close);
        Listen(watcher.OnPlayerStateChanged, Model.SetChanged);

        // the actions also depend on his gun, and on whether it has begun its game
        var game = GameController.Instance;
        // a new record of the game may have another state of him, or may not have him at all
        Listen(game.ChangedGame, () =>
        {
            if (Model.EtalonPlayerdata is not null && game.CurrentGame?.FindPlayer(playerId) is null) Close();
            else Model.SetChanged();
        });
        foreach (var news in (Signal<ActiveGamePlayerInfo>[])[game.ChangedPlayer, game.GunAttachedToPlayer, game.GunDetachedFromPlayer])
            Listen(news, changed =>
            {
                if (changed.Id == playerId) Model.SetChanged();
            });
    }
}
