using System;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    /// <summary>A kiosk's step that asks for a PIN, with another way on at its foot if it has one. One that sets it says whose.</summary>
    public static SceneObject PinPage(Text title, PinPanelComponent panel, Button? otherWay = null, Text? owner = null) => Column(Space.Xl,
        Gap(Space.S),
        Column(Space.Xs, title.Centered(), owner?.Centered()),
        Inset(new Padding(Space.Xl, Space.L, Space.Xl, 0), panel),
        Spacer(),
        otherWay);

    /// <summary>Names the account below the title of a <see cref="PinPage"/>.</summary>
    public static Text PinOwner() => Label("", TextStyle.DialogText, Theme.MutedText);

    /// <summary>Four markers, the place for a fault, and the keys.</summary>
    public static PinPanelComponent PinPanel(FaultText fault)
    {
        var markers = PinMarkers(4, out var fillings);
        var keys = PinPad(out var digits, out var delete, out var proceed);
        return Column(Space.Xl, markers, fault, keys).Named("pin panel").Add(new PinPanelComponent
        {
            DigitButtons = Array.ConvertAll(digits, static digit => digit.Host.Add(
                new PinPanelBtnComponent { Button = digit, Value = digit.Label! })),
            DigitViews = Array.ConvertAll(fillings, static filling => filling.Host),
            Delete = delete,
            Proceed = proceed,
        });
    }
}
