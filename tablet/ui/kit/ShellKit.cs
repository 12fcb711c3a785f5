using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>Widgets whose owners the application knows by a class of its own, and the header that its shared parts stand in.</summary>
public static class ShellKit
{
    /// <summary>The arena switch is this wide, the battle coins beside it have this much room.</summary>
    internal const float SwitchWidth = 274, SwitchHeight = 104, CoinsWidth = 460;

    public static ExtendedButton Extended(this Button button) => button.Host.Add<ExtendedButton>();

    public static ButtonWithId WithId(this Button button, int id) => button.Host.Add(new ButtonWithId { Id = id, Button = button });

    /// <summary>A switch for a setting; its name beside it greys with it.</summary>
    public static ToogleButton OnOff(Text? name = null)
    {
        var parts = Switch();
        return parts.Host.Add(new ToogleButton { Switch = parts, SecondLabel = name });
    }

    /// <summary>The header of a screen with the arena switch, and with the battle coins if it shows them: their places stay free.</summary>
    public static SceneObject ArenaHeader(string title, SceneObject? back = null, bool hasCoins = true) =>
        Header(title, back, Gap(hasCoins ? SwitchWidth + Space.M + CoinsWidth : SwitchWidth));
}
