using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A place for one weapon: of the loadout, or among the available ones.</summary>
public sealed class WeaponChangeSlot : TrvComponent
{
    public WeaponRow Row { get; init; } = null!;
    public BaseWeaponItemView WeaponView { get; init; } = null!;
    public SceneObject Highlighter { get; init; } = null!;

    public Signal OnSelected => Row.SelectButton.Clicked;
    public Signal OnDeleted => Row.DeleteButton!.Clicked;

    public string? WeaponId => WeaponView.Model?.Id;

    public bool IsEdited { get => Highlighter.Active; set => Highlighter.Active = value; }

    public void Show(BaseWeaponTypeDto? weapon)
    {
        // in a running game the arena reports the player with every hit
        if (weapon == WeaponView.Model?.WeaponType) return;
        WeaponView.Model = weapon is null ? null : BaseWeaponItemModel.Of(weapon);
        if (weapon is null) Row.ShowEmpty();
    }
}
