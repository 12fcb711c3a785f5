using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What a row of the lobby's weapon lists shows.</summary>
public abstract record WeaponBaseItemModel(WeaponScrollItemType Type);

/// <summary>The six slots; an empty one has no weapon.</summary>
public sealed record StaticPanelModel(int ActivationIndex, IReadOnlyDictionary<SlotType, WeaponModel?> Weapons)
    : WeaponBaseItemModel(WeaponScrollItemType.StaticWeaponPanel)
{
    public bool ModeSloteBlocked => ActivationIndex == GameLobbyModel.ModeButton;
}

/// <summary>The title over the available weapons.</summary>
public sealed record AvailableWeaponButtonModel() : WeaponBaseItemModel(WeaponScrollItemType.TextPanel);

/// <summary>Stands in place of the available weapons while there is none.</summary>
public sealed record PlaceHolderModel() : WeaponBaseItemModel(WeaponScrollItemType.AvailablePanels);
