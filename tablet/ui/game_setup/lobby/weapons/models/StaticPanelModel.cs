/*
 * Carries all that the slot panel needs in one row model, which can't be altered once it is built,
 * so a changed slot means handing over a new record.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The six slots; an empty one has no model.</summary>
public sealed record StaticPanelModel() : WeaponBaseItemModel(WeaponScrollItemType.StaticWeaponPanel)
{
    public NotMeleeWeaponSlotModel? PrimaryWeaponModel { get; init; }
    public NotMeleeWeaponSlotModel? SecondaryWeaponModel { get; init; }
    public MeleeWeaponSlotModel? MeleeWeaponModel { get; init; }
    public AbilityWeaponSlotModel? AbilityLeftModel { get; init; }
    public AbilityWeaponSlotModel? AbilityModeModel { get; init; }
    public AbilityWeaponSlotModel? AbilityRightModel { get; init; }
    public int ActivationIndex { get; init; }

    /// <summary>
    /// Worked out at each read, so it follows ActivationIndex even in a copy made with another
    /// index.
    /// </summary>
    public bool ModeSloteBlocked => ActivationIndex == GameLobbyModel.ModeButton;
}
