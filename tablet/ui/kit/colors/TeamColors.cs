using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The colours that teams and armories are drawn in.</summary>
public static class TeamColors
{
    /// <summary>The opacity on scoreboards, from 0 to 255.</summary>
    public const int kScoreboardColorAlpha = 175;

    /// <summary>The nearest single-precision number to 1e-10.</summary>
    private const float EqualityLimit = 9.9999994e-11f;

    /// <summary>About where white and dark letters stand out equally well.</summary>
    private const float DarkInkFromLuminance = 0.2f;

    private static readonly (ColorTypeDto Type, int R, int G, int B)[] Table =
    [
        (ColorTypeDto.Blue, 27, 123, 176),
        (ColorTypeDto.Cyan, 43, 145, 176),
        (ColorTypeDto.Green, 52, 176, 6),
        (ColorTypeDto.Purple, 141, 28, 180),
        (ColorTypeDto.Red, 176, 53, 27),
        (ColorTypeDto.Yellow, 124, 110, 0),
        (ColorTypeDto.All, 255, 255, 255),
    ];

    private static readonly Dictionary<int, OrderedDictionary<ColorTypeDto, Color>> Maps = [];

    public static Color CreateColor(int r, int g, int b, int a) => Color.FromBytes(r, g, b, a);

    public static Color TeamTypeToColor(ColorTypeDto type, int alpha = 255) => GetTeamTypeToColorMap(alpha)[type];

    /// <summary>For colours that an arena sent: white for one that is not known here.</summary>
    public static Color KnownOrWhite(ColorTypeDto type) => GetTeamTypeToColorMap(255).GetValueOrDefault(type, Color.White);

    /// <summary>The team with this colour at this opacity; Red when there is none.</summary>
    public static ColorTypeDto TeamTypeToColor(Color color, int alpha)
    {
        foreach (var (type, teamColor) in GetTeamTypeToColorMap(alpha))
            if (AreEqual(teamColor, color)) return type;
        return ColorTypeDto.Red;
    }

    /// <summary>One table for each opacity, kept for good.</summary>
    public static IReadOnlyDictionary<ColorTypeDto, Color> GetTeamTypeToColorMap(int alpha)
    {
        if (Maps.TryGetValue(alpha, out var map)) return map;
        map = [];
        foreach (var (type, r, g, b) in Table) map.Add(type, CreateColor(r, g, b, alpha));
        return Maps[alpha] = map;
    }

    /// <summary>What can be read on the colour of a team or a squad: dark on the bright ones, white on all others.</summary>
    public static Color InkOn(Color plate)
    {
        var luminance = 0.2126f * Linear(plate.R) + 0.7152f * Linear(plate.G) + 0.0722f * Linear(plate.B);
        return luminance > DarkInkFromLuminance ? Theme.Background : Color.White;

        static float Linear(float channel) => MathF.Pow(channel, 2.2f);
    }

    private static bool AreEqual(Color a, Color b)
    {
        var (red, green, blue, alpha) = (a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
        return red * red + green * green + blue * blue + alpha * alpha < EqualityLimit;
    }
}
