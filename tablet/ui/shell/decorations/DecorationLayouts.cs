/*
 * Builds the parts that screens share: the arena switch, the coins, the title bar and the bottom
 * bar. Each template creates its component, hands it the controls it works with and returns the
 * placed object. The switch and the coins have fixed sizes and are placed from the top right
 * corner, while the bars stretch along an edge through AtEdge. None of them therefore needs to
 * know the screen's width.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The parts that screens share. The switch and the coins keep their places on every screen, in both of its shapes.</summary>
internal static class DecorationLayouts
{
    /// <summary>
    /// Half of the height left over, which centres the switch in the header. A header of 100 and a
    /// switch of 60, for example, would give 20.
    /// </summary>
    private const float SwitchTop = (Measure.Header - SwitchHeight) / 2;
    /// <summary>
    /// Both coordinates are 1, the top right corner, so the negative offsets below lead left and
    /// down into the screen.
    /// </summary>
    private static readonly Vector2 TopRight = Vector2.One;

    [Template("Components/ConnectToCorranComponent")]
    private static SceneObject ArenaSwitch()
    {
        var parts = Switch(ConnectToCorranComponent.kArenaWifi, ConnectToCorranComponent.kArenaWifi);
        var button = parts.Host.Add(new ToogleButton { Switch = parts });
        return parts.Host.With(new ConnectToCorranComponent { Switch = button })
            .At(TopRight, new Vector2(-Space.Xl, -SwitchTop), new Vector2(SwitchWidth, SwitchHeight));
    }

    /// <summary>
    /// The offset adds up the margin, the switch's width and one gap, so the coins end just left of
    /// the switch and move along if SwitchWidth changes.
    /// </summary>
    [Template("Components/BattleCoinsBalanceComponent")]
    private static SceneObject Coins()
    {
        var content = Balance(out var text).Aligned(TextAlignment.Right);
        // The component sits on the outer layer and not on the content, so hiding the content
        // while no balance is known leaves the component itself active.
        return Layers(content).With(new BattleCoinsBalanceComponent { Text = text, Content = content })
            .At(TopRight, new Vector2(-Space.Xl - SwitchWidth - Space.M, -SwitchTop), new Vector2(CoinsWidth, SwitchHeight));
    }

    [Template("Components/GameTitleComponent")]
    private static SceneObject GameTitle()
    {
        var view = new GameTitleComponent();
        return Header(view.TitleLabel = Title("")).With(view).AtEdge(top: true, Measure.Header);
    }

    [Template("Components/GameBottomPanelComponent")]
    private static SceneObject BottomPanel()
    {
        var view = new GameBottomPanelComponent();
        var bar = BottomBar(view.BackButton = Secondary(Icon.Back, "Back").OnBackKey(), view.NextButton = Primary("Next"));
        // The order must match DecorBottomPanelType, whose values are used as indexes into this
        // list: Back is 0 and Next is 1.
        view.Navigator = new TabNavigator { Views = [view.BackButton, view.NextButton] };
        return bar.With(view.Navigator).With(view).AtEdge(top: false, Measure.BottomBar);
    }

    /// <summary>
    /// Anchors from 0 to 1 across with a width difference of 0 make the bar as wide as its parent.
    /// The same edge value, 1 for top and 0 for bottom, sets the pivot too, so the bar's height
    /// grows inwards: a top bar hangs down from the upper edge and a bottom bar stands on the lower
    /// one.
    /// </summary>
    private static SceneObject AtEdge(this SceneObject bar, bool top, float height)
    {
        var edge = top ? 1 : 0;
        bar.Over();
        (bar.Rect.AnchorMin, bar.Rect.AnchorMax, bar.Rect.Pivot) = (new(0, edge), new(1, edge), new(0.5f, edge));
        (bar.Rect.AnchoredPosition, bar.Rect.SizeDelta) = (default, new(0, height));
        return bar;
    }
}
