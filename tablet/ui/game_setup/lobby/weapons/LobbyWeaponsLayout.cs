using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LobbyWeaponsLayout
{
    public const float SlotPanelHeight = 2 * WeaponSectionHeight + 6 * WeaponSlotHeight + 7 * WeaponGap;

    private const float ActivationWidth = 440;
    private const string UntilThen = "Until they are there, a game is created with the loadout it already has.";

    private static readonly WeaponFigure[] MeleeFigures = [WeaponFigure.Duration, WeaponFigure.Crit, WeaponFigure.RPM, WeaponFigure.DMG];

    public static SceneObject Weapons(GameLobbyView view) => Layers(
        view.WeaponsLoading = Middle(Spinner(), Strong("Loading the arena's weapons..."), Caption(UntilThen)),
        view.WeaponsFailed = Middle(WarningSign(), Strong("Unable to load the arena's weapons"), Caption(UntilThen)).Hidden(),
        view.FirstWeaponPanel = (view.ScrollAdapter = WeaponList().Host.Add<WeaponScrollRectAdapter>()).Hidden(),
        view.SecondWeaponPanel = Picker(view).Hidden());

    public static StaticPanelItemRenderer SlotPanel()
    {
        var panel = new StaticPanelItemRenderer();
        panel.ActivationDropDownMenu = Choice("Accelerometer", "Mode Button");
        var activation = Captioned("Activation", panel.ActivationDropDownMenu).Wide(ActivationWidth);
        panel.ModeSlotOverlay = Row(Space.S, Sign(Icon.Lock, 44, Theme.MutedText), Body("Used by the melee weapon").In(Theme.MutedText))
            .Aligned(TextAlignment.Center).Over(left: WeaponSlotSignWidth).Hidden();
        return Column(WeaponGap,
            WeaponSection("Guns and melee"),
            Slot(SlotType.Primary, Icon.Rifle, "Primary"),
            Slot(SlotType.Secondary, Icon.Gun, "Secondary"),
            panel.Slots[SlotType.Melee] = WeaponSlot(Looks.Row, Icon.Sword, "Melee", MeleeFigures[..2], activation),
            WeaponSection("Abilities"),
            Slot(SlotType.AbilityLeft, Icon.Ability, "Left"),
            Layers(Slot(SlotType.AbilityMode, Icon.Ability, "Mode"), panel.ModeSlotOverlay),
            Slot(SlotType.AbilityRight, Icon.Ability, "Right")).Add(panel);

        WeaponRow Slot(SlotType slot, Sprite icon, string name) => panel.Slots[slot] = WeaponSlot(Looks.Row, icon, name, GunFigures);
    }

    public static WeaponRow PickerRow(WeaponScrollItemType type) => type == WeaponScrollItemType.Melee
        ? WeaponLine(Looks.Row, MeleeFigures)
        : WeaponLine(Looks.Row, GunFigures, hasCheckbox: type == WeaponScrollItemType.AvailablePanels);

    private static SceneObject Picker(GameLobbyView view)
    {
        var search = WeaponSearch();
        (view.SearchInput, view.SearchParamsDropDown) = (search.SearchInput, search.SortMenu);
        return Column(0,
            search,
            view.NotMeleeLabelsPanel = WeaponTitles(GunFigures),
            view.MeleelabelsPanel = WeaponTitles(MeleeFigures).Hidden(),
            view.AvailableWeaponsLabelsPanel = WeaponTitles(GunFigures, hasCheckbox: true).Hidden(),
            Layers(
                view.NothingFound = NoWeaponsFound(),
                view.SecondScrollAdapter = WeaponList().Host.Add<SecondWeaponScrollAdapter>()).Fill());
    }
}
