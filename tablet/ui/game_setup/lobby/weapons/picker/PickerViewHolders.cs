namespace Zorvex.CorranCustomer.UI;

/// <summary>The picker's row for a gun.</summary>
public sealed class NotMeleeSlotViewHolder(LobbyWeaponView<NotMeleeWeaponSlotModel> renderer)
    : ItemBaseViewHolder<NotMeleeWeaponSlotModel>(renderer);

/// <summary>The picker's row for a melee weapon.</summary>
public sealed class MeleeSlotViewHolder(LobbyWeaponView<MeleeWeaponSlotModel> renderer)
    : ItemBaseViewHolder<MeleeWeaponSlotModel>(renderer);

/// <summary>The picker's row for an ability.</summary>
public sealed class AbilityWeaponViewHolder(LobbyWeaponView<AbilityWeaponSlotModel> renderer)
    : ItemBaseViewHolder<AbilityWeaponSlotModel>(renderer);

/// <summary>The picker's row for a gun that may be made available.</summary>
public sealed class AvailableWeaponViewHolder(LobbyWeaponView<WeaponItemModel> renderer) : ItemBaseViewHolder<WeaponItemModel>(renderer);
