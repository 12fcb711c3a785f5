using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>An armory with those of its guns that are on offer.</summary>
public sealed class IndividualAssignArmoryModel(IArmoryInfo armoryInfo, List<IGunInfo> guns)
{
    public string ArmoryName => armoryInfo.Name;
    public Color Color => TeamColors.KnownOrWhite(armoryInfo.Color);
    public List<IGunInfo> Guns { get; } = guns;

    public IEnumerable<ArmoryGunItemModel> CreateGunModels() => Guns.ConvertAll(gun => new ArmoryGunItemModel(CellType.VALID, this, gun));
}
