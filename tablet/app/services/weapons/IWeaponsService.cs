using System.Collections.Generic;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The weapons that the arena knows. Before they are loaded there are no lists, and look-ups find nothing.</summary>
public interface IWeaponsService
{
    /// <summary>The lists have come, or a load has failed or begun again.</summary>
    Signal Changed { get; }

    bool IsLoaded { get; }

    /// <summary>The latest attempt to load got no answer.</summary>
    bool HasFailed { get; }

    /// <summary>Asks again at once if the latest attempt failed.</summary>
    void RetryFailedLoad();

    List<RegularWeaponTypeDto>? GetAllRegularWeapons();
    List<MeleeWeaponTypeDto>? GetAllMeleeWeapons();
    List<RegularWeaponTypeDto>? GetAllAbilityWeapons();
    RegularWeaponTypeDto? GetRegularWeaponById(string id);
    MeleeWeaponTypeDto? GetMeleeWeaponById(string id);
    RegularWeaponTypeDto? GetAbilityWeaponById(string id);
}
