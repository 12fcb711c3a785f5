namespace Zorvex.CorranCustomer.UI;

/// <summary>What a row of the lobby's weapon lists shows.</summary>
public abstract record WeaponBaseItemModel(WeaponScrollItemType Type);

/// <summary>The title over the available weapons.</summary>
public sealed record AvailableWeaponButtonModel() : WeaponBaseItemModel(WeaponScrollItemType.TextPanel);
