/*
 * Shows one player of the register in a list row that is reused for others. OnApplyModel sets the
 * picture and level, and clears them when there is no model; OnModelChanged fills in the names,
 * signs and tick. A tick made by hand goes the other way, into the model and out through
 * PlayerChoosed.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The row of a player who can be added.</summary>
public sealed class AddPlayersListItemRenderer : TrvComponentWithModel<AddPlayersListItemModel>
{
    /// <summary>The tick was changed by hand.</summary>
    public Signal<ArenaPlayerInfo> PlayerChoosed { get; } = new();

    public ProfileImage ProfileImage { get; set; } = null!;
    public PlayerNames Names { get; } = new();
    public Toggle TglSelect { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(TglSelect.ValueChanged, OnTicked);
    }

    protected override void OnApplyModel(AddPlayersListItemModel? model)
    {
        var player = model?.Player;
        // Compared by id, so a row that gets the same player again keeps its picture instead of
        // being given a new one.
        if (player is null || ProfileImage.Model?.UserGlobalId != player.Id)
            ProfileImage.Model = player is null ? null : new ProfileAvatar(player.Id, player.AvatarUrl);
        Names.Level.Model = player is null
            ? null
            : new PlayerArenaProfile(player.Level, player.Experience, player.MaxExperience, 0, 0, 0, 0, 0, player.Member);
    }

    protected override void OnModelChanged(AddPlayersListItemModel model)
    {
        var player = model.Player;
        Names.Nickname.Value = player.Nickname;
        Names.FullName.Value = player.FullName;
        Names.FullName.Host.Active = Names.FullName.Value != "";
        Names.MemberSign.Host.Active = player.Member;
        Names.PackageSign.Host.Active = AppController.Instance.Admin.UpsellPackageService.GetAssignedPackageId(player.Id) is not null;
        // Silent, or else merely showing a ticked player would raise PlayerChoosed.
        TglSelect.SetWithoutNotify(model.IsSelected);
    }

    private void OnTicked(bool isOn)
    {
        if (Model is not { } model) return;
        // Stored before the signal, because the ready state answers it by checking whether all
        // rows are ticked.
        model.IsSelected = isOn;
        PlayerChoosed.Raise(model.Player);
    }
}
