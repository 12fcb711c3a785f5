/*
 * Maps a streak type to its emblem through an array indexed by the enum's number. The emblems are
 * static fields, and the array that collects them comes after them, because static initialisers
 * run from top to bottom: placed above them, it would be filled with nulls. Adding a streak type
 * takes a new field and an entry in the array at the position of the enum value.
 */
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What floats over a box that gives a streak reward.</summary>
internal static class StreakEmblems
{
    /// <summary>
    /// The signal arcs mirror each other across x = 24 (34.8 and 13.2 add up to 48) and share the
    /// centre (24, 14).
    /// </summary>
    public static readonly Emblem UAV = new(nameof(UAV), Theme.Accent,
        line: "M31.1 5.6A11 11 0 0 1 34.8 12.1M13.2 12.1A11 11 0 0 1 16.9 5.6M36.6 2.6A17 17 0 0 1 40.7 11M7.3 11A17 17 0 0 1 11.4 2.6",
        body: "M24 9L26.5 12L26.5 20L45 22L45 25.5L26.5 27L25.5 37L32 40L32 43L24 41.5L16 43L16 40L22.5 37L21.5 27L3 25.5L3 22L21.5 20"
            + "L21.5 12Z");

    /// <summary>
    /// The aircraft is that of UAV at about 0.74 of its size, so that its wings, 31 wide instead of
    /// 42, fit inside the ring of radius 21.
    /// </summary>
    public static readonly Emblem CounterUAV = new(nameof(CounterUAV), Theme.Danger,
        line: "M3 24a21 21 0 1 0 42 0a21 21 0 1 0 -42 0ZM9.2 9.2L38.8 38.8",
        body: "M24 10.9L25.9 13.1L25.9 19.1L39.5 20.5L39.5 23.1L25.9 24.2L25.1 31.6L29.9 33.9L29.9 36.1L24 35L18.1 36.1L18.1 33.9"
            + "L22.9 31.6L22.1 24.2L8.5 23.1L8.5 20.5L22.1 19.1L22.1 13.1Z");

    /// <summary>
    /// The pins sit at 16, 24 and 32 on each side and stop 2 units short of the chip, which spans
    /// 10 to 38.
    /// </summary>
    public static readonly Emblem SystemHack = new(nameof(SystemHack), Theme.Violet,
        line: "M16 3V8M16 40V45M3 16H8M40 16H45M24 3V8M24 40V45M3 24H8M40 24H45M32 3V8M32 40V45M3 32H8M40 32H45",
        body: "M14 10h20a4 4 0 0 1 4 4v20a4 4 0 0 1 -4 4h-20a4 4 0 0 1 -4 -4v-20a4 4 0 0 1 4 -4Z"
            + "M25.7 13.6L18.2 25.2L22.8 25.2L21.7 34.4L29.8 21.7L25.2 21.7Z");

    public static readonly Emblem PowerWeapon = new(nameof(PowerWeapon), Theme.Gold,
        tint: "M26.6 1.1L19.5 12.1L23.9 12.1L22.8 20.9L30.5 8.8L26.1 8.8Z",
        body: "M1 27L9 27L12 25L36 25L38 27L47 27L47 30L38 30L36 33L29 33L31 42L26 43L23.5 33L20 33L17.5 40L13 40L14.5 32L9 32L3 37"
            + "L1 37Z");

    /// <summary>
    /// The vest outline is the same as in BoxEmblems.Armor, with a cross in place of the plates.
    /// </summary>
    public static readonly Emblem BodyArmor = new(nameof(BodyArmor), Theme.Mint,
        tint: "M13 17h22v22h-22Z",
        body: "M14 5h4c1 4 3 6 6 6s5 -2 6 -6h4c0 8 2 12 6 14v20c-5 3 -10 4 -16 4s-11 -1 -16 -4v-20c4 -2 6 -6 6 -14Z"
            + "M21 19.5h6v5.5h5.5v6h-5.5v5.5h-6v-5.5h-5.5v-6h5.5Z");

    public static readonly Emblem SecondLife = new(nameof(SecondLife), Theme.Danger,
        tint: "M24 42C11 33 4 26 4 17.5C4 11.5 8.5 7 14 7C18.5 7 22 9.5 24 13.5C26 9.5 29.5 7 34 7C39.5 7 44 11.5 44 17.5"
            + "C44 26 37 33 24 42Z",
        body: "M21.2 14.5h5.6v5.7h5.7v5.6h-5.7v5.7h-5.6v-5.7h-5.7v-5.6h5.7Z");

    /// <summary>
    /// The cross is centred on (24, 38), the middle of a package that reaches from y = 31 to 45.
    /// </summary>
    public static readonly Emblem CarePackage = new(nameof(CarePackage), Theme.Mint,
        tint: "M5 18C6 9 14 3 24 3S42 9 43 18c-4 -3 -9 -3 -12.5 0c-4 -3 -9 -3 -13 0c-3.5 -3 -8.5 -3 -12.5 0Z",
        line: "M8 21L17 30M40 21L31 30M24 21V29",
        body: "M17 31h14a2 2 0 0 1 2 2v10a2 2 0 0 1 -2 2h-14a2 2 0 0 1 -2 -2v-10a2 2 0 0 1 2 -2Z"
            + "M22.2 33.5h3.6v2.7h2.7v3.6h-2.7v2.7h-3.6v-2.7h-2.7v-3.6h2.7Z");

    public static readonly Emblem WeaponsCrate = new(nameof(WeaponsCrate), Theme.Gold,
        tint: "M5 8h38a2 2 0 0 1 2 2v2a2 2 0 0 1 -2 2h-38a2 2 0 0 1 -2 -2v-2a2 2 0 0 1 2 -2ZM8 19h32v21h-32Z",
        body: "M7 17h34a2 2 0 0 1 2 2v21a2 2 0 0 1 -2 2h-34a2 2 0 0 1 -2 -2v-21a2 2 0 0 1 2 -2Z"
            + "M12.7 22.8L15.2 21.6L35 21.6L35 26.5L32.6 28.4L26.4 28.4L25.1 32.1L21.4 32.1L20.2 37.7L14.6 37.7L16.4 28.4L12.7 26.5Z");

    /// <summary>
    /// The second chevron repeats the first 9.5 units lower.
    /// </summary>
    public static readonly Emblem SupportPackage = new(nameof(SupportPackage), Theme.Accent,
        tint: "M10 12h28a6 6 0 0 1 6 6v19a6 6 0 0 1 -6 6h-28a6 6 0 0 1 -6 -6v-19a6 6 0 0 1 6 -6Z",
        line: "M17 12V8.5a2 2 0 0 1 2 -2H29a2 2 0 0 1 2 2V12",
        body: "M24 17L34 23L34 27.5L24 21.5L14 27.5L14 23ZM24 26.5L34 32.5L34 37L24 31L14 37L14 32.5Z");

    public static readonly Emblem MysteryBox = new(nameof(MysteryBox), Theme.Violet,
        tint: "M24 2L43.5 13L43.5 35L24 46L4.5 35L4.5 13Z",
        body: "M16 19a8 8 0 1 1 12.5 6.6c-1.7 1.2 -2.3 1.8 -2.3 3.9h-4.4c0 -4 1.7 -5.7 4.1 -7.4a3.6 3.6 0 1 0 -5.5 -3.1Z"
            + "M21.4 35a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0 -5.2 0Z");

    /// <summary>
    /// Helicopter and lines are the same as in Chopper; the cross ends at x = 15.5, clear of the
    /// skid that starts at 22.
    /// </summary>
    public static readonly Emblem MEDEVAC = new(nameof(MEDEVAC), Theme.Mint,
        tint: "M6.8 31.5h4.4v4.3h4.3v4.4h-4.3v4.3h-4.4v-4.3h-4.3v-4.4h4.3Z",
        line: "M13 11H46M29.5 11V16M22 41H41q3 0 4 -2M27 36V41M37 36V41",
        body: "M2 18h3l3 5h11c2 -4 5 -6 10 -6h3c7 0 13 6 13 12c0 4 -3 6 -7 6h-11c-4 0 -7 -4 -9 -7l-14 -1Z"
            + "M33 20.5c4 0.5 7.5 3.5 8.5 7.5h-8.5Z");

    /// <summary>
    /// The spark is the one from BoxEmblems.Bomb, at the same place.
    /// </summary>
    public static readonly Emblem MortarStrike = new(nameof(MortarStrike), Theme.Ember,
        tint: "M40 0.5L41.1 5.4L45.3 2.7L42.6 6.9L47.5 8L42.6 9.1L45.3 13.3L41.1 10.6L40 15.5L38.9 10.6L34.7 13.3L37.4 9.1L32.5 8"
            + "L37.4 6.9L34.7 2.7L38.9 5.4Z",
        line: "M25 31L33 43M31 16L33 14",
        body: "M23.5 14.5L29.8 19.4L27.9 21.8L27.5 21.5L10.9 42.8L5.4 38.5L22 17.2L21.6 16.9Z"
            + "M4.5 42h13a1.5 1.5 0 0 1 1.5 1.5v0a1.5 1.5 0 0 1 -1.5 1.5h-13a1.5 1.5 0 0 1 -1.5 -1.5v0a1.5 1.5 0 0 1 1.5 -1.5Z");

    public static readonly Emblem AirStrike = new(nameof(AirStrike), Theme.Ember,
        line: "M11 37V43M37 37V43M24 43V46",
        body: "M24 2L27 10L28 17L43 29L43 33L29 30L28.5 34L34 39L34 41L24 38.5L14 41L14 39L19.5 34L19 30L5 33L5 29L20 17L21 10Z");

    public static readonly Emblem Chopper = new(nameof(Chopper), Theme.Ember,
        line: "M13 11H46M29.5 11V16M22 41H41q3 0 4 -2M27 36V41M37 36V41",
        body: "M2 18h3l3 5h11c2 -4 5 -6 10 -6h3c7 0 13 6 13 12c0 4 -3 6 -7 6h-11c-4 0 -7 -4 -9 -7l-14 -1Z"
            + "M33 20.5c4 0.5 7.5 3.5 8.5 7.5h-8.5Z");

    /// <summary>
    /// The bombs use relative commands after their first point, so moving that point moves the
    /// whole bomb. Its line has to move too: it stands 4 to the right and ends 5 above, as (5, 16)
    /// gives x = 9 and y = 11.
    /// </summary>
    public static readonly Emblem BombingRun = new(nameof(BombingRun), Theme.Ember,
        line: "M9 4V11M39 4V8M24 7V17",
        body: "M5 16l4 2.5l4 -2.5v4l-2.5 3c2 2 3 4 3 7c0 4 -2 7 -4.5 9c-2.5 -2 -4.5 -5 -4.5 -9c0 -3 1 -5 3 -7l-2.5 -3Z"
            + "M20 22l4 2.5l4 -2.5v4l-2.5 3c2 2 3 4 3 7c0 4 -2 7 -4.5 9c-2.5 -2 -4.5 -5 -4.5 -9c0 -3 1 -5 3 -7l-2.5 -3Z"
            + "M35 13l4 2.5l4 -2.5v4l-2.5 3c2 2 3 4 3 7c0 4 -2 7 -4.5 9c-2.5 -2 -4.5 -5 -4.5 -9c0 -3 1 -5 3 -7l-2.5 -3Z");

    /// <summary>
    /// The blades fill 60 degrees each between radii 7 and 18 around (24, 24), with equal gaps
    /// between them.
    /// </summary>
    public static readonly Emblem Nuke = new(nameof(Nuke), Theme.Gold,
        tint: "M33 8.4A18 18 0 0 1 42 24L31 24A7 7 0 0 0 27.5 17.9ZM33 39.6A18 18 0 0 1 15 39.6L20.5 30.1A7 7 0 0 0 27.5 30.1Z"
            + "M6 24A18 18 0 0 1 15 8.4L20.5 17.9A7 7 0 0 0 17 24Z",
        line: "M2 24a22 22 0 1 0 44 0a22 22 0 1 0 -44 0Z",
        body: "M20.4 24a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z");

    /// <summary>In the order of <see cref="UtilityBoxStreakType"/>.</summary>
    private static readonly Emblem[] All =
    [
        UAV, CounterUAV, SystemHack, PowerWeapon, BodyArmor, SecondLife, CarePackage, WeaponsCrate, SupportPackage, MysteryBox,
        MEDEVAC, MortarStrike, AirStrike, Chopper, BombingRun, Nuke,
    ];

    /// <summary>
    /// The enum's number is the index: 0 gives UAV, 5 SecondLife and 15 Nuke. A number outside 0 to
    /// 15 throws an IndexOutOfRangeException, while entries in the wrong order show a wrong emblem
    /// without any error.
    /// </summary>
    public static Emblem Of(UtilityBoxStreakType type) => All[(int)type];
}
