/*
 * Spreads one StaticPanelModel over six slot views and gathers what they report into two signals,
 * so a listener need not know the single slots. Models go down through SetModelNow; delete
 * requests and the melee activation choice come up through the listeners that OnStart sets. The
 * slot views and the overlay must be assigned before either method runs, as both use them without
 * a null check.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the six slots, and covers the mode slot while the melee weapon has its button.</summary>
public sealed class StaticPanelItemRenderer : UIView
{
    public Signal<SlotType> DelateWeaponFromMainPanel { get; } = new();
    public Signal<int> SendActivationIndexToScroll { get; } = new();

    public WeaponSlotView PrimaryWeapon { get; set; } = null!;
    public WeaponSlotView SecondaryWeapon { get; set; } = null!;
    public MeleeWeaponSlotView MeleeWeapon { get; set; } = null!;
    public AbilityWeaponSlotView AbilitySlotLeft { get; set; } = null!;
    public AbilityWeaponSlotView AbilitySlotMode { get; set; } = null!;
    public AbilityWeaponSlotView AbilitySlotRight { get; set; } = null!;
    public SceneObject ModeSlotOverlay { get; set; } = null!;

    public Button SelectPrimaryWpnBtn => PrimaryWeapon.Row.SelectButton;
    public Button SelectSecondaryWpnBtn => SecondaryWeapon.Row.SelectButton;
    public Button SelectMeleeWpnBtn => MeleeWeapon.Row.SelectButton;
    public Button SelectAbltLeftWpnBtn => AbilitySlotLeft.Row.SelectButton;
    public Button SelectAbltModeWpnBtn => AbilitySlotMode.Row.SelectButton;
    public Button SelectAbltRightWpnBtn => AbilitySlotRight.Row.SelectButton;

    public void SetModelNow(StaticPanelModel model)
    {
        PrimaryWeapon.Model = model.PrimaryWeaponModel;
        SecondaryWeapon.Model = model.SecondaryWeaponModel;
        MeleeWeapon.Model = model.MeleeWeaponModel;
        AbilitySlotLeft.Model = model.AbilityLeftModel;
        AbilitySlotMode.Model = model.AbilityModeModel;
        AbilitySlotRight.Model = model.AbilityRightModel;
        // ShowActivation stores the index before it sets the menu, so the menu's report of this
        // same value is recognised and not raised as a choice of the operator.
        MeleeWeapon.ShowActivation(model.ActivationIndex);
        IsModeSloteBlocked(model.ModeSloteBlocked);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Signal<SlotType>[] deletions =
        [
            PrimaryWeapon.DelateThisWeapon, SecondaryWeapon.DelateThisWeapon, MeleeWeapon.DelateThisWeapon,
            AbilitySlotLeft.DelateThisWeapon, AbilitySlotMode.DelateThisWeapon, AbilitySlotRight.DelateThisWeapon,
        ];
        // Each signal carries its own SlotType, so one handler serves all six slots and the
        // listener still learns which one was meant.
        foreach (var deletion in deletions) Listen(deletion, DelateWeaponFromMainPanel.Raise);
        Listen(MeleeWeapon.SendActivationTypeToBaseItem, SendActivationIndexToScroll.Raise);
    }

    private void IsModeSloteBlocked(bool block)
    {
        ModeSlotOverlay.Active = block;
        SelectAbltModeWpnBtn.Interactable = !block;
        // With block false the placeholder is left as it stands; only the overlay and the button
        // are switched both ways.
        if (block) AbilitySlotMode.Row.Placeholder!.Active = false;
    }
}
