/*
 * Keeps three weapon lists that are replaced together whenever a load succeeds. Activate follows
 * the connection and then loads. Each attempt runs through Load, which clears the failure mark,
 * and ends in OnLoaded or OnFault; every step reports through Changed. A reload or a failure
 * leaves the earlier lists in place, so IsLoaded and HasFailed can both be true.
 */
using System.Collections.Generic;
using Engine;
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

    public Signal Changed { get; } = new();

    /// <summary>
    /// One list is enough to test, since OnLoaded sets all three and never to null.
    /// </summary>
    public bool IsLoaded => _regularWeaponTypes is not null;
    public bool HasFailed { get; private set; }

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

    public void RetryFailedLoad()
    {
        // Load clears HasFailed before it sends the request, so a second call while the retry is
        // under way does nothing.
        if (HasFailed) Load();
    }

    protected override void Load()
    {
        Report(hasFailed: false);
        Request(CorranGateway.Instance.Arena.GetAllWeapons, OnLoaded, OnFault);
    }

    private void OnLoaded(GetAllWeaponsResponse weapons)
    {
        // A list missing from the answer becomes empty, because null is kept for "not loaded yet".
        _regularWeaponTypes = weapons.RegularWeaponTypes ?? [];
        _meleeWeaponTypes = weapons.MeleeWeaponTypes ?? [];
        _abilityWeaponTypes = weapons.AbilityWeaponTypes ?? [];
        Report(hasFailed: false);
    }

    private void OnFault()
    {
        Logger.LogWarning(AppLogChannel.Weapons, "Unable to load weapons info");
        Report(hasFailed: true);
    }

    private void Report(bool hasFailed)
    {
        HasFailed = hasFailed;
        Changed.Raise();
    }

    /// <summary>
    /// Gives null both before the first load and for an unknown id; among duplicates the first
    /// match wins.
    /// </summary>
    private static T? Find<T>(List<T>? weapons, string id) where T : BaseWeaponTypeDto => weapons?.Find(weapon => weapon.Id == id);
}
