using System.Linq;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.AdminUsers.Components;

/// <summary>A player with a button for each team of the game.</summary>
public sealed class AdminPlayerListItem : ResizedAdminPlayerListItem<PlayerProxyWithUpsells>
{
    /// <summary>The row was pressed beside its buttons.</summary>
    public Signal<PlayerProxyWithUpsells> Clicked { get; } = new();

    public Signal<PlayerProxyWithUpsells, AdminUsersTeam> PlayerTeamChoosed { get; } = new();

    /// <summary>The player was selected, or no longer is.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerChoosed { get; } = new();

    public PlayerListItem playerListItem { get; set; } = null!;

    /// <summary>Null outside the team assignment.</summary>
    public AdminUsersSceneModel? SceneModel { get; set; }

    public Color UpsellsAllowedColor { get; set; } = Color.FromBytes(255, 252, 0);
    public Color UpsellsNotAllowedColor { get; set; } = Color.FromBytes(173, 173, 173, 187);

    protected override void OnStart()
    {
        base.OnStart();
        playerListItem.OnPlayerInfo.Add(OnPlayerInfo);
        playerListItem.PlayerChoosed.Add(OnPlayerChoosed);
        playerListItem.flashGunButton.Clicked.Add(OnFlashClicked);
        for (var i = 0; i < BtnTeams.Length; i++)
        {
            var place = i;
            BtnTeams[i].onClick.Add(() => OnTeamClicked(place));
        }
    }

    protected override void OnApplyModel(PlayerProxyWithUpsells? model)
    {
        base.OnApplyModel(model);
        playerListItem.ShowProfile(model);
    }

    protected override void OnModelChanged(PlayerProxyWithUpsells model)
    {
        ShowTeamOf(model);
        var hasTeam = !string.IsNullOrEmpty(model.TeamId);
        var team = hasTeam ? Teams?.FirstOrDefault(team => team.Id == model.TeamId) : null;
        playerListItem.UpdateView(
            model,
            isAddedAndApplied: SceneModel?.Result.PlayersAddedToPool.ContainsKey(model.Id) != true,
            team is null ? Color.Clear : TeamColors.KnownOrWhite(team.Color),
            showPlayerType: hasTeam && !string.IsNullOrEmpty(model.PlayerTypeName));
        playerListItem.upsellPackageMarkerImage.Color =
            hasTeam && SceneModel is { EnableAllowUpsells: false } ? UpsellsNotAllowedColor : UpsellsAllowedColor;
    }

    protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) => ShowTeam(button, team);

    private void OnTeamClicked(int place)
    {
        if (Model is not null) PlayerTeamChoosed.Raise(Model, Teams![place]);
    }

    private void OnPlayerInfo()
    {
        if (Model is not null) Clicked.Raise(Model);
    }

    private void OnPlayerChoosed()
    {
        if (Model is not null) PlayerChoosed.Raise(Model);
    }

    private void OnFlashClicked()
    {
        if (Model?.GunId is { } id) CorranGateway.Instance.Arena.MakeSelectedGunFlash(id);
    }
}
