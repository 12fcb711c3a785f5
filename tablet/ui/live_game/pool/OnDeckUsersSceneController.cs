using Engine;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players waiting on the decks. Nothing reaches the arena before the operator applies it.</summary>
[UISceneName("OnDeckUsers")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
public sealed class OnDeckUsersSceneController : UICorranCustomerSceneController, ITrvDynamicListController
{
    /// <summary>A row is about to show a player.</summary>
    public Signal<OnDeckPlayerListItem, PlayerProxy> PlayerViewCreated { get; } = new();

    /// <summary>The box of a player's row was pressed.</summary>
    public Signal<PlayerProxy> PlayerChoosed { get; } = new();

    /// <summary>A player's row was pressed.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerClicked { get; } = new();

    public OnDeckUsersSceneView View { get; set; } = null!;

    /// <summary>There from the first load on; each load brings a new one.</summary>
    public OnDeckUsersSceneModel? Model { get; set; }

    /// <summary>What was ticked under Add more, while the pool is loaded again after an outage.</summary>
    public AddPlayersComponentModel? InterruptedAdding { get; set; }

    private static IUpsellPackageService UpsellPackageService => AppController.Instance.Admin.UpsellPackageService;
    private static IArmoriesService ArmoriesService => AppController.Instance.Admin.ArmoriesService;

    /// <summary>A waiting player with the package he holds.</summary>
    public static PlayerProxyWithUpsells MakePlayer(PlayerInPoolDto waiting, int deckId)
    {
        var player = new PlayerProxyWithUpsells(waiting);
        player.UpdateUpsellPackage(UpsellPackageService.GetAssignedPackageId(player.Id));
        player.UpdateDeck(deckId);
        return player;
    }

    /// <summary>However often this is asked within a frame, the rows are drawn once.</summary>
    public void NeedToRedrawList() => View.MainSubview.LstUsers.InvalidateData();

    public int GetListRowCount() => Model?.CurrentOnDeckPlayers.Count ?? 0;

    public TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex)
    {
        var row = list.DequeueRow() as OnDeckPlayerListItem ?? MakeRow();
        var player = Model!.CurrentOnDeckPlayers[rowIndex];
        row.SetActiveDeckTab(Model.OnDeckFilterType);
        PlayerViewCreated.Raise(row, player);
        row.SceneModel = Model;
        row.Model = player;
        return row;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var pool = CorranGateway.Instance.PlayersPool;
        Listen(pool.PlayerAddedToPool, OnPlayerAddedToPool);
        Listen(pool.PlayerRemovedFromPool, OnPlayerRemovedFromPool);
        Listen(pool.GunAssignmentChanged, OnGunAssignmentChanged);
        Listen(UpsellPackageService.UpsellPackageAssigned, OnPackageAssigned);
        Listen(UpsellPackageService.UpsellPackageDeassigned, OnPackageDeassigned);
        Listen(UpsellPackageService.HolderReloaded, OnHolderReloaded);
        Listen(ArmoriesService.GunConnectionChanged, OnGunConnectionChanged);
        Listen(ArmoriesService.Reloaded, OnArmoriesChanged);
        Listen(ArmoriesService.ArmoryAdded, OnArmoriesChanged);
        Listen(ArmoriesService.ArmoryRemoved, OnArmoriesChanged);
        Listen(ArmoriesService.ItemsAddedToArmory, OnArmoriesChanged);
        Host.AddChildComponent<GunPromiseWatcher>().Watch(() => Model);
        Lifetime.ListenToLink(OnLinkChanged);
        StateMachine.ApplyState<OnDeckUsersSceneInitState>();
    }

    private OnDeckPlayerListItem MakeRow()
    {
        var row = TemplateFactory.CreateInstance<OnDeckPlayerListItem>()!;
        Listen(row.PlayerChoosed, PlayerChoosed.Raise);
        Listen(row.Clicked, PlayerClicked.Raise);
        return row;
    }

    private void OnPlayerAddedToPool(PlayerAddedToPoolNotification news) =>
        Model?.AddPlayerToPool(MakePlayer(news.Player, news.DeckId), news.DeckId, isDirty: false, addToPool: false);

    private void OnPlayerRemovedFromPool(PlayerRemovedFromPoolNotification news) =>
        Model?.RemovePlayerFromPool(news.PlayerId, isDirty: false);

    private void OnGunAssignmentChanged(GunAssignmentChangedInPoolNotification news) =>
        Model?.ChangeGunAssignment(news.Player.Profile.Id, news.Player.AssignedGunId, isDirty: false);

    private void OnPackageAssigned(UpsellPackageAssignInfo news) =>
        Model?.ChangeUpsellAssignment(news.PlayerId, news.UpsellPackageId, isDirty: false);

    private void OnPackageDeassigned(UpsellPackageDeassignInfo news) => Model?.ChangeUpsellAssignment(news.PlayerId, null, isDirty: false);

    /// <summary>It may be older than what the operator chose, so it does not replace that.</summary>
    private void OnHolderReloaded(int playerId)
    {
        if (Model?.Result.PlayersUpsellsAssignment.ContainsKey(playerId) == false)
            Model.ChangeUpsellAssignment(playerId, UpsellPackageService.GetAssignedPackageId(playerId), isDirty: false);
    }

    private void OnGunConnectionChanged(IGunInfo gun) => Model?.ChangeGunConnection(gun);

    private void OnArmoriesChanged() => Model?.SetChanged();

    private void OnLinkChanged(bool isUp)
    {
        if (isUp || Model is null) return;
        Model.MissesNews = true;
        Model.SetChanged();
    }
}
