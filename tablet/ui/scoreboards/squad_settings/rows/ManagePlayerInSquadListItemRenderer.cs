/*
 * Draws the row of one player and turns a tap into a change of his mark. The list adapter creates
 * it through Make and binds it with SetModelImmediately, again whenever a holder is reused. A tap
 * flips the mark on the model and announces the change, so that the row is redrawn from the model
 * and never by the tap itself.
 */
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The row of a player in the lists of the squad settings.</summary>
public sealed class ManagePlayerInSquadListItemRenderer : TrvComponentWithModel<ManagePlayerInSquadListItemModel>
{
    private readonly PlayerListItem _item;
    private readonly bool _canBeMarked;

    private ManagePlayerInSquadListItemRenderer(PlayerListItem item, bool canBeMarked) => (_item, _canBeMarked) = (item, canBeMarked);

    public static ManagePlayerInSquadListItemRenderer Make(bool canBeMarked)
    {
        var row = PlayerRow.WithoutTeams();
        row.Item.flashGunButton.Host.Active = row.Item.upsellPackageMarker.Active = false;
        row.Item.selectPlayerButton.Enabled = canBeMarked;
        return row.Root.Add(new ManagePlayerInSquadListItemRenderer(row.Item, canBeMarked));
    }

    /// <summary>Does not wait for the start of a new row.</summary>
    public void SetModelImmediately(ManagePlayerInSquadListItemModel row)
    {
        // Compared before the next line assigns Model, or the two would be equal and the profile
        // would not be shown. The same row bound again skips the profile.
        if (Model != row) _item.ShowProfile(new PlayerProxy(row.Player));
        OnModelChanged(Model = row);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(_item.PlayerChoosed, SwitchMark);
        if (_canBeMarked) Listen(_item.OnPlayerInfo, SwitchMark);
    }

    protected override void OnModelChanged(ManagePlayerInSquadListItemModel model)
    {
        var (player, gun) = (model.Player, model.GunInfo);
        _item.ShowNames(player.Nickname, player.FullName);
        _item.ShowGun(gun.Id == 0 ? null : gun.Id, gun.State, isAddedAndApplied: true);
        _item.imgGun.Color = gun.ArmoryColor;
        // Null where rows cannot be marked, so a mark left on the model from another list does not
        // show.
        _item.ShowSelection(_canBeMarked ? model.IsSelected : null);
    }

    private void SwitchMark()
    {
        // Until a model is bound there is nothing to mark.
        if (Model is not { } model) return;
        model.IsSelected = !model.IsSelected;
        model.SetChanged();
    }
}
