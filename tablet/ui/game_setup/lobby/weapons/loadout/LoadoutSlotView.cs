using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>One of the six slots of the loadout.</summary>
public abstract class LoadoutSlotView<T> : LobbyWeaponView<T> where T : WeaponModel
{
    public Signal<SlotType> DelateThisWeapon { get; } = new();

    public Button DelateBtn => Row.DeleteButton!;

    protected override void OnInitialize() => Listen(DelateBtn.Clicked, OnDelateClicked);

    private void OnDelateClicked() => DelateThisWeapon.Raise(Model!.SlotType);
}

/// <summary>The slot of a gun.</summary>
public sealed class WeaponSlotView : LoadoutSlotView<NotMeleeWeaponSlotModel>;

/// <summary>The slot of an ability.</summary>
public sealed class AbilityWeaponSlotView : LoadoutSlotView<AbilityWeaponSlotModel>;
