namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>The gun that was chosen, or none, and whether that is not what the player had.</summary>
public sealed record IndividualAssignGunPopUpResult(bool GunAssignmentChanged, int? SelectedGunId);
