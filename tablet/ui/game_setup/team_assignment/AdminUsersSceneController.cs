using Engine;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts players into the teams of the next game. Nothing reaches the arena before the operator applies it.</summary>
[UISceneName("AdminUsers")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class AdminUsersSceneController : UICorranCustomerSceneController, ITrvDynamicListController
{
    private bool _needToRedrawList;

    /// <summary>A row is about to show a player.</summary>
    public Signal<AdminPlayerListItem, PlayerProxy> PlayerViewCreated { get; } = new();

    /// <summary>A player was selected, or no longer is.</summary>
    public Signal<PlayerProxy> PlayerChoosed { get; } = new();

    /// <summary>A row was pressed beside its buttons.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerClicked { get; } = new();

    public AdminUsersSceneView View { get; set; } = null!;

    /// <summary>There from the first load on; each load brings a new one.</summary>
    public AdminUsersSceneModel? Model
    {
        get;
        set
        {
            field?.CurrentUsersProxy.Dispose();
            field = value;
        }
    }

    public bool HasShownPlayers { get; set; }

    private static IGameController Game => GameController.Instance;

    public void NeedToRedrawList() => _needToRedrawList = true;

    public int GetListRowCount() => Model?.CurrentUsersProxy.Count ?? 0;

    public TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex)
    {
        var row = list.DequeueRow() as AdminPlayerListItem ?? MakeRow();
        var players = Model!.CurrentUsersProxy;
        if (row.Teams != players.Teams) row.Teams = players.Teams;
        var player = players.GetValue<PlayerProxyWithUpsells>(rowIndex)!;
        PlayerViewCreated.Raise(row, player);
        row.SceneModel = Model;
        row.Model = player;
        return row;
    }

    /// <summary>
    /// The game that the pending changes were meant for takes no more changes. Those on their way to it may have come in time; their
    /// answer tells how they fared.
    /// </summary>
    public void DropChanges()
    {
        if (Model is not { Result.IsEmpty: false } model) return;
        model.Result.Clear();
        if (model is { AreChangesGivenUp: false, Progress: null }) Warn(PendingChanges.ChangesLost);
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Host.AddChildComponent<GunPromiseWatcher>().Watch(() => Model);
        Lifetime.ListenToLink(_ => Model?.MissesNews = true);
        Listen(GameBrowserUIManager.Instance.Activated, BeginAnew);
        BeginAnew();
    }

    protected override void HandleLateFrame()
    {
        base.HandleLateFrame();
        if (_needToRedrawList) View.MainSubview.LstUsers.Redraw();
        _needToRedrawList = false;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Model = null;
    }

    // subscribed here and not in the states, since the game can change before the next of them has begun
    private void BeginAnew()
    {
        // the operator may be on the way to another screen
        if (UIManager.CurrentSceneController != this) return;
        if (Model?.Phase.Includes(Game.CurrentGame) == false) DropChanges();
        else if (Model?.IsUpToDate(Game.CurrentGame!) == true) return;
        StateMachine.ApplyState<AdminUsersSceneInitGameState>();
    }

    private AdminPlayerListItem MakeRow()
    {
        var row = TemplateFactory.CreateInstance<AdminPlayerListItem>()!;
        row.PlayerTeamChoosed.Add(ChangePlayerTeam);
        row.PlayerChoosed.Add(OnPlayerChoosed);
        row.Clicked.Add(player => PlayerClicked.Raise(player));
        return row;
    }

    /// <summary>While changes are sent no more are taken: they would be forgotten together with those that have arrived.</summary>
    private void ChangePlayerTeam(PlayerProxyWithUpsells player, AdminUsersTeam team)
    {
        if (Model is { Progress: null } model) model.OnPlayerTeamChoosed(player, team);
    }

    private void OnPlayerChoosed(PlayerProxyWithUpsells player) => PlayerChoosed.Raise(player);
}
