using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A player's loadout while it is edited: what the operator has touched stays, the rest follows the arena.</summary>
public sealed class WeaponChangePopUpModel : Observable
{
    private static readonly WeaponSlotType[] Slots = Enum.GetValues<WeaponSlotType>();
    private static readonly WeaponSlotType[] Attachments = [WeaponSlotType.Left, WeaponSlotType.Mode, WeaponSlotType.Right];

    private readonly Dictionary<WeaponSlotType, string?> _selectedWeapons;
    private readonly HashSet<WeaponSlotType> _editedSlots;
    private IReadOnlyList<string> _etalonAvailableWeapons;

    public WeaponChangePopUpModel(GameWeaponsDto? gameWeapons, PlayerWeaponSettingsDto? start, PlayerWeaponSettingsDto? etalon)
    {
        GameWeapons = new GameWeaponsDto
        {
            RegularWeaponTypes = gameWeapons?.RegularWeaponTypes ?? [],
            MeleeWeaponTypes = gameWeapons?.MeleeWeaponTypes ?? [],
            AbilityWeaponTypes = gameWeapons?.AbilityWeaponTypes ?? [],
        };
        _selectedWeapons = Slots.ToDictionary(static slot => slot, slot => IdIn(start, slot));
        _editedSlots = [.. Slots.Where(slot => (IdIn(start, slot) ?? "") != (IdIn(etalon, slot) ?? ""))];
        _etalonAvailableWeapons = AvailableIn(etalon);
        SetAvailableWeapons(AvailableIn(start));
    }

    public GameWeaponsDto GameWeapons { get; }

    /// <summary>May hold ids that the game has no weapon for; they are not shown, and are handed back as they came.</summary>
    public IReadOnlyList<string> SelectedAvailableWeapons { get; private set; } = [];
    public bool IsAvailableWeaponsEdited { get; private set; }

    public string? GetWeaponId(WeaponSlotType slot) => _selectedWeapons[slot];

    public bool IsWeaponSlotEdited(WeaponSlotType slot) => _editedSlots.Contains(slot);

    public RegularWeaponTypeDto? GetRegularWeaponById(string? id) => GameWeapons.RegularWeaponTypes.GetValueOrDefault(id ?? "");

    public MeleeWeaponTypeDto? GetMeleeWeaponById(string? id) => GameWeapons.MeleeWeaponTypes.GetValueOrDefault(id ?? "");

    public RegularWeaponTypeDto? GetAttachmentWeaponById(string? id) => GameWeapons.AbilityWeaponTypes.GetValueOrDefault(id ?? "");

    public BaseWeaponTypeDto? GetWeapon(WeaponSlotType slot) => slot switch
    {
        WeaponSlotType.Primary or WeaponSlotType.Secondary => GetRegularWeaponById(GetWeaponId(slot)),
        WeaponSlotType.Melee => GetMeleeWeaponById(GetWeaponId(slot)),
        _ => GetAttachmentWeaponById(GetWeaponId(slot)),
    };

    /// <summary>What a slot can take in place of its weapon. One gun may stand in both gun slots, an ability in one slot only.</summary>
    public IEnumerable<BaseWeaponTypeDto> GetCandidates(WeaponSlotType slot) => slot switch
    {
        WeaponSlotType.Primary or WeaponSlotType.Secondary => NotIn(GameWeapons.RegularWeaponTypes, slot),
        WeaponSlotType.Melee => NotIn(GameWeapons.MeleeWeaponTypes, slot),
        _ => NotIn(GameWeapons.AbilityWeaponTypes, Attachments),
    };

    /// <summary>Null empties the slot.</summary>
    public void SelectWeapon(WeaponSlotType slot, string? id)
    {
        _selectedWeapons[slot] = id;
        _editedSlots.Add(slot);
        SetChanged();
    }

    public void SelectAvailableWeapons(IEnumerable<string> ids) =>
        SetAvailableWeapons([.. ids, .. SelectedAvailableWeapons.Where(id => GetRegularWeaponById(id) is null)]);

    public void DeleteAvailableWeapon(string id) => SetAvailableWeapons([.. SelectedAvailableWeapons.Where(other => other != id)]);

    /// <summary>Takes the loadout that the arena reports. The marks stay as they are, so a touched slot never follows again.</summary>
    public void UpdateEtalonWeaponSettings(PlayerWeaponSettingsDto? settings)
    {
        foreach (var slot in Slots.Except(_editedSlots)) _selectedWeapons[slot] = IdIn(settings, slot);
        _etalonAvailableWeapons = AvailableIn(settings);
        if (!IsAvailableWeaponsEdited) SelectedAvailableWeapons = _etalonAvailableWeapons;
        SetChanged();
    }

    public PlayerWeaponSettingsDto GetWeaponSelectionResult() => new()
    {
        PrimaryWeaponTypeId = GetWeaponId(WeaponSlotType.Primary),
        SecondaryWeaponTypeId = GetWeaponId(WeaponSlotType.Secondary),
        MeleeWeaponTypeId = GetWeaponId(WeaponSlotType.Melee),
        LeftAttachmentWeaponTypeId = GetWeaponId(WeaponSlotType.Left),
        ModeAttachmentWeaponTypeId = GetWeaponId(WeaponSlotType.Mode),
        RightAttachmentWeaponTypeId = GetWeaponId(WeaponSlotType.Right),
        AvailabledWeaponTypeIds = [.. SelectedAvailableWeapons],
    };

    private void SetAvailableWeapons(IReadOnlyList<string> ids)
    {
        SelectedAvailableWeapons = ids;
        IsAvailableWeaponsEdited = !ids.ToHashSet().SetEquals(_etalonAvailableWeapons);
        SetChanged();
    }

    private IEnumerable<T> NotIn<T>(Dictionary<string, T> weapons, params WeaponSlotType[] slots) =>
        weapons.Where(weapon => !slots.Select(GetWeaponId).Contains(weapon.Key)).Select(static weapon => weapon.Value);

    private static List<string> AvailableIn(PlayerWeaponSettingsDto? loadout) => [.. loadout?.AvailabledWeaponTypeIds ?? []];

    private static string? IdIn(PlayerWeaponSettingsDto? loadout, WeaponSlotType slot) => slot switch
    {
        WeaponSlotType.Primary => loadout?.PrimaryWeaponTypeId,
        WeaponSlotType.Secondary => loadout?.SecondaryWeaponTypeId,
        WeaponSlotType.Melee => loadout?.MeleeWeaponTypeId,
        WeaponSlotType.Left => loadout?.LeftAttachmentWeaponTypeId,
        WeaponSlotType.Mode => loadout?.ModeAttachmentWeaponTypeId,
        _ => loadout?.RightAttachmentWeaponTypeId,
    };
}
