/*
 * Builds the objects for choosing a package and for viewing one, and hands their parts to the
 * components that fill them. PackageChoice passes PackageCard on as MakeCard, so cards are made
 * only once the packages have arrived; cards and preview pass UpsellLine on as MakeInfo, called
 * for each extra. A view is created before its layout, because assignments inside the layout
 * expression give it its texts and its list.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    /// <summary>
    /// Also the width of the preview's icon, and part of the indent in UpsellLine.
    /// </summary>
    private const float TickBoxSize = 64;

    /// <summary>A card for each package of the arena, of which one can be ticked.</summary>
    public static SelectUpsellPackageComponent PackageChoice()
    {
        var loading = Loading();
        var cards = Scroll(Space.M);
        // A tap on the ticked card takes the tick away, and the component then raises null for no
        // package.
        var group = new ToggleButtonGroup { AllowSwitchOf = true };
        // The order has to match LoadingView = 0 and CardsView = 1 in
        // SelectUpsellPackageComponent, which picks a view by index.
        var stack = new TrvViewStack { Views = [loading.Get<LayoutGroup>()!, cards] };
        return Layers(loading, cards).Fill().With(group).With(stack).Named("packages").Add(new SelectUpsellPackageComponent
        {
            MakeCard = PackageCard,
            Container = cards.Content!.Host,
            SelectionGroup = group,
            ViewStack = stack,
        });
    }

    /// <summary>The card of a package that can not be changed; it scrolls when it has more extras than there is room for.</summary>
    public static UpsellPackagePreviewRenderer PackagePreview()
    {
        var view = new UpsellPackagePreviewRenderer { MakeInfo = UpsellLine };
        var card = Column(Space.S,
                Row(28,
                    Sign(Icon.Package, TickBoxSize, Theme.Gold),
                    view.PackageName = Heading("").Lines(2).FillWidth(),
                    view.PackageCost = Strong("")),
                view.UpsellsList = Column(Space.Xs))
            .Padded(new Padding(36, Space.L)).With(new Image { Color = Theme.Control, Corner = Corner.Card });
        return Scroll(0, card).Host.Add(view);
    }

    private static SelectUpsellPackageItemRenderer PackageCard()
    {
        var tick = Layers(Inset(new Padding(8), Sign(Icon.Check, Measure.IconS, Theme.Background)))
            .With(TickBox(Theme.Accent, outline: 0)).Over();
        // The outline stays when the tick inside is hidden, so an unchosen card shows an empty
        // box.
        var box = new SceneObject("box", tick).With(TickBox(Color.Clear, outline: 5)).Wide(TickBoxSize).High(TickBoxSize);
        var view = new SelectUpsellPackageItemRenderer { MakeInfo = UpsellLine };
        var plate = new Image { Color = Theme.Control, Corner = Corner.Card };
        var card = new SceneObject("package",
                Row(28,
                    box,
                    view.PackageName = Heading("").Lines(2).FillWidth(),
                    Sign(Icon.Coins, Measure.IconS, Theme.MutedText),
                    view.PackageCost = Strong("")),
                view.UpsellsList = Column(Space.Xs))
            .With(plate)
            .With(new VerticalLayoutGroup { Spacing = Space.S, Padding = new Padding(36, Space.L), ExpandWidth = true })
            .With(new ControlLook { IsChosen = () => view.IsSelected }.Paint(Looks.Tile, plate));
        // IsChosen above reads this toggle through view.IsSelected, so it must be set before the
        // look first asks.
        view.Toggle = card.Add(new ToggleButton { Button = card.Add(new Button { TargetGraphic = plate }), OnStateObjects = [tick] });
        view.Toggle.IsOn = false;
        return card.Add(view);
    }

    private static Image TickBox(Color color, float outline) =>
        new() { Color = color, Corner = 16, Outline = outline, OutlineColor = Theme.Outline, RaycastTarget = false };

    private static UpsellInfo UpsellLine()
    {
        var view = new UpsellInfo();
        // The left padding of 64 + 28 = 92 is the box or icon plus the row's gap, so extras begin
        // below the package's name; change one and the other has to follow.
        return Row(Space.M,
            Row(0, view.NameWarningView = MissingSign(), view.NameText = Body("").Lines(2).FillWidth()).FillWidth(2),
            Row(0, view.ContentWarningView = MissingSign(), view.ContentText = Caption("").Lines(3).FillWidth()).FillWidth(3))
            .Padded(new Padding(TickBoxSize + 28, 0, 0, 0)).Add(view);
    }

    private static SceneObject MissingSign() => Sign(Icon.Warning, 44, Theme.Warning);
}
