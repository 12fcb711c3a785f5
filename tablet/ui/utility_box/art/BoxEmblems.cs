/*
 * Holds emblems as SVG path data with a name and a theme colour, built once when the class is
 * first used and then shared. BoxPictures scales an emblem by 1.25 from corner (18, 1) of the
 * 96-unit crate grid, so x = 24 lands on 18 + 24 * 1.25 = 48, the crate's middle, and the shapes
 * are laid out around it. The colour also goes to the crate, and the name to the sprite and the
 * scene object. Path pieces are joined without a space, so a continued piece has to start with a
 * command letter.
 */
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What floats over each kind of box.</summary>
internal static class BoxEmblems
{
    /// <summary>
    /// One round is repeated 13 units apart (6.5, 19.5, 32.5); at 9 wide each, the row spans 6.5 to
    /// 41.5 and stays centred on 24.
    /// </summary>
    public static readonly Emblem Ammo = new(nameof(Ammo), Theme.Gold,
        tint: "M6.5 19c0 -6 2 -11 4.5 -14c2.5 3 4.5 8 4.5 14ZM19.5 19c0 -6 2 -11 4.5 -14c2.5 3 4.5 8 4.5 14Z"
            + "M32.5 19c0 -6 2 -11 4.5 -14c2.5 3 4.5 8 4.5 14Z",
        body: "M6.5 22h9v15h-9ZM6.5 40h9v2.5h-9ZM19.5 22h9v15h-9ZM19.5 40h9v2.5h-9ZM32.5 22h9v15h-9ZM32.5 40h9v2.5h-9Z");

    /// <summary>
    /// The cross is centred on (24, 27), the middle of a case that reaches from y = 12 to 42.
    /// </summary>
    public static readonly Emblem Medic = new(nameof(Medic), Theme.Mint,
        tint: "M10 12h28a6 6 0 0 1 6 6v18a6 6 0 0 1 -6 6h-28a6 6 0 0 1 -6 -6v-18a6 6 0 0 1 6 -6Z",
        line: "M17 12V8.5a2 2 0 0 1 2 -2H29a2 2 0 0 1 2 2V12",
        body: "M20.5 17h7v6.5h6.5v7h-6.5v6.5h-7v-6.5h-6.5v-7h6.5Z");

    /// <summary>
    /// The arc runs clockwise the long way round (24, 24) at radius 20 and ends at (12.5, 7.6),
    /// inside the arrowhead; move one and the other has to follow.
    /// </summary>
    public static readonly Emblem Respawn = new(nameof(Respawn), Theme.Mint,
        tint: "M11 2.5L20 3.5L15 11.5Z",
        line: "M32.5 5.9A20 20 0 1 1 12.5 7.6",
        body: "M19 17.5a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM15 34.5c0 -7 4 -9.5 9 -9.5s9 2.5 9 9.5Z");

    /// <summary>
    /// Arrow and arc repeat those of Respawn, as do the two respawn signs in SignEmblems, so a
    /// change to one belongs in all four.
    /// </summary>
    public static readonly Emblem RespawnWithWeapon = new(nameof(RespawnWithWeapon), Theme.Mint,
        tint: "M11 2.5L20 3.5L15 11.5Z",
        line: "M32.5 5.9A20 20 0 1 1 12.5 7.6",
        body: "M11.6 17.7L14.3 16.3L36.1 16.3L36.1 21.8L33.3 23.8L26.5 23.8L25.2 27.9L21.1 27.9L19.7 34L13.6 34L15.7 23.8L11.6 21.8Z");

    /// <summary>
    /// The eyes are circles of radius 4 around x = 17.5 and 30.5, both 6.5 from the middle.
    /// </summary>
    public static readonly Emblem Death = new(nameof(Death), Theme.Danger,
        line: "M5 5L11 11M43 5L37 11M5 43L13 35M43 43L35 35",
        body: "M24 5C15 5 9 11 9 19.5C9 24.5 11.5 28 15 30V37H20V33H22V37H26V33H28V37H33V30C36.5 28 39 24.5 39 19.5C39 11 33 5 24 5Z"
            + "M13.5 20a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM26.5 20a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM24 24L26.5 29L21.5 29Z");

    /// <summary>
    /// S mirrors the control point before it, (13, 29) to (35, 29), which makes the hill's right
    /// side match its left.
    /// </summary>
    public static readonly Emblem KingOfHill = new(nameof(KingOfHill), Theme.Gold,
        tint: "M2 43C10 41 13 29 24 29S38 41 46 43Z",
        body: "M24 4L30 14L38 8L35 25L24 25L13 25L10 8L18 14Z");

    /// <summary>
    /// The pole is a rounded bar without a straight top: h0 plus two corners of 1.5 gives its width
    /// of 3.
    /// </summary>
    public static readonly Emblem Flag = new(nameof(Flag), Theme.Accent,
        tint: "M14 8C23 2 31 14 43 7V27C31 34 23 22 14 28Z",
        body: "M9.5 5h0a1.5 1.5 0 0 1 1.5 1.5v36a1.5 1.5 0 0 1 -1.5 1.5h0a1.5 1.5 0 0 1 -1.5 -1.5v-36a1.5 1.5 0 0 1 1.5 -1.5Z");

    /// <summary>
    /// The mast ends at y = 22, two units inside the middle battlement, so no gap shows at its
    /// foot.
    /// </summary>
    public static readonly Emblem FlagBase = new(nameof(FlagBase), Theme.Accent,
        tint: "M26 3L40 8.5L26 14Z",
        line: "M24 4V22",
        body: "M8 20h6v4h6v-4h8v4h6v-4h6v10l-3 2v12h-9v-6a4 4 0 0 0 -8 0v6h-9v-12l-3 -2Z");

    /// <summary>
    /// The tint is the body's outer pin again; the second outline is set in by 2.5 (radius 14 to
    /// 11.5), so reshape all three together.
    /// </summary>
    public static readonly Emblem Domination = new(nameof(Domination), Theme.Outline,
        tint: "M24 39C15 29 10 23 10 16a14 14 0 0 1 28 0C38 23 33 29 24 39Z",
        line: "M12 35C7 36 4 37.5 4 39.5C4 43 13 45.5 24 45.5S44 43 44 39.5C44 37.5 41 36 36 35",
        body: "M24 39C15 29 10 23 10 16a14 14 0 0 1 28 0C38 23 33 29 24 39ZM24 35.3C17 27.5 12.5 22 12.5 16a11.5 11.5 0 0 1 23 0"
            + "C35.5 22 31 27.5 24 35.3ZM24 9.3L26.1 13.9L31.1 14.5L27.4 17.9L28.4 22.9L24 20.3L19.6 22.9L20.6 17.9L16.9 14.5L21.9 13.9Z");

    public static readonly Emblem Armor = new(nameof(Armor), Theme.Accent,
        tint: "M12 19h24v21h-24Z",
        body: "M14 5h4c1 4 3 6 6 6s5 -2 6 -6h4c0 8 2 12 6 14v20c-5 3 -10 4 -16 4s-11 -1 -16 -4v-20c4 -2 6 -6 6 -14Z"
            + "M16.5 21h15a1.5 1.5 0 0 1 1.5 1.5v3.5a1.5 1.5 0 0 1 -1.5 1.5h-15a1.5 1.5 0 0 1 -1.5 -1.5v-3.5a1.5 1.5 0 0 1 1.5 -1.5Z"
            + "M16.5 30.5h15a1.5 1.5 0 0 1 1.5 1.5v3.5a1.5 1.5 0 0 1 -1.5 1.5h-15a1.5 1.5 0 0 1 -1.5 -1.5v-3.5a1.5 1.5 0 0 1 1.5 -1.5Z");

    /// <summary>
    /// Both waves and the button are centred on (24, 24), with radii 11, 18 and 5.
    /// </summary>
    public static readonly Emblem ProximityMine = new(nameof(ProximityMine), Theme.Ember,
        tint: "M19 24a5 5 0 0 1 10 0Z",
        line: "M15.6 16.9A11 11 0 0 1 32.4 16.9M10.2 12.4A18 18 0 0 1 37.8 12.4",
        body: "M7 36c1 -6 6 -9 11 -9h12c5 0 10 3 11 9ZM4.5 39h39a1.5 1.5 0 0 1 1.5 1.5v1a1.5 1.5 0 0 1 -1.5 1.5h-39"
            + "a1.5 1.5 0 0 1 -1.5 -1.5v-1a1.5 1.5 0 0 1 1.5 -1.5Z");

    /// <summary>
    /// The fuse starts on the rim of the ball, about 15.5 from its centre (20, 29), and points at
    /// the spark around (40, 8).
    /// </summary>
    public static readonly Emblem Bomb = new(nameof(Bomb), Theme.Ember,
        tint: "M40 0.5L41.1 5.4L45.3 2.7L42.6 6.9L47.5 8L42.6 9.1L45.3 13.3L41.1 10.6L40 15.5L38.9 10.6L34.7 13.3L37.4 9.1L32.5 8"
            + "L37.4 6.9L34.7 2.7L38.9 5.4Z",
        line: "M30 17L34 13",
        body: "M4.5 29a15.5 15.5 0 1 0 31 0a15.5 15.5 0 1 0 -31 0ZM9 28a11 11 0 0 1 9 -10l0.7 3.4a7.5 7.5 0 0 0 -6.2 6.9Z");

    /// <summary>
    /// Each circle starts at 24 minus its radius, as in 3.5 + 20.5 = 24, which keeps the rings
    /// concentric; a new radius needs a new start.
    /// </summary>
    public static readonly Emblem Target = new(nameof(Target), Theme.Accent,
        tint: "M19.5 24a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0Z",
        line: "M3.5 24a20.5 20.5 0 1 0 41 0a20.5 20.5 0 1 0 -41 0Z",
        body: "M9.5 24a14.5 14.5 0 1 0 29 0a14.5 14.5 0 1 0 -29 0ZM14.5 24a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0Z");

    /// <summary>
    /// The ring between radii 12 and 15.5 is cut into four pieces, with gaps of 5.4 units on the
    /// axes.
    /// </summary>
    public static readonly Emblem TargetDamage = new(nameof(TargetDamage), Theme.Danger,
        tint: "M24 14.5L25.5 20.3L30.7 17.3L27.7 22.5L33.5 24L27.7 25.5L30.7 30.7L25.5 27.7L24 33.5L22.5 27.7L17.3 30.7L20.3 25.5"
            + "L14.5 24L20.3 22.5L17.3 17.3L22.5 20.3Z",
        line: "M3.5 24a20.5 20.5 0 1 0 41 0a20.5 20.5 0 1 0 -41 0Z",
        body: "M26.7 8.7A15.5 15.5 0 0 1 39.3 21.3L35.8 21.9A12 12 0 0 0 26.1 12.2Z"
            + "M39.3 26.7A15.5 15.5 0 0 1 26.7 39.3L26.1 35.8A12 12 0 0 0 35.8 26.1Z"
            + "M21.3 39.3A15.5 15.5 0 0 1 8.7 26.7L12.2 26.1A12 12 0 0 0 21.9 35.8Z"
            + "M8.7 21.3A15.5 15.5 0 0 1 21.3 8.7L21.9 12.2A12 12 0 0 0 12.2 21.9Z");

    public static readonly Emblem Cover = new(nameof(Cover), Theme.Violet,
        line: "M3.3 34.6A21 21 0 0 1 3.3 27.4M5.1 21.8A21 21 0 0 1 9.4 15.9M14.1 12.5A21 21 0 0 1 21.1 10.2"
            + "M26.9 10.2A21 21 0 0 1 33.9 12.5M38.6 15.9A21 21 0 0 1 42.9 21.8M44.7 27.4A21 21 0 0 1 44.7 34.6M3 42H45",
        body: "M19.2 21a4.8 4.8 0 1 0 9.5 0a4.8 4.8 0 1 0 -9.5 0ZM15.5 37.1c0 -6.6 3.8 -9 8.5 -9s8.5 2.4 8.5 9Z");

    /// <summary>
    /// The person is the same path as in Cover, so it keeps its place when one emblem replaces the
    /// other.
    /// </summary>
    public static readonly Emblem CoverActive = new(nameof(CoverActive), Theme.Violet,
        tint: "M3 39V29a21 21 0 0 1 42 0V39Z",
        line: "M3 43.5H45",
        body: "M19.2 21a4.8 4.8 0 1 0 9.5 0a4.8 4.8 0 1 0 -9.5 0ZM15.5 37.1c0 -6.6 3.8 -9 8.5 -9s8.5 2.4 8.5 9Z");

    /// <summary>
    /// Only the right half is drawn as body: Z closes it straight down the middle line x = 24.
    /// </summary>
    public static readonly Emblem Shield = new(nameof(Shield), Theme.Accent,
        tint: "M24 3L41 9V22C41 33 34 41 24 45C14 41 7 33 7 22V9Z",
        body: "M24 9L35.5 13V22C35.5 30 31 35.5 24 39Z");

    /// <summary>
    /// The second chevron is the first one moved down by 10.
    /// </summary>
    public static readonly Emblem KillStreak = new(nameof(KillStreak), Theme.Gold,
        tint: "M24 1.5L26.3 6.8L32.1 7.4L27.8 11.2L29 16.9L24 14L19 16.9L20.2 11.2L15.9 7.4L21.7 6.8Z",
        body: "M24 21L39 28L39 33.5L24 26.5L9 33.5L9 28ZM24 31L39 38L39 43.5L24 36.5L9 43.5L9 38Z");

    /// <summary>
    /// The sticks stand 11 units apart, and the fuse starts at (24, 10), the top of the middle one.
    /// </summary>
    public static readonly Emblem BombBase = new(nameof(BombBase), Theme.Ember,
        tint: "M11.5 10h3a2.5 2.5 0 0 1 2.5 2.5v24a2.5 2.5 0 0 1 -2.5 2.5h-3a2.5 2.5 0 0 1 -2.5 -2.5v-24a2.5 2.5 0 0 1 2.5 -2.5Z"
            + "M22.5 10h3a2.5 2.5 0 0 1 2.5 2.5v24a2.5 2.5 0 0 1 -2.5 2.5h-3a2.5 2.5 0 0 1 -2.5 -2.5v-24a2.5 2.5 0 0 1 2.5 -2.5Z"
            + "M33.5 10h3a2.5 2.5 0 0 1 2.5 2.5v24a2.5 2.5 0 0 1 -2.5 2.5h-3a2.5 2.5 0 0 1 -2.5 -2.5v-24a2.5 2.5 0 0 1 2.5 -2.5Z",
        line: "M24 10C24 3 33 8 35 3",
        body: "M9 18h30a3 3 0 0 1 3 3v7a3 3 0 0 1 -3 3h-30a3 3 0 0 1 -3 -3v-7a3 3 0 0 1 3 -3ZM12 22h6v5h-6ZM21 22h6v5h-6ZM30 22h6v5h-6Z"
            + "M4.5 42h39a1.5 1.5 0 0 1 1.5 1.5v0a1.5 1.5 0 0 1 -1.5 1.5h-39a1.5 1.5 0 0 1 -1.5 -1.5v0a1.5 1.5 0 0 1 1.5 -1.5Z");
}
