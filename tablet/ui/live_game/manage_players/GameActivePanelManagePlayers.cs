using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.GameActive.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the running game and of the pool, what narrows them down, and what can be done with them.</summary>
public sealed class GameActivePanelManagePlayers : TrvComponentWithModel<GameUsersModel>
{
    // the rows outlast the states, so they report here
    public Signal<PlayerProxyWithUpsells> OnPlayerInfo { get; } = new();
    public Signal<PlayerProxyWithUpsells> PlayerChoosed { get; } = new();
    public Signal<PlayerProxyWithUpsells, AdminUsersTeam> PlayerTeamChoosed { get; } = new();

    public CanvasGroup PnlFilterUrsers { get; set; } = null!;
    public Dictionary<AdminUsersFilterType, TabButton> TabBtnsFilterUsers { get; } = [];
    /// <summary>Says in the place of the tabs what is going on, while they are out of reach.</summary>
    public Text TxtHint { get; set; } = null!;
    public InputField InptSearch { get; set; } = null!;
    /// <summary>In the order of <see cref="AdminUsersSortType"/>.</summary>
    public Dropdown DrpSort { get; set; } = null!;
    public Dropdown OnDeckDropdown { get; set; } = null!;
    public Button AddMoreButton { get; set; } = null!;
    public Button AssignGunButton { get; set; } = null!;

    public GamePlayerHeaderListComponent Counts { get; set; } = null!;
    public TrvDynamicList LstUsers { get; set; } = null!;
    /// <summary>In place of a list without rows.</summary>
    public SceneObject NoPlayers { get; set; } = null!;
    public SceneObject Content { get; set; } = null!;
    /// <summary>In place of all content.</summary>
    public SceneObject ObjLoading { get; set; } = null!;

    public Slider SldrApplyProgress { get; set; } = null!;
    public Button BtnAction { get; set; } = null!;
    public Text TxtBtnAction => BtnAction.Label!;
    public Button BtnUpsells { get; set; } = null!;
    public Button BtnDelete { get; set; } = null!;
    public Button BtnCancel { get; set; } = null!;
    public Button BtnApply { get; set; } = null!;

    public void ShowLoading(bool isLoading)
    {
        (ObjLoading.Active, Content.Active) = (isLoading, !isLoading);
        BtnAction.Host.Active = BtnCancel.Host.Active = BtnApply.Host.Active = !isLoading;
    }

    public void ShowAction(Sprite sign, string name) =>
        (BtnAction.Sign!.Sprite, TxtBtnAction.Value, BtnAction.Host.Active) = (sign, name, true);

    public void ShowDeckControls(bool areShown) =>
        OnDeckDropdown.Host.Active = AddMoreButton.Host.Active = AssignGunButton.Host.Active = areShown;

    public GamePlayerListItem MakeRow()
    {
        var row = TemplateFactory.CreateInstance<GamePlayerListItem>()!;
        row.Clicked.Add(player => OnPlayerInfo.Raise(player));
        row.PlayerChoosed.Add(player => PlayerChoosed.Raise(player));
        row.PlayerTeamChoosed.Add((player, team) => PlayerTeamChoosed.Raise(player, team));
        return row;
    }

    protected override void OnApplyModel(GameUsersModel? model)
    {
        base.OnApplyModel(model);
        Counts.Model = model?.UsersProxy;
    }

    // the states draw the panel, each in its own way
    protected override void OnModelChanged(GameUsersModel model) { }
}
