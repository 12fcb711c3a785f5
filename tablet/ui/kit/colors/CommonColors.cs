using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The colours that rows of different lists share.</summary>
public static class CommonColors
{
    /// <summary>Behind the description of a player who has a team.</summary>
    public static readonly Color kDescriptionEnabledColor = CreateColor(45, 179, 255);
    public static readonly Color kDescriptionDisabledColor = CreateColor(201, 201, 201);

    public static Color CreateColor(int r, int g, int b) => Color.FromBytes(r, g, b);
}
