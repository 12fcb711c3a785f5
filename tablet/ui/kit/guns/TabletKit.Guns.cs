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
    public static GunIdComponent GunCard()
    {
        var lamp = Lamp(Color.Black);
        var view = new GunIdComponent { ConnectionContacts = [lamp] };
        return Layers(
            view.GunInfoContainer = Row(Space.S,
                view.GunIdText = GunNumberText(""),
                view.GunImage = GunPlate(Theme.Background),
                lamp).Hidden(),
            view.NoGunLabel = Caption("No Gun")).Add(view);
    }
}
