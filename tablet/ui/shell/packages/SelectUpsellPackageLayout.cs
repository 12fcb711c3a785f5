/*
 * Builds the package chooser and hands its component the factories for what is filled in later.
 * The chooser is a loading sign and a scrolling list laid over each other, both held by one view
 * stack. The component gets the card factory as a method, and each card gets one for its lines, so
 * these are made on demand and start with empty texts.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Lays out the choice of a package.</summary>
public static class SelectUpsellPackageLayout
{
    /// <summary>
    /// Also part of the indent in Info, so the box and the lines under it change together.
    /// </summary>
    private const float BoxSize = 64;

    public static SelectUpsellPackageComponent Make()
    {
        var loading = Loading();
        var cards = Scroll(Space.M);
        var group = new ToggleButtonGroup { AllowSwitchOf = true };
        var stack = new TrvViewStack { Views = [loading.Get<LayoutGroup>()!, cards] };
        return Layers(loading, cards).Fill().With(group).With(stack).Named("packages").Add(new SelectUpsellPackageComponent
        {
            MakeCard = Card,
            Container = cards.Content!.Host,
            SelectionGroup = group,
            ViewStack = stack,
        });
    }

    private static SelectUpsellPackageItemRenderer Card()
    {
        var tick = Layers(Inset(new Padding(8), Sign(Icon.Check, Measure.IconS, Theme.Background))).With(Box(Theme.Accent, outline: 0)).Over();
        var box = new SceneObject("box", tick).With(Box(Color.Clear, outline: 5)).Wide(BoxSize).High(BoxSize);
        var (name, cost, lines) = (Heading("").Lines(2).FillWidth(), Strong(""), Column(Space.Xs));
        var plate = new Image { Color = Theme.Surface2, Corner = Corner.Card };
        var card = new SceneObject("package", Row(28, box, name, Sign(Icon.Coins, Measure.IconS, Theme.Text2), cost), lines)
            .With(plate)
            .With(new VerticalLayoutGroup { Spacing = Space.S, Padding = new Padding(36, Space.L), ExpandWidth = true })
            .With(new ControlLook().Paint(Looks.Tile, plate));
        // The tick is the toggle's on-state object, so the box looks empty until the card is
        // chosen.
        var toggle = card.Add(new ToggleButton { Button = card.Add(new Button { TargetGraphic = plate }), OnStateObjects = [tick] });
        toggle.IsOn = false;
        return card.Add(new SelectUpsellPackageItemRenderer { Toggle = toggle, PackageName = name, PackageCost = cost, UpsellsList = lines, MakeInfo = Info });
    }

    /// <summary>
    /// Takes no touches, so the box and the tick don't keep them from the card's button.
    /// </summary>
    private static Image Box(Color color, float outline) =>
        new() { Color = color, Corner = 16, Outline = outline, OutlineColor = Theme.Line2, RaycastTarget = false };

    private static UpsellInfo Info()
    {
        var (name, content) = (Body("").Lines(2).FillWidth(), Caption("").Lines(3).FillWidth());
        var (noName, noContent) = (Missing(), Missing());
        var line = Row(Space.M, Row(0, noName, name).FillWidth(2), Row(0, noContent, content).FillWidth(3));
        // Indents by 64 + 28 = 92, the box and the gap after it in the card's first row, so the
        // lines begin under the package's name.
        return line.Padded(new Padding(BoxSize + 28, 0, 0, 0)).Add(new UpsellInfo { NameText = name, ContentText = content, NameWarningView = noName, ContentWarningView = noContent });
    }

    private static SceneObject Missing() => Sign(Icon.Warning, 44, Theme.Warning);
}
