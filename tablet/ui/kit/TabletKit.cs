using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>Makes the widgets that only this program has; each part of the class lies beside its components.</summary>
public static partial class TabletKit
{
    /// <summary>The arena switch is this wide, the battle coins beside it have this much room.</summary>
    internal const float SwitchWidth = 274, SwitchHeight = 104, CoinsWidth = 460;

    /// <summary>The header of a screen with the arena switch, and with the battle coins if it shows them: their places stay free.</summary>
    public static SceneObject ArenaHeader(string title, SceneObject? back = null, bool hasCoins = true) =>
        ArenaHeader(Title(title), back, hasCoins);

    /// <inheritdoc cref="ArenaHeader(string, SceneObject, bool)"/>
    public static SceneObject ArenaHeader(Text title, SceneObject? back = null, bool hasCoins = true) => Column(0,
        Header(title, back, Gap(hasCoins ? SwitchWidth + Space.M + CoinsWidth : SwitchWidth)),
        Gap(Space.M + Measure.Notification).With(new NotificationRoom()).Hidden()).EdgeToEdge();

    /// <summary>The battle coins of the arena, for the header.</summary>
    public static SceneObject Balance(out Text text)
    {
        text = Label("", new TextStyle(34, 44, 600));
        return Row(Space.S, Sign(Icon.Coins, Measure.IconS, Theme.MutedText), text);
    }
}
