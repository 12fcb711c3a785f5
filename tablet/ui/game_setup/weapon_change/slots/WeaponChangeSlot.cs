using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A place for one weapon: of the loadout, or among the available ones.</summary>
public abstract class WeaponChangeSlot : UIViewWithModel<WeaponChangeSlotModel>
{
    public WeaponRow Row { get; init; } = null!;
    public BaseWeaponItemView WeaponView { get; init; } = null!;
    public SceneObject Highlighter { get; init; } = null!;

    public Signal OnSelected => Row.SelectButton.Clicked;
    public Signal OnDeleted => Row.DeleteButton!.Clicked;

    public string? WeaponId => Model?.WeaponType?.Id;

    /// <summary>An edited slot no longer follows the arena.</summary>
    public bool IsEdited { get => Highlighter.Active; set => Highlighter.Active = value; }

    protected abstract BaseWeaponItemModel MakeItem(BaseWeaponTypeDto weapon);

    protected override void OnModelChanged()
    {
        WeaponView.Model = Model!.WeaponType is { } weapon ? MakeItem(weapon) : null;
        if (WeaponView.Model is null) Row.ShowEmpty();
    }
}
