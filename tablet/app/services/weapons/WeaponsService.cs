using System.Collections.Generic;
using System.Linq;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the arena's weapons for the screens that set up games.</summary>
public sealed class WeaponsService : ReloadedOnReconnection, IWeaponsService
{
    private List<RegularWeaponTypeDto>? _regularWeaponTypes;
    private List<MeleeWeaponTypeDto>? _meleeWeaponTypes;
    private List<RegularWeaponTypeDto>? _abilityWeaponTypes;

    public List<RegularWeaponTypeDto>? GetAllRegularWeapons() => _regularWeaponTypes;

    public List<MeleeWeaponTypeDto>? GetAllMeleeWeapons() => _meleeWeaponTypes;

    public List<RegularWeaponTypeDto>? GetAllAbilityWeapons() => _abilityWeaponTypes;

    public RegularWeaponTypeDto? GetRegularWeaponById(string id) => Find(_regularWeaponTypes, id);

    public MeleeWeaponTypeDto? GetMeleeWeaponById(string id) => Find(_meleeWeaponTypes, id);

    public RegularWeaponTypeDto? GetAbilityWeaponById(string id) => Find(_abilityWeaponTypes, id);

    public void Activate()
    {
        FollowConnection();
        Load();
    }

    public void Deactivate() => LeaveConnection();

    protected override void Load() => Request(
        CorranGateway.Instance.Arena.GetAllWeapons, OnLoaded, () => Logger.LogWarning(AppLogChannel.Weapons, "Unable to load weapons info"));

    private void OnLoaded(GetAllWeaponsResponse weapons)
    {
        _regularWeaponTypes = weapons.RegularWeaponTypes;
        _meleeWeaponTypes = weapons.MeleeWeaponTypes;
        _abilityWeaponTypes = weapons.AbilityWeaponTypes;
    }

    private static T? Find<T>(List<T>? weapons, string id) where T : BaseWeaponTypeDto => weapons is null
        ? throw new System.InvalidOperationException("The weapons are not loaded yet")
        : weapons.FirstOrDefault(weapon => weapon.Id == id);
}
