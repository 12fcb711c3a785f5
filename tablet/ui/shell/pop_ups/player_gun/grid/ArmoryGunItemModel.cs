namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>What a cell of the grid is there for.</summary>
public enum CellType
{
    /// <summary>A gun.</summary>
    VALID,

    /// <summary>Fills the last line of an armory.</summary>
    FOR_ROW_COMPLETION,

    /// <summary>Fills the line that shows an armory's name.</summary>
    IN_ROW_SEPARATING_CATEGORIES,
}

/// <summary>A cell of the grid; a blank one has no gun.</summary>
public sealed record ArmoryGunItemModel(CellType CellType, IndividualAssignArmoryModel Armory, IGunInfo? Gun = null);
