/*
 * Immutable text measures, compared by value, so giving a Text an equal style changes nothing.
 * Only the ratio of line height to size matters at other sizes: Body drawn at 20 gets a line of 20
 * * 52 / 40 = 26.
 */
namespace Engine.UI;

/// <summary>Size, line height, weight and letter spacing (as a share of the size) of a text.</summary>
public sealed record TextStyle(float Size, float LineHeight, int Weight, float Spacing = 0)
{
    public static readonly TextStyle Caption = new(34, 44, 500);
    public static readonly TextStyle Body = new(40, 52, 500);
    public static readonly TextStyle BodyStrong = new(40, 52, 600);
    public static readonly TextStyle Heading = new(48, 60, 600);
    public static readonly TextStyle DialogText = new(48, 60, 400);
    public static readonly TextStyle Title = new(56, 64, 600);
    /// <summary>
    /// Negative spacing draws letters together in proportion to the size: 0.02 * 72 = 1.44 here.
    /// </summary>
    public static readonly TextStyle DisplayS = new(72, 80, 700, -0.02f);
    public static readonly TextStyle DisplayM = new(128, 136, 700, -0.02f);
    public static readonly TextStyle DisplayL = new(184, 184, 700, -0.02f);
    public static readonly TextStyle DisplayXL = new(360, 360, 700, -0.04f);
}
