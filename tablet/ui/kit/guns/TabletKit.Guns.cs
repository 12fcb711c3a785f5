using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private static readonly TextStyle GunNumber = new(56, 64, 700);

    /// <summary>The colour of a gun's armory, with the sign of a gun.</summary>
    public static Image GunPlate(Color armory, float width = 64, float height = 44)
    {
        var sign = Sign(Icon.Gun, height * 0.7f, Color.White).At(new Vector2(0.5f), default, new Vector2(height * 0.7f));
        return new SceneObject("gun plate", sign)
            .Add(new Image { Color = armory, Corner = 14, Outline = 3, OutlineColor = Theme.Outline, RaycastTarget = false })
            .Wide(width).High(height);
    }

    public static Text GunNumberText(string number) => Label(number, GunNumber).Centered();

    /// <summary>A gun's number, armory and connection; it wants to know the armories before the gun.</summary>
    public static GunIdComponent GunCard() =>
        GunCard(GunNumberText(""), GunPlate(Theme.Background), Lamp(Color.Black), Caption("No Gun"));

    /// <summary>A <see cref="GunCard()"/> for a pop-up that is about this gun.</summary>
    public static GunIdComponent LargeGunCard() => GunCard(
        Label("", TextStyle.DisplayM), GunPlate(Theme.Background, 128, 88), Lamp(Color.Black, 48), Title("No Gun").In(Theme.MutedText))
        .High(TextStyle.DisplayM.LineHeight);

    private static GunIdComponent GunCard(Text number, Image plate, Image lamp, Text noGun)
    {
        var view = new GunIdComponent { GunIdText = number, GunImage = plate, ConnectionContacts = [lamp], NoGunLabel = noGun };
        return Layers(view.GunInfoContainer = Row(Space.S, number, plate, lamp).Hidden(), noGun).Add(view);
    }

    /// <summary>A card that stands out from a pop-up; give it what stands in it from the left.</summary>
    public static SceneObject GunStrip(params ReadOnlySpan<SceneObject?> parts) =>
        Row(Space.M, parts).Padded(new Padding(56, Space.L, 36, Space.L))
            .With(new Image { Color = Theme.Control, Corner = Corner.Card, RaycastTarget = false });
}
