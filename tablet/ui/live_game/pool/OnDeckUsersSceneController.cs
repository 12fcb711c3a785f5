using Engine;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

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
    public OnDeckUsersSceneModel? Model
    {
        get;
        set
        {
            field?.UsersProxy.Dispose();
            field = value;
        }
    }

    /// <summary>What was ticked under Add more, while the pool is loaded again after an outage.</summary>
    public AddPlayersComponentModel? InterruptedAdding { get; set; }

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
        Host.AddChildComponent<GunPromiseWatcher>().Watch(() => Model);
        Lifetime.ListenToLink(OnLinkChanged);
        StateMachine.ApplyState<OnDeckUsersSceneInitState>();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Model = null;
    }

    private OnDeckPlayerListItem MakeRow()
    {
        var row = TemplateFactory.CreateInstance<OnDeckPlayerListItem>()!;
        Listen(row.PlayerChoosed, PlayerChoosed.Raise);
        Listen(row.Clicked, PlayerClicked.Raise);
        return row;
    }

    private void OnLinkChanged(bool isUp)
    {
        if (isUp || Model is null) return;
        Model.MissesNews = true;
        Model.SetChanged();
    }
}
