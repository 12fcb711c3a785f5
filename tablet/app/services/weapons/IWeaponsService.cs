using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The weapons that the arena knows. There are no lists, and no look-ups, before they have been loaded.</summary>
public interface IWeaponsService
{
    List<RegularWeaponTypeDto>? GetAllRegularWeapons();
    List<MeleeWeaponTypeDto>? GetAllMeleeWeapons();
    List<RegularWeaponTypeDto>? GetAllAbilityWeapons();
    RegularWeaponTypeDto? GetRegularWeaponById(string id);
    MeleeWeaponTypeDto? GetMeleeWeaponById(string id);
    RegularWeaponTypeDto? GetAbilityWeaponById(string id);
}
