using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

/// <summary>A player who waits on a deck.</summary>
public sealed class OnDeckPlayerListItem : TrvComponentWithModel<PlayerProxyWithUpsells>
{
    /// <summary>The row's box was pressed.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerChoosed { get; } = new();

    /// <summary>The row was pressed beside its controls.</summary>
    public Signal<PlayerProxyWithUpsells> Clicked { get; } = new();

    public Signal<PlayerProxyWithUpsells, OnDeckUsersFilterType> PlayerMoved { get; } = new();
    public Signal<PlayerProxyWithUpsells> PlayerDeleted { get; } = new();

    public PlayerListItem playerListItem { get; set; } = null!;

    /// <summary>Holds the buttons that move and delete. The pool screen leaves it shut, and opens the player's details instead.</summary>
    public SceneObject ExtendedBar { get; set; } = null!;

    /// <summary>Their ids are decks.</summary>
    public ButtonWithId[] MoveToDeckButtons { get; set; } = [];
    public Button DeleteFromPoolButton { get; set; } = null!;

    /// <summary>Set before the player.</summary>
    public OnDeckUsersSceneModel? SceneModel { get; set; }

    public bool CanExpand
    {
        set
        {
            ExtendedButton.Interactable = value;
            // the row is to be read all the same
            ExtendedButton.Host.Get<ControlLook>()!.Posed = value ? null : ControlState.Normal;
            if (!value) ExtendedBar.Active = false;
        }
    }

    private Button ExtendedButton => playerListItem.selectPlayerButton;

    /// <summary>The player cannot be moved to the deck he is in.</summary>
    public void SetActiveDeckTab(OnDeckUsersFilterType tabType)
    {
        foreach (var move in MoveToDeckButtons) move.Button.Interactable = move.Id != (int)tabType;
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var move in MoveToDeckButtons) Listen(move.Clicked, OnTabBtnFilterUsersClick);
        Listen(DeleteFromPoolButton.Clicked, OnRemoveUserFromPool);
        Listen(playerListItem.PlayerChoosed, OnTglSelected);
        Listen(ExtendedButton.Clicked, OnItemExtended);
        Listen(playerListItem.flashGunButton.Clicked, OnFlashGunButtonClick);
    }

    protected override void OnApplyModel(PlayerProxyWithUpsells? model)
    {
        base.OnApplyModel(model);
        playerListItem.ShowProfile(model);
    }

    protected override void OnModelChanged(PlayerProxyWithUpsells model) =>
        playerListItem.UpdateView(model, SceneModel?.Result.IsNewcomer(model.Id) != true, Color.Clear, showPlayerType: false);

    private void OnRemoveUserFromPool() => Tell(PlayerDeleted);

    private void OnTglSelected() => Tell(PlayerChoosed);

    private void OnItemExtended() => Tell(Clicked);

    private void Tell(Signal<PlayerProxyWithUpsells> signal)
    {
        if (Model is not null) signal.Raise(Model);
    }

    private void OnTabBtnFilterUsersClick(int onDeckId)
    {
        if (Model is not null) PlayerMoved.Raise(Model, (OnDeckUsersFilterType)onDeckId);
    }

    private void OnFlashGunButtonClick()
    {
        if (Model?.AssignedGunIdForPlayerInPool is { } gunId) CorranGateway.Instance.Arena.MakeSelectedGunFlash(gunId);
    }
}
