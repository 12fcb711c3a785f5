using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>A line of the grid: either the name of an armory or some of its guns.</summary>
public sealed class IndividualAssignArmoryRenderer(SceneObject root, SceneObject cells) : CellRowHolder(root, cells)
{
    public const float HeaderHeight = 68;

    public required SceneObject Header { get; init; }
    public required Image GroupImage { get; init; }
    public required Text ArmoryName { get; init; }
    public required SceneObject NoFreeGuns { get; init; }

    public void Show(ArmoryGunItemModel firstCell)
    {
        Header.Active = firstCell.CellType == CellType.IN_ROW_SEPARATING_CATEGORIES;
        GroupImage.Color = firstCell.Armory.Color;
        ArmoryName.Value = firstCell.Armory.ArmoryName;
        NoFreeGuns.Active = firstCell.Armory.Guns.Count == 0;
    }
}
