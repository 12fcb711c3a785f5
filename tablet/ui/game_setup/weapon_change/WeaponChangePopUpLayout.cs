/*
 * Builds the weapon pop-up in code: a loadout sheet, a picker for one slot and a list of available
 * weapons, all held by one view stack. Each builder creates its sub-view first, fills the view's
 * members while the tree is put together, and adds the view to the finished sheet. The slot and
 * list helpers are shared, so that regular and melee weapons differ only in figures and view
 * types.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

internal static class WeaponChangePopUpLayout
{
    private const float ActionWidth = 312;

    /// <summary>
    /// Used for the melee slot, the melee rows and their titles alike, so that the columns match.
    /// </summary>
    private static readonly WeaponFigure[] MeleeFigures = [WeaponFigure.RPM, WeaponFigure.DMG, WeaponFigure.Activation];

    [Template("PopUps/WeaponChange/WeaponChangePopUp")]
    private static SceneObject WeaponChangePopUp()
    {
        // These two are factories, not finished rows: each call builds a new line.
        var view = new WeaponChangePopUpView
        {
            RegularWeaponView = static () => WeaponLine(Looks.PopUpRow, GunFigures).Host.Add<RegularWeaponItemView>(),
            MeleeWeaponView = static () => WeaponLine(Looks.PopUpRow, MeleeFigures).Host.Add<MeleeWeaponItemView>(),
        };
        // Only the loadout sheet is not hidden by itself; the container around all three starts
        // hidden as well.
        var sheets = new SceneObject("sheets",
            view.SlotFillingView = Loadout(),
            view.WeaponSelectionView = Picker().Hidden(),
            view.AvailableWeaponSelectionView = AvailableWeapons().Hidden()).Over().Hidden();
        // Takes the same instances that were assigned while the sheets were built, so it has to
        // come after them.
        view.ViewStack = sheets.Add(
            new TrvViewStack { Views = [view.SlotFillingView, view.WeaponSelectionView, view.AvailableWeaponSelectionView] });
        return PopUp(sheets).With(view).With(new WeaponChangePopUpController { View = view });
    }

    private static WeaponSlotsSubView Loadout()
    {
        // The template is the method itself, so further available slots can be built on demand,
        // while the tree below holds one default slot from the start.
        var view = new WeaponSlotsSubView { AvailableWeaponSlotTemplate = AvailableSlot };
        return Sheet(Title("Weapons"), null,
            Scroll(WeaponGap,
                GunSlot(WeaponSlotType.Primary, Icon.Rifle),
                GunSlot(WeaponSlotType.Secondary, Icon.Gun),
                view.Slots[WeaponSlotType.Melee] = MeleeSlot(WeaponSlot(Looks.PopUpRow, Icon.Sword, "Melee", MeleeFigures)),
                WeaponSection("Abilities"),
                GunSlot(WeaponSlotType.Left, Icon.Ability),
                GunSlot(WeaponSlotType.Mode, Icon.Ability),
                GunSlot(WeaponSlotType.Right, Icon.Ability),
                view.EditAvailableButton = AvailableWeaponsTitle(),
                Layers(
                    view.AvailableWeaponSlotsContainer = Column(WeaponGap, view.DefaultAvailableWeaponSlot = AvailableSlot()),
                    view.AvailableWeaponSlotsHighlighter = Highlighter())),
            view.CancelButton = Quiet("Cancel"),
            view.ProceedButton = Primary("Proceed").Wide(ActionWidth)).Add(view);

        // Registers the slot under its type, which is how the init state and the model update find
        // it. The title is the enum name, so Primary reads "Primary". Melee is built apart because
        // it needs other figures and another view type.
        WeaponChangeSlot GunSlot(WeaponSlotType type, Sprite icon) =>
            view.Slots[type] = RegularSlot(WeaponSlot(Looks.PopUpRow, icon, $"{type}", GunFigures));
    }

    private static RegularWeaponSlot AvailableSlot() => RegularSlot(WeaponCard(Looks.PopUpRow));

    private static RegularWeaponSlot RegularSlot(WeaponRow row) => Slot<RegularWeaponSlot, RegularWeaponItemView>(row);

    private static MeleeWeaponSlot MeleeSlot(WeaponRow row) => Slot<MeleeWeaponSlot, MeleeWeaponItemView>(row);

    /// <summary>
    /// Puts the weapon view and the slot on the host of the row and gives each slot a highlighter
    /// of its own, so that one slot can be marked without the others.
    /// </summary>
    private static TSlot Slot<TSlot, TView>(WeaponRow row) where TSlot : WeaponChangeSlot, new() where TView : BaseWeaponItemView, new()
    {
        var highlighter = Highlighter();
        highlighter.SetParent(row.Host);
        return row.Host.Add(new TSlot { Row = row, WeaponView = row.Host.Add<TView>(), Highlighter = highlighter });
    }

    private static SceneObject Highlighter()
    {
        // The fill is clear and only the outline has a colour, so the content beneath stays
        // readable.
        var outline = Plate(Color.Clear, Corner.Control);
        (outline.Outline, outline.OutlineColor) = (6, Theme.Accent);
        return outline.Named("edited").Over().Hidden();
    }

    /// <summary>
    /// One picker serves both kinds of weapon: the two title rows lie in the same place with the
    /// melee one hidden, and the heading starts empty.
    /// </summary>
    private static WeaponSelectionSubView Picker()
    {
        var view = new WeaponSelectionSubView();
        var titles = Layers(view.RegularTitles = WeaponTitles(GunFigures), view.MeleeTitles = WeaponTitles(MeleeFigures).Hidden());
        return Sheet(view.Title = Title(""), null,
            SearchedList(view, titles, new WeaponSelectionScrollRectAdapter()),
            view.CancelButton = Secondary("Cancel").OnBackKey()).Add(view);
    }

    private static AvailableWeaponSelectionSubView AvailableWeapons()
    {
        var view = new AvailableWeaponSelectionSubView();
        // The rows are built by AvailableRow with the same figures and checkbox setting as the
        // titles, so a change to one needs the same change to the other.
        var list = new AvailableWeaponSelectionScrollRectAdapter { Params = new() { ItemTemplate = AvailableRow } };
        return Sheet(Title("Available weapons"), null,
            SearchedList(view, WeaponTitles(GunFigures, hasCheckbox: true), list),
            Gap(Space.S),
            view.ToggleListSelectionComponent = AllOrNone(),
            Spacer(),
            view.CancelButton = Quiet("Cancel").OnBackKey(),
            view.ProceedButton = Primary("Proceed").Wide(ActionWidth)).Add(view);
    }

    private static BaseWeaponItemView AvailableRow() =>
        WeaponLine(Looks.PopUpRow, GunFigures, hasCheckbox: true).Host.Add<AvailableWeaponItemView>();

    /// <summary>
    /// The shared type parameter ties the view to its own kind of adapter. Besides returning the
    /// column, this fills the view's search control and scroll adapter and the list's notice for an
    /// empty search, so a sub-view is incomplete until it has passed through here.
    /// </summary>
    private static SceneObject SearchedList<T>(WeaponListSubView<T> view, SceneObject titles, T list) where T : WeaponListAdapter =>
        Column(0,
            view.SearchSortControl = WeaponSearch(),
            titles,
            Layers(list.NothingFound = NoWeaponsFound(), view.ItemsScrollAdapter = WeaponList().Host.Add(list)).Fill());
}
