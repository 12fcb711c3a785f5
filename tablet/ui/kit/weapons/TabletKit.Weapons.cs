/*
 * Builds the ways a weapon is shown: a loadout slot, a card and a list line, with the titles,
 * search row and section headings around them. Each builder creates a WeaponRow, stores the texts
 * and buttons in it while the tree is put together, and passes it to WeaponButton, which makes the
 * whole a pressable plate and attaches the row. Callers get the WeaponRow and fill it later
 * through those references.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.Components.WeaponFigure;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    public const float WeaponSlotHeight = 228, WeaponCardHeight = 188, WeaponLineHeight = 148, WeaponSectionHeight = 68, WeaponGap = 12;
    public const float WeaponSlotSignWidth = 212;

    /// <summary>
    /// The least width of a figure in a slot. Activation and Duration still get their 200, while
    /// Bullets grows from 136 to 148.
    /// </summary>
    private const float SlotFigureWidth = 148;

    /// <summary>
    /// The order here is the order of the columns on a weapon card.
    /// </summary>
    public static readonly IReadOnlyList<WeaponFigure> GunFigures = [Bullets, Mags, Reload, Crit, RPM, DMG, ACC];

    /// <summary>A place of a loadout, empty at first. A control may stand between the figures and the delete button.</summary>
    public static WeaponRow WeaponSlot(
        Look look, Sprite icon, string name, IReadOnlyList<WeaponFigure> figures, SceneObject? control = null)
    {
        var row = new WeaponRow();
        // Select is lazy: the cells are made, and entered in row.Figures, only when the row below
        // spreads them. Spreading them a second time would build new texts and replace the
        // entries.
        var columns = figures.Select(figure =>
            CaptionedFigure(row, figure, TextAlignment.Left).Wide(float.Max(SlotFigureWidth, WidthOf(figure))));
        row.Content = Row(Space.S,
            Column(Space.S,
                Row(Space.S, row.Title = Heading(""), row.RankedIcon = RankedSign(), ShotTypeChip(row), row.Details = Caption("")),
                Row(0, [.. columns])).FillWidth(),
            control,
            row.DeleteButton = DeleteWeapon(name)).Padded(new Padding(28, 0, WeaponGap, 0)).Hidden();
        // a long name gives way
        row.Chip!.KeepsWidth = row.Details.KeepsWidth = true;
        // Content and placeholder share one place. The content starts hidden and the placeholder
        // visible, so whoever fills the row has to switch both.
        return WeaponButton(row, look, SlotSign(icon, name), Layers(row.Content, row.Placeholder = NoWeapon("Select weapon")).Fill())
            .Named($"{name} slot").High(WeaponSlotHeight);
    }

    /// <summary>One of the weapons that players may take up, empty at first.</summary>
    public static WeaponRow WeaponCard(Look look)
    {
        var row = new WeaponRow();
        // The seven widths add up to 2 × 136 + 5 × 116 = 852, which the title's column has to do
        // without.
        var columns = GunFigures.Select(figure => CaptionedFigure(row, figure, TextAlignment.Center).Wide(WidthOf(figure)));
        row.Content = Row(0,
            Column(Space.Xs,
                row.Title = WeaponTitle(),
                Row(WeaponGap, ShotTypeChip(row), row.Details = Caption(""), row.RankedIcon = RankedSign())).FillWidth(),
            Row(0, [.. columns]),
            row.DeleteButton = DeleteWeapon("available weapon")).Padded(new Padding(Space.L, 0, WeaponGap, 0)).Hidden();
        return WeaponButton(row, look, Layers(row.Content, row.Placeholder = NoWeapon("Select weapons")).Fill()).High(WeaponCardHeight);
    }

    /// <summary>A weapon in a list below <see cref="WeaponTitles"/>.</summary>
    public static WeaponRow WeaponLine(Look look, IReadOnlyList<WeaponFigure> figures, bool hasCheckbox = false)
    {
        // Toggle stays null without a checkbox, so users of the row have to expect that.
        var row = new WeaponRow { Toggle = hasCheckbox ? Checkbox<ExtendedToggle>() : null };
        var name = Column(4, row.Title = WeaponTitle(), Row(WeaponGap, row.Details = Caption(""), row.RankedIcon = RankedSign()));
        // The callback enters each value text in row.Figures as its column is made. Unlike a slot
        // or card, a line has no placeholder and its content is visible from the start.
        row.Content = WeaponColumns(row.Toggle?.Host, name, figures, figure => row.Figures[figure] = Strong("")).FillWidth();
        return WeaponButton(row, look, row.Content).High(WeaponLineHeight);
    }

    /// <summary>
    /// Goes through the same WeaponColumns as the lines, so captions and values share their widths.
    /// The gap keeps the checkbox's place and, not being null, also selects the same narrow left
    /// padding.
    /// </summary>
    public static SceneObject WeaponTitles(IReadOnlyList<WeaponFigure> figures, bool hasCheckbox = false) => WeaponColumns(
        hasCheckbox ? Gap(0).Wide(Measure.IconButton) : null, Caption("Weapon"), figures, static figure => Caption($"{figure}")).High(80);

    /// <summary>Lies behind a list, for when that is empty.</summary>
    public static SceneObject NoWeaponsFound() => Empty(Icon.Search, "No weapons found").Hidden();

    public static RecyclingList WeaponList()
    {
        // The same constant sets the height of a WeaponLine; a line of another height would no
        // longer fit the list's spacing.
        var list = List(WeaponLineHeight);
        list.Spacing = WeaponGap;
        return list;
    }

    public static SearchSortControl WeaponSearch()
    {
        // Both fields are set as the row's arguments are evaluated, before the view is attached.
        var view = new SearchSortControl();
        return Row(20, view.SearchInput = SearchField().FillWidth(), view.SortMenu = Choice(Icon.Sort).Wide(680).Named("order")).Add(view);
    }

    public static SceneObject WeaponSection(string name) => Row(0, Strong(name)).High(WeaponSectionHeight);

    /// <summary>The title over the available weapons; all of it is a button.</summary>
    public static Button AvailableWeaponsTitle()
    {
        // The plate is invisible at first but spans the row, giving the button a surface beyond
        // its texts.
        var plate = new Image { Color = Color.Clear, Corner = Corner.Tab };
        return Row(Space.S, Strong("Available weapons").FillWidth(), Sign(Icon.Edit, 44, Theme.Accent), Strong("Edit").In(Theme.Accent))
            .Padded(new Padding(0, 0, Space.L, 0))
            .High(WeaponSectionHeight)
            .With(plate)
            .With(new ControlLook().Paint(Looks.Quiet, plate))
            .Add(new Button { TargetGraphic = plate });
    }

    /// <summary>
    /// The common last step of slot, card and line. The parts are already built when it is called,
    /// so the row is attached with its references set; only SelectButton is still added here.
    /// </summary>
    private static WeaponRow WeaponButton(WeaponRow row, Look look, params ReadOnlySpan<SceneObject?> parts)
    {
        var plate = new Image { Color = look.Normal.Fill, Corner = Corner.Control };
        return Row(0, parts).Named("weapon")
            .With(plate)
            .With(new ControlLook().Paint(look, plate))
            .With(row.SelectButton = new Button { TargetGraphic = plate })
            .Add(row);
    }

    /// <summary>
    /// A null checkbox takes no column, and the left padding then widens from 4 to Space.L to make
    /// up for it.
    /// </summary>
    private static SceneObject WeaponColumns(
        SceneObject? checkbox, SceneObject name, IReadOnlyList<WeaponFigure> figures, Func<WeaponFigure, Text> makeCell) =>
        Row(0, [checkbox, name.FillWidth(), .. figures.Select(figure => makeCell(figure).Centered().Wide(WidthOf(figure)).Host)])
            .Padded(new Padding(checkbox is null ? Space.L : 4, 0, Space.S, 0));

    /// <summary>
    /// Titles, lines and cards all take their widths from here, so a change moves every one of
    /// them; slots only apply their own minimum on top.
    /// </summary>
    private static float WidthOf(WeaponFigure figure) => figure switch
    {
        Activation or Duration => 200,
        Bullets or Reload => 136,
        _ => 116,
    };

    private static SceneObject CaptionedFigure(WeaponRow row, WeaponFigure figure, TextAlignment alignment)
    {
        // The caption is the enum member's own name, so renaming a member changes the screen. A
        // figure listed twice would leave only its last text in row.Figures.
        var (caption, value) = (Caption($"{figure}"), row.Figures[figure] = Strong(""));
        caption.Alignment = value.Alignment = alignment;
        return Column(0, caption, value);
    }

    /// <summary>
    /// The height is fixed to the heading's line, so a name that shrinks to fit doesn't shift what
    /// is below it.
    /// </summary>
    private static Text WeaponTitle() => Heading("").ShrinkTo(TextStyle.Caption).High(TextStyle.Heading.LineHeight);

    private static Image RankedSign() => Sign(Icon.Ranked, 44, Theme.Warning);

    /// <summary>
    /// Also sets row.Chip, so it has to run before anything reads that property, as WeaponSlot
    /// does.
    /// </summary>
    private static SceneObject ShotTypeChip(WeaponRow row) => Row(0, row.Chip = Caption("").In(Theme.Text))
        .Padded(new Padding(18, 0)).High(52)
        .With(new Image { Color = Theme.Raised, Corner = 14, RaycastTarget = false });

    /// <summary>
    /// The name goes only into the object's name, not onto the screen.
    /// </summary>
    private static Button DeleteWeapon(string name)
    {
        var button = IconButton(Icon.Trash).Named($"delete {name}");
        button.Sign!.Color = Theme.MutedText;
        return button;
    }

    private static SceneObject SlotSign(Sprite icon, string name)
    {
        // only its left corners are round: the right ones lie outside the clip
        var tint = Plate(Color.White.WithAlpha(0.04f), Corner.Control).Over(right: -Corner.Control);
        // The clip cuts off the part of the tint that reaches past the right edge.
        var sign = Middle(tint, Sign(icon, 72), Caption(name).Centered()).With(new Clip()).Wide(WeaponSlotSignWidth);
        sign.Get<VerticalLayoutGroup>()!.Spacing = WeaponGap;
        return sign;
    }

    private static SceneObject NoWeapon(string invitation) => Inset(new Padding(28),
        Row(Space.S, Sign(Icon.Plus), Strong(invitation)).Aligned(TextAlignment.Center)
            .With(new DashedOutline { Color = Theme.Outline, RaycastTarget = false }));
}
