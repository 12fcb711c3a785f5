namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The package and the gun of a player, as they stood in his pop-up when the operator applied it.</summary>
public sealed record PlayerStatsPopupResult(int? SelectedUpsellPackage, bool GunAssignmentChanged, int? AssignedGun);
