using System;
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

    /// <summary>The place for a text about what went wrong, up to three lines.</summary>
    public static FaultText FaultLine(bool isCentered = false)
    {
        var content = Fault("", out var label).Hidden();
        if (isCentered)
        {
            label.Host.Get<LayoutElement>()!.FlexibleWidth = -1;
            label.Host.Get<LayoutElement>()!.PreferredWidth = -1;
            content.Aligned(TextAlignment.Center);
        }
        var place = Layers(content);
        place.Add(new LayoutElement { MinHeight = 56 });
        return place.Add(new FaultText { Label = label, Content = content });
    }

    /// <summary>Four markers, the place for a fault, and the keys.</summary>
    public static PinPanelComponent PinPanel(FaultText fault)
    {
        var markers = PinMarkers(4, out var fillings);
        var keys = PinPad(out var digits, out var delete, out var proceed);
        return Column(Space.M, markers, fault, keys).Named("pin panel").Add(new PinPanelComponent
        {
            DigitButtons = Array.ConvertAll(digits, static digit => digit.Host.Add(
                new PinPanelBtnComponent { Button = digit, Value = digit.Host.GetInChildren<Text>(includeInactive: true)! })),
            DigitViews = Array.ConvertAll(fillings, static filling => filling.Host),
            Delete = delete,
            Proceed = proceed,
        });
    }

    /// <summary>The header of a screen with the arena switch, and with the battle coins if it shows them: their places stay free.</summary>
    public static SceneObject ArenaHeader(string title, SceneObject? back = null, bool hasCoins = true) =>
        Header(title, back, Gap(hasCoins ? SwitchWidth + Space.M + CoinsWidth : SwitchWidth));
}
