using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>What stands in a slot; null for an empty one.</summary>
public sealed record WeaponChangeSlotModel(BaseWeaponTypeDto? WeaponType);
