/*
 * Holds further emblems as path data in the same 48-unit layout as the box emblems, each a static
 * instance that is built once and shared by its users.
 */
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The signs of the notices and of the domination box.</summary>
internal static class SignEmblems
{
    /// <summary>
    /// Shares its arrow and colour with BoxEmblems.Respawn; the tick replaces the person.
    /// </summary>
    public static readonly Emblem EnableRespawn = new(nameof(EnableRespawn), Theme.Mint,
        tint: "M11 2.5L20 3.5L15 11.5Z",
        line: "M32.5 5.9A20 20 0 1 1 12.5 7.6",
        body: "M12.5 25l3.5 -3.5l5.5 5.5l11 -11l3.5 3.5l-14.5 14.5Z");

    public static readonly Emblem DisableRespawn = new(nameof(DisableRespawn), Theme.Danger,
        tint: "M11 2.5L20 3.5L15 11.5Z",
        line: "M32.5 5.9A20 20 0 1 1 12.5 7.6",
        body: "M31.4 13L35 16.6L27.5 24L35 31.4L31.4 35L24 27.5L16.6 35L13 31.4L20.5 24L13 16.6L16.6 13L24 20.5Z");

    /// <summary>
    /// The shackle's ends at y = 21 meet the top edge of the lock.
    /// </summary>
    public static readonly Emblem Locked = new(nameof(Locked), Theme.Gold,
        line: "M15 21V14a9 9 0 0 1 18 0V21",
        body: "M13 21h22a5 5 0 0 1 5 5v13a5 5 0 0 1 -5 5h-22a5 5 0 0 1 -5 -5v-13a5 5 0 0 1 5 -5ZM22 33a3.6 3.6 0 1 1 4 0v5h-4Z");

    public static readonly Emblem OneCarrier = new(nameof(OneCarrier), Theme.Accent,
        tint: "M35 6L46 11L35 16Z",
        line: "M33 6V42",
        body: "M10.5 20a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0 -13 0ZM5.3 42.1c0 -9.1 5.2 -12.3 11.7 -12.3s11.7 3.2 11.7 12.3Z");

    /// <summary>
    /// The second person is the first moved right by 26, leaving 4 units on either side of the pole
    /// at x = 24.
    /// </summary>
    public static readonly Emblem ManyCarriers = new(nameof(ManyCarriers), Theme.Accent,
        tint: "M26 3L37 8L26 13Z",
        line: "M24 3V42",
        body: "M6 25a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM2 42c0 -7 4 -9.5 9 -9.5s9 2.5 9 9.5ZM32 25a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z"
            + "M28 42c0 -7 4 -9.5 9 -9.5s9 2.5 9 9.5Z");

    /// <summary>
    /// The arc is centred on the fingertip at (21, 13).
    /// </summary>
    public static readonly Emblem Hold = new(nameof(Hold), Theme.Accent,
        line: "M12.4 17A9.5 9.5 0 1 1 29.6 17",
        body: "M17.5 13a3.5 3.5 0 0 1 7 0v11l11 2.5c3 0.7 4.5 3 4 6l-2 12.5h-18l-10.5 -13c-2 -3 2 -6 4.5 -3.5l4 4Z");
}
