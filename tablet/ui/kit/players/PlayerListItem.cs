using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Velkan.UI.Profile.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>
/// What the rows of all player lists have in common. The row around it gives the picture, the member sign, the level and
/// the colour of the package marker.
/// </summary>
public sealed class PlayerListItem : TrvComponent
{
    private static readonly Color Broken = TeamColors.TeamTypeToColor(ColorTypeDto.Red);

    private Toggle? _tglSelect;
    private IArmoriesService? _armories;

    /// <summary>The selection was changed by hand.</summary>
    public Signal PlayerChoosed { get; } = new();

    /// <summary>The row was pressed.</summary>
    public Signal OnPlayerInfo { get; } = new();

    public ProfileImage profileImage { get; set; } = null!;
    public Text txtNickname { get; set; } = null!;
    public Text txtName { get; set; } = null!;
    public SceneObject? gameObjectPlayerType { get; set; }
    public Image imgPlayerType { get; set; } = null!;
    public Text txtPlayerType { get; set; } = null!;
    public SceneObject memberIco { get; set; } = null!;
    public ProfileSceneLevelView profileSceneLevelView { get; set; } = null!;

    /// <summary>The gun with all that shows or uses it; hidden while the player has none.</summary>
    public SceneObject gun { get; set; } = null!;
    public Text txtGunId { get; set; } = null!;
    public Text noGunLabel { get; set; } = null!;
    public Image imgGun { get; set; } = null!;
    public Image[] imgConnections { get; set; } = [];
    public SceneObject goToggleSelect { get; set; } = null!;
    public Image imgDescriptionBackground { get; set; } = null!;
    public Button selectPlayerButton { get; set; } = null!;
    public CanvasGroup canvasGroup { get; set; } = null!;
    public SceneObject upsellPackageMarker { get; set; } = null!;
    public Image upsellPackageMarkerImage { get; set; } = null!;
    public Button flashGunButton { get; set; } = null!;

    /// <summary>Hidden while the row has a box to tick, where there is no room for both.</summary>
    public SceneObject? GivesWayToSelection { get; set; }

    /// <summary>The application's own, unless a screen has another.</summary>
    public IArmoriesService ArmoriesService
    {
        get => _armories ??= AppController.Instance.Admin.ArmoriesService;
        set => _armories = value;
    }

    private Toggle TglSelect => _tglSelect ??= goToggleSelect.GetInChildren<Toggle>(includeInactive: true)!;

    /// <summary>Shows who the player is, or nobody; for when a row gets another player.</summary>
    public void ShowProfile(PlayerProxy? player)
    {
        profileImage.Model = player is null ? null : new ProfileAvatar(player.Id, player.AvatarUrl);
        profileSceneLevelView.Model = player is null
            ? null
            : new PlayerArenaProfile(player.Level, player.Experience, player.MaxExperience, 0, 0, 0, 0, 0, player.Member);
        memberIco.Active = player is { Member: true };
    }

    /// <param name="model">The player.</param>
    /// <param name="isAddedAndApplied">False while the arena does not know yet that the player was added.</param>
    /// <param name="teamColor">The ground of the player's type.</param>
    /// <param name="showPlayerType">Whether the player has a type to show.</param>
    public void UpdateView(PlayerProxyWithUpsells model, bool isAddedAndApplied, Color teamColor, bool showPlayerType)
    {
        imgDescriptionBackground.Color = string.IsNullOrEmpty(model.TeamId)
            ? CommonColors.kDescriptionDisabledColor
            : CommonColors.kDescriptionEnabledColor;
        ShowNames(model.Nickname, model.FullName);
        gameObjectPlayerType?.Active = showPlayerType;
        if (showPlayerType) ShowPlayerType(model.PlayerTypeName ?? "", teamColor);
        if (model.Location == PlayerProxy.PlayerLocation.InPool) ShowAssignedGun(model.AssignedGunIdForPlayerInPool, isAddedAndApplied);
        else ShowGun(model.Gun?.Id, model.Gun?.State, isAddedAndApplied);
        ShowSelection(model.IsSelected);
        upsellPackageMarker.Active = model.UpsellPackageId is not null;
    }

    /// <summary>A guest has no full name, and its line closes up.</summary>
    public void ShowNames(string nickname, string fullName)
    {
        (txtNickname.Value, txtName.Value) = (nickname, fullName);
        txtName.Host.Active = fullName != "";
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(selectPlayerButton.Clicked, OnPlayerSelectClicked);
        Listen(TglSelect.ValueChanged, OnTglSelected);
    }

    private void ShowPlayerType(string name, Color teamColor)
    {
        txtPlayerType.Value = name;
        txtPlayerType.Color = TeamColors.InkOn(teamColor);
        imgPlayerType.Color = teamColor;
    }

    private void ShowAssignedGun(int? gunId, bool isAddedAndApplied)
    {
        var isConnected = gunId is { } id && ArmoriesService.GetGunById(id) is { Connected: true };
        ShowGun(gunId, isConnected ? Color.White : Color.Black, isAddedAndApplied);
    }

    public void ShowGun(int? gunId, DeviceStateDto? state, bool isAddedAndApplied) => ShowGun(gunId, state switch
    {
        DeviceStateDto.Connected => Color.White,
        DeviceStateDto.Broken => Broken,
        _ => Color.Black,
    }, isAddedAndApplied);

    private void ShowGun(int? gunId, Color connection, bool isAddedAndApplied)
    {
        var hasGun = gunId is not null;
        txtGunId.Value = gunId?.ToString(CultureInfo.InvariantCulture) ?? "";
        gun.Active = flashGunButton.Interactable = hasGun;
        if (gunId is { } id) imgGun.Color = ArmoriesService.GetArmoryColorByGunId(id, Color.Black);
        foreach (var lamp in imgConnections) lamp.Color = connection;
        noGunLabel.Host.Active = !hasGun;
        noGunLabel.Value = isAddedAndApplied ? "No Gun" : "Not Available";
    }

    /// <summary>Null takes the box away.</summary>
    public void ShowSelection(bool? isSelected)
    {
        goToggleSelect.Active = isSelected is not null;
        GivesWayToSelection?.Active = isSelected is null;
        // only the operator's own change is reported to the row
        if (isSelected is { } value) TglSelect.SetWithoutNotify(value);
    }

    private void OnPlayerSelectClicked() => OnPlayerInfo.Raise();

    private void OnTglSelected(bool isOn) => PlayerChoosed.Raise();
}
