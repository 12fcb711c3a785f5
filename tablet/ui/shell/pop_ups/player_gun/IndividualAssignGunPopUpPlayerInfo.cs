namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>A player and the gun he has.</summary>
public sealed record IndividualAssignGunPopUpPlayerInfo(string Nickname, int? GunId);
