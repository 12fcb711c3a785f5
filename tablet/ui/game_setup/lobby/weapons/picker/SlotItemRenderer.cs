using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A weapon in the picker that a tap chooses for its slot.</summary>
public abstract class SlotItemRenderer<T> : LobbyWeaponView<T> where T : WeaponModel
{
    public Signal<WeaponModel> OnModelSelected { get; } = new();

    public Button ButtonSelect => Row.SelectButton;

    protected override void OnInitialize() => Listen(ButtonSelect.Clicked, () => OnModelSelected.Raise(Model!));
}

/// <summary>A gun to choose.</summary>
public sealed class NotMeleeSlotItemRenderer : SlotItemRenderer<NotMeleeWeaponSlotModel>;

/// <summary>A melee weapon to choose.</summary>
public sealed class MeleeSlotItemRenderer : SlotItemRenderer<MeleeWeaponSlotModel>;

/// <summary>An ability to choose.</summary>
public sealed class AbilityWeaponItemRenderer : SlotItemRenderer<AbilityWeaponSlotModel>;
