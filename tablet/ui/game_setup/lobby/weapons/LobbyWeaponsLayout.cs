/*
 * Builds the weapons tab and hands its parts to GameLobbyView while doing so. Weapons lays four
 * layers over one another: loading, failure, loadout and picker, of which only the first starts
 * visible; GameLobbyRunState switches them later. Loadout and Picker each put an adapter on a
 * scroll list and give it functions that build one kind of row each.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LobbyWeaponsLayout
{
    /// <summary>
    /// Must agree with the column in SlotPanel: 2 section titles and 6 slots make 8 parts with 7
    /// gaps between them. A slot added there needs another slot height and another gap here.
    /// </summary>
    public const float SlotPanelHeight = 2 * WeaponSectionHeight + 6 * WeaponSlotHeight + 7 * WeaponGap;

    private const float ActivationWidth = 440;
    private const string UntilThen = "Until they are there, a game is created with the loadout it already has.";

    /// <summary>
    /// The order matters: the loadout's melee slot shows only the first two, duration and crit,
    /// while the picker shows all four.
    /// </summary>
    private static readonly WeaponFigure[] MeleeFigures = [WeaponFigure.Duration, WeaponFigure.Crit, WeaponFigure.RPM, WeaponFigure.DMG];

    public static SceneObject Weapons(GameLobbyView view) => Layers(
        view.WeaponsLoading = Middle(Spinner(), Strong("Loading the arena's weapons..."), Caption(UntilThen)),
        view.WeaponsFailed = Middle(WarningSign(), Strong("Unable to load the arena's weapons"), Caption(UntilThen)).Hidden(),
        view.FirstWeaponPanel = (view.ScrollAdapter = Loadout()).Hidden(),
        view.SecondWeaponPanel = Picker(view).Hidden());

    private static WeaponScrollRectAdapter Loadout() => WeaponList().Host.Add(new WeaponScrollRectAdapter
    {
        Params = new WeaponBaseParams
        {
            StaticWeaponPanel = SlotPanel,
            TextPanel = AvailableTitle,
            WeaponItemPanel = static () => WeaponCard(Looks.Row).Host.Add<WeaponItemRenderer>(),
        },
    });

    /// <summary>
    /// The panel object is created first and filled while the column is put together, then added to
    /// that finished column.
    /// </summary>
    private static StaticPanelItemRenderer SlotPanel()
    {
        var panel = new StaticPanelItemRenderer();
        // Made before the column because it is laid over the mode slot there. It is inset by the
        // width of the slot's sign, so the sign stays in view, and starts hidden.
        panel.ModeSlotOverlay = Row(Space.S, Sign(Icon.Lock, 44, Theme.MutedText), Body("Used by the melee weapon").In(Theme.MutedText))
            .Aligned(TextAlignment.Center).Over(left: WeaponSlotSignWidth).Hidden();
        return Column(WeaponGap,
            WeaponSection("Guns and melee"),
            panel.PrimaryWeapon = Slot(Icon.Rifle, "Primary").Add<WeaponSlotView>(),
            panel.SecondaryWeapon = Slot(Icon.Gun, "Secondary").Add<WeaponSlotView>(),
            panel.MeleeWeapon = MeleeSlot(),
            WeaponSection("Abilities"),
            panel.AbilitySlotLeft = Slot(Icon.Ability, "Left").Add<AbilityWeaponSlotView>(),
            Layers(panel.AbilitySlotMode = Slot(Icon.Ability, "Mode").Add<AbilityWeaponSlotView>(), panel.ModeSlotOverlay),
            panel.AbilitySlotRight = Slot(Icon.Ability, "Right").Add<AbilityWeaponSlotView>()).Add(panel);
    }

    private static SceneObject Slot(Sprite icon, string name) => WeaponSlot(Looks.Row, icon, name, GunFigures);

    /// <summary>
    /// The menu is kept in a variable because it is both placed in the row and handed to the view
    /// that works with it.
    /// </summary>
    private static MeleeWeaponSlotView MeleeSlot()
    {
        var menu = Choice("Accelerometer", "Mode Button");
        return WeaponSlot(Looks.Row, Icon.Sword, "Melee", MeleeFigures[..2], Captioned("Activation", menu).Wide(ActivationWidth))
            .Host.Add(new MeleeWeaponSlotView { ActivationDropDownMenu = menu });
    }

    /// <summary>
    /// The button is at once the row's object and the control that the holder exposes.
    /// </summary>
    private static AvailableWeaponButtonHolder AvailableTitle()
    {
        var button = AvailableWeaponsTitle();
        return button.Host.Add(new AvailableWeaponButtonHolder { SelectBtn = button });
    }

    /// <summary>
    /// Only the titles for guns start visible, but opening a picker sets all three rows anew. The
    /// notice for an empty result shares its place with the list, so it needs no room of its own.
    /// </summary>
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
                view.SecondScrollAdapter = PickerList()).Fill());
    }

    /// <summary>
    /// The figures of each row must match those of the titles above it. Abilities use the guns'
    /// figures, which is why both can stand under the same titles.
    /// </summary>
    private static SecondWeaponScrollAdapter PickerList() => WeaponList().Host.Add(new SecondWeaponScrollAdapter
    {
        Params = new SecondWeaponBaseParams
        {
            BaseWeaponItem = static () => WeaponLine(Looks.Row, GunFigures).Host.Add<NotMeleeSlotItemRenderer>(),
            MeleeWeaponItem = static () => WeaponLine(Looks.Row, MeleeFigures).Host.Add<MeleeSlotItemRenderer>(),
            AbilityWeaponItem = static () => WeaponLine(Looks.Row, GunFigures).Host.Add<AbilityWeaponItemRenderer>(),
            AvailableWpnItem = static () => WeaponLine(Looks.Row, GunFigures, hasCheckbox: true).Host.Add<AvailableWeaponItemRenderer>(),
        },
    });
}
