/*
 * Builds the two parts of entering a PIN: a pad of buttons and a row of rings to be filled. Both
 * methods only lay out the parts and hand them back through out parameters. Attaching the clicks
 * and showing the fillings is left to the caller.
 */
namespace Engine.UI;

public static partial class Kit
{
    /// <summary>Ten digits and two words: the buttons for 0 to 9, then delete and proceed.</summary>
    public static SceneObject PinPad(out Button[] digits, out Button delete, out Button proceed)
    {
        digits = new Button[10];
        for (var i = 0; i < digits.Length; i++) digits[i] = Key(i.ToString());
        delete = Quiet("Delete");
        proceed = Primary("Proceed");
        (delete.Image!.Corner, proceed.Image!.Corner) = (Corner.PopUp, Corner.PopUp);
        // The array index is the digit, but 0 is placed eleventh, so that the fourth row of three
        // reads delete, 0, proceed.
        var pad = Grid(3, Space.M, digits[1], digits[2], digits[3], digits[4], digits[5],
            digits[6], digits[7], digits[8], digits[9], delete, digits[0], proceed);
        foreach (var key in pad.Children)
        {
            // Set directly because High would make both heights equal; here a key may lie between
            // 168 and 320.
            var element = LayoutExtensions.Element(key);
            (element.MinHeight, element.PreferredHeight) = (168, 320);
        }
        return pad.Named("pin pad");
    }

    private static Button Key(string digit)
    {
        var button = Button(Looks.Tile, null, digit);
        button.Image!.Corner = Corner.PopUp;
        button.Label!.Style = TextStyle.DisplayM;
        return button;
    }

    /// <summary>A ring for each digit of a PIN; the fillings are shown one by one.</summary>
    public static SceneObject PinMarkers(int count, out Image[] fillings)
    {
        fillings = new Image[count];
        var rings = new SceneObject[count];
        for (var i = 0; i < count; i++)
        {
            // Over takes the filling out of the ring's layout and stretches it across the ring.
            fillings[i] = Plate(Theme.Accent, Corner.Round).Over().Hidden();
            rings[i] = new SceneObject("marker", fillings[i])
                .With(new Image
                {
                    Color = Color.Clear,
                    Corner = Corner.Round,
                    Outline = 6,
                    OutlineColor = Theme.Outline,
                    RaycastTarget = false
                })
                .Wide(88).High(88);
        }
        return Row(72, rings).Aligned(TextAlignment.Center);
    }
}
