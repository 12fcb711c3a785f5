using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>The choice of a player's gun, and the rule for the guns he can have.</summary>
public sealed class IndividualAssignGunPopUpModel(IndividualAssignGunPopUpController.Params given)
{
    public IndividualAssignGunPopUpPlayerInfo Player { get; } = given.Player;
    public int? SelectedGunId { get; set; } = given.Player.GunId;
    public bool ShowOnlyConnected { get; set; }
    public HashSet<int?> NotAppliedPlayersGuns { get; } = [.. given.AssignedGunIds];
    public HashSet<int> DeassignedGunIds { get; } = [.. given.UnassignedGunIds];

    public bool IsGunChanged => SelectedGunId != Player.GunId;

    /// <summary>Every armory that has guns, with those that the player can have.</summary>
    public List<IndividualAssignArmoryModel> Offer(IEnumerable<IArmoryInfo> armories) =>
    [
        .. armories.Where(static armory => armory.Guns.Count > 0)
            .Select(armory => new IndividualAssignArmoryModel(armory, [.. armory.Guns.DistinctBy(static gun => gun.Id).Where(IsOffered)])),
    ];

    private bool IsOffered(IGunInfo gun) => (gun.Connected || !ShowOnlyConnected) && (gun.Id == SelectedGunId || IsFree(gun));

    /// <summary>A gun that was taken from one player may be promised to the next already.</summary>
    private bool IsFree(IGunInfo gun) => !NotAppliedPlayersGuns.Contains(gun.Id) && (!gun.Assigned || DeassignedGunIds.Contains(gun.Id));
}
