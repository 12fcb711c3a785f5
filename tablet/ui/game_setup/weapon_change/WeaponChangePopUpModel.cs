/*
 * Holds the loadout under edit in SelectedWeapons and SelectedAvailableWeapons, and the arena's in
 * _etalon, against which edits are judged. A slot is compared afresh whenever it is asked about,
 * whereas IsAvailableWeaponsEdited moves when CheckAvailableWeaponsEditing is called, so that call
 * belongs after a change of the ids or of the etalon. The list part stands apart:
 * SetStartWeaponList stores the candidates, and WeaponList orders and searches them anew at each
 * read. GetWeaponSelectionResult turns the edited state back into a settings object.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A player's loadout while it is edited, the one that the arena reported last, and the list being chosen from.</summary>
public sealed class WeaponChangePopUpModel
{
    private PlayerWeaponSettingsDto? _etalon;
    private List<BaseWeaponItemModel> _weaponsOriginal = [];

    public WeaponChangePopUpModel(GameWeaponsDto? gameWeapons, PlayerWeaponSettingsDto? start, PlayerWeaponSettingsDto? etalon)
    {
        // Missing weapons become empty collections, so the lookups below find nothing instead of
        // failing on null.
        GameWeapons = new GameWeaponsDto
        {
            RegularWeaponTypes = gameWeapons?.RegularWeaponTypes ?? [],
            MeleeWeaponTypes = gameWeapons?.MeleeWeaponTypes ?? [],
            AbilityWeaponTypes = gameWeapons?.AbilityWeaponTypes ?? [],
        };
        // Every slot type gets an entry, with null for an empty slot, so the indexer in
        // GetWeaponId finds a key for each of them.
        SelectedWeapons = Enum.GetValues<WeaponSlotType>().ToDictionary(static slot => slot, start.GetWeaponId);
        SelectedAvailableWeapons = start.CopyAvailableIds();
        UpdateEtalonWeaponSettings(etalon);
    }

    public GameWeaponsDto GameWeapons { get; }

    /// <summary>Null for an empty slot.</summary>
    public Dictionary<WeaponSlotType, string?> SelectedWeapons { get; }

    /// <summary>May hold ids that the game has no weapon for; they are not shown, and are handed back as they came.</summary>
    public List<string> SelectedAvailableWeapons { get; set; }
    public bool IsAvailableWeaponsEdited { get; private set; }

    /// <summary>The loadout is another than the arena's.</summary>
    public bool IsEdited => IsAvailableWeaponsEdited || SelectedWeapons.Keys.Any(IsWeaponSlotEdited);

    public List<string> SortingLabels { get; private set; } = [];
    public string SearchPattern { get; set; } = "";
    public SortType SortType { get; set; }

    /// <summary>What the search leaves of the start list. The names settle what the chosen order leaves open.</summary>
    public List<BaseWeaponItemModel> WeaponList =>
        new SearchText(SearchPattern).Find(_weaponsOriginal.InOrder(SortType.Name).InOrder(SortType), static weapon => weapon.Name);

    /// <summary>
    /// Copies the list but not the items, so a state that keeps the same item objects can change
    /// them and see that here.
    /// </summary>
    public void SetStartWeaponList(IEnumerable<BaseWeaponItemModel> weapons) => _weaponsOriginal = [.. weapons];

    public void InitSortingLabels(IEnumerable<string> labels) => SortingLabels = [.. labels.Order(StringComparer.CurrentCultureIgnoreCase)];

    public string? GetWeaponId(WeaponSlotType slot) => SelectedWeapons[slot];

    /// <summary>
    /// A dictionary refuses a null key, so the null of an empty slot is replaced before the lookup.
    /// An unknown id gives null.
    /// </summary>
    public RegularWeaponTypeDto? GetRegularWeaponById(string? id) => GameWeapons.RegularWeaponTypes.GetValueOrDefault(id ?? "");

    public MeleeWeaponTypeDto? GetMeleeWeaponById(string? id) => GameWeapons.MeleeWeaponTypes.GetValueOrDefault(id ?? "");

    public RegularWeaponTypeDto? GetAttachmentWeaponById(string? id) => GameWeapons.AbilityWeaponTypes.GetValueOrDefault(id ?? "");

    public BaseWeaponTypeDto? GetWeapon(WeaponSlotType slot) => slot switch
    {
        WeaponSlotType.Primary or WeaponSlotType.Secondary => GetRegularWeaponById(GetWeaponId(slot)),
        WeaponSlotType.Melee => GetMeleeWeaponById(GetWeaponId(slot)),
        _ => GetAttachmentWeaponById(GetWeaponId(slot)),
    };

    public void UpdateEtalonWeaponSettings(PlayerWeaponSettingsDto? settings) => _etalon = settings;

    /// <summary>
    /// Null and an empty id count as the same, so a slot that is empty on both sides is not edited.
    /// </summary>
    public bool IsWeaponSlotEdited(WeaponSlotType slot) => (GetWeaponId(slot) ?? "") != (_etalon.GetWeaponId(slot) ?? "");

    public void CheckAvailableWeaponsEditing() => IsAvailableWeaponsEdited = IsAvailableWeaponChanged(_etalon.CopyAvailableIds());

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

    /// <summary>
    /// Compares as sets, so order and repeats do not count: A, B, B equals B, A.
    /// </summary>
    private bool IsAvailableWeaponChanged(IEnumerable<string> ids) => !SelectedAvailableWeapons.ToHashSet().SetEquals(ids);
}
