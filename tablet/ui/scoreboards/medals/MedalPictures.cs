/*
 * Holds one ready sprite for each medal with a drawing, and finds it by name. Four frames give the
 * outer shapes, and each emblem put into one by MedalFrame.Around becomes a sprite. Named searches
 * these sprites and falls back to the one for taking part. Static fields are set in the order they
 * are written, so the frames must stay above the sprites that use them. Callers asking for the
 * same name get the same sprite, and with it the pictures it has already drawn.
 */
using System;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The drawings of the medals, under the names that the medals' configuration uses.</summary>
public static class MedalPictures
{
    /// <summary>
    /// Two circles around 48, 44 with radii of 38 and 32, which leave a ring 6 units wide. The
    /// other frames share this centre, so that one emblem position suits them all.
    /// </summary>
    private static readonly MedalFrame Disc = new(
        rim: "M10 44a38 38 0 1 0 76 0a38 38 0 1 0 -76 0Z",
        face: "M16 44a32 32 0 1 0 64 0a32 32 0 1 0 -64 0Z");

    /// <summary>
    /// The corners lie about 42 units from the centre on the rim and 35 on the face.
    /// </summary>
    private static readonly MedalFrame Hexagon = new(
        rim: "M48 2L84.4 23L84.4 65L48 86L11.6 65L11.6 23Z",
        face: "M48 9L78.3 26.5L78.3 61.5L48 79L17.7 61.5L17.7 26.5Z");

    /// <summary>
    /// The face's straight sides lie 6 units inside the rim's, at 18 and 78 against 12 and 84.
    /// </summary>
    private static readonly MedalFrame Shield = new(
        rim: "M48 4L84 14V44C84 64 69 78 48 86C27 78 12 64 12 44V14Z",
        face: "M48 10.5L78 18.8V44C78 60.5 66 72.5 48 79.5C30 72.5 18 60.5 18 44V18.8Z");

    /// <summary>
    /// The rim goes back and forth between tips about 43 units from the centre and notches at about
    /// 36.5, and the round face of radius 31 stays inside the notches.
    /// </summary>
    private static readonly MedalFrame Burst = new(
        rim: "M48 1L55.1 8.2L64.5 4.3L68.3 13.7L78.4 13.6L78.3 23.7L87.7 27.5L83.8 36.9L91 44L83.8 51.1L87.7 60.5L78.3 64.3"
            + "L78.4 74.4L68.3 74.3L64.5 83.7L55.1 79.8L48 87L40.9 79.8L31.5 83.7L27.7 74.3L17.6 74.4L17.7 64.3L8.3 60.5"
            + "L12.2 51.1L5 44L12.2 36.9L8.3 27.5L17.7 23.7L17.6 13.6L27.7 13.7L31.5 4.3L40.9 8.2Z",
        face: "M17 44a31 31 0 1 0 62 0a31 31 0 1 0 -62 0Z");

    /// <summary>
    /// Stands apart from the list because Named returns it for whatever the list does not hold.
    /// </summary>
    private static readonly Sprite TookPart = Disc.Around(new Emblem("MedalTookPart", Theme.Silver,
        line: "M4 24a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z",
        body: "M12.5 25l3.5 -3.5l5.5 5.5l11 -11l3.5 3.5l-14.5 14.5Z"));

    /// <summary>
    /// Named compares names exactly, with case, so a changed name here sends that medal to the
    /// fallback without an error. The emblems are drawn around 24, 24, the point that MedalFrame
    /// moves to the middle of the face. Nothing is painted yet: a sprite draws its picture when it
    /// is first shown.
    /// </summary>
    private static readonly Sprite[] All =
    [
        Burst.Around(new Emblem("MedalMostValuable", Theme.Gold,
            tint: "M24 1.5L31.1 15.8L46.8 18.1L35.4 29.2L38.1 44.9L24 37.5L9.9 44.9L12.6 29.2L1.2 18.1L16.9 15.8Z",
            body: "M24 16.5L27.8 23L33 19.5L31 31L24 31L17 31L15 19.5L20.2 23Z")),
        Hexagon.Around(new Emblem("MedalTopGun", Theme.Ember,
            tint: "M12 5.5L13.2 8.3L16.3 8.6L14 10.7L14.6 13.6L12 12.1L9.4 13.6L10 10.7L7.7 8.6L10.8 8.3ZM24 2L25.5 5.4L29.2 5.8"
                + "L26.5 8.3L27.2 11.9L24 10.1L20.8 11.9L21.5 8.3L18.8 5.8L22.5 5.4ZM36 5.5L37.2 8.3L40.3 8.6L38 10.7L38.6 13.6"
                + "L36 12.1L33.4 13.6L34 10.7L31.7 8.6L34.8 8.3Z",
            body: "M6.9 21.5L10.8 19.6L41.1 19.6L41.1 27.2L37.4 30.1L27.9 30.1L25.9 35.8L20.2 35.8L18.4 44.3L9.8 44.3L12.7 30.1"
                + "L6.9 27.2Z")),
        Disc.Around(new Emblem("MedalSharpshooter", Theme.Accent,
            tint: "M20 24a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z",
            line: "M24 2V14M24 34V46M2 24H14M34 24H46",
            body: "M28.2 7A17.5 17.5 0 0 1 41 19.8L37.1 20.7A13.5 13.5 0 0 0 27.3 10.9ZM41 28.2A17.5 17.5 0 0 1 28.2 41L27.3 37.1"
                + "A13.5 13.5 0 0 0 37.1 27.3ZM19.8 41A17.5 17.5 0 0 1 7 28.2L10.9 27.3A13.5 13.5 0 0 0 20.7 37.1ZM7 19.8"
                + "A17.5 17.5 0 0 1 19.8 7L20.7 10.9A13.5 13.5 0 0 0 10.9 20.7Z")),
        Shield.Around(new Emblem("MedalUnstoppable", Theme.Ember,
            tint: "M25 2C27 12 39 17 39 30a15 15 0 0 1 -30 0C9 24 12 20 15 17C15.5 20 17 22 19 22.5C18 14 20 7 25 2Z",
            body: "M24 25C26 30 31 32 31 37a7 7 0 0 1 -14 0C17 32 22 30 24 25Z")),
        Hexagon.Around(new Emblem("MedalFirstBlood", Theme.Danger,
            tint: "M24 2C30 12 39 20 39 30a15 15 0 0 1 -30 0C9 20 18 12 24 2Z",
            body: "M18 24L23.5 20L27 20L27 38L22.5 38L22.5 25.5L18 28Z")),
        Disc.Around(new Emblem("MedalTripleKill", Theme.Violet,
            tint: "M12.4 10.6L2 26.6L8.4 26.6L6.8 39.4L18 21.8L11.6 21.8ZM40.4 10.6L30 26.6L36.4 26.6L34.8 39.4L46 21.8L39.6 21.8"
                + "Z",
            body: "M27.3 4.2L13 26.2L21.8 26.2L19.6 43.8L35 19.6L26.2 19.6Z")),
        Shield.Around(new Emblem("MedalSurvivor", Theme.Mint,
            tint: "M24 42C11 33 4 26 4 17.5C4 11.5 8.5 7 14 7C18.5 7 22 9.5 24 13.5C26 9.5 29.5 7 34 7C39.5 7 44 11.5 44 17.5"
                + "C44 26 37 33 24 42Z",
            body: "M9 22h8l3 -7l6 12l2.5 -5h10.5v3h-8.5l-4.5 9l-6 -12l-1 3h-10Z")),
        Disc.Around(new Emblem("MedalBulletMagnet", Theme.Danger,
            tint: "M7 22h10v6a7 7 0 0 0 14 0v-6h10v6a17 17 0 0 1 -34 0Z",
            line: "M24 3V10M12 3V6M36 3V6",
            body: "M7 12h10v7h-10ZM31 12h10v7h-10Z")),
    ];

    /// <summary>A medal without a drawing of its own looks like that for taking part.</summary>
    public static Sprite Named(string name) => Array.Find(All, sprite => sprite.Name == name) ?? TookPart;
}
