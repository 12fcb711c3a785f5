/*
 * Picks a weapon emblem by the name of its category. The field names serve as the keys through
 * nameof, so renaming a field also changes which category text selects it. The match is exact and
 * case-sensitive: "Sniper" finds its drawing, but "sniper", like null or an unknown name, ends at
 * the rifle.
 */
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What floats over a weapon box.</summary>
internal static class WeaponEmblems
{
    /// <summary>
    /// The tint reaches 2 units past each end of the slot in the slide, which runs from x = 14 to
    /// 35.
    /// </summary>
    public static readonly Emblem Pistol = new(nameof(Pistol), Theme.Accent,
        tint: "M12 14h25v5h-25Z",
        line: "M44.5 14V19",
        body: "M5 14L9 12L41 12L41 20L37 23L27 23L25 29L19 29L17 38L8 38L11 23L5 20Z"
            + "M15.2 15.5h18.6a1.2 1.2 0 0 1 1.2 1.2v0.1a1.2 1.2 0 0 1 -1.2 1.2h-18.6a1.2 1.2 0 0 1 -1.2 -1.2v-0.1"
            + "a1.2 1.2 0 0 1 1.2 -1.2ZM20.5 23.5L24 23.5L23 26.5L19.8 26.5Z");

    /// <summary>
    /// In the slot v0 leaves no straight side: two corners of 1.2 make up its height of 2.4.
    /// </summary>
    public static readonly Emblem Rifle = new(nameof(Rifle), Theme.Accent,
        tint: "M18 12h11a1 1 0 0 1 1 1v1.5a1 1 0 0 1 -1 1h-11a1 1 0 0 1 -1 -1v-1.5a1 1 0 0 1 1 -1ZM15 19.5h20v4h-20Z",
        body: "M1 20L9 20L12 18L36 18L38 20L47 20L47 23L38 23L36 26L29 26L31 35L26 36L23.5 26L20 26L17.5 33L13 33L14.5 25L9 25L3 30"
            + "L1 30ZM18.2 20.7h13.6a1.2 1.2 0 0 1 1.2 1.2v0a1.2 1.2 0 0 1 -1.2 1.2h-13.6a1.2 1.2 0 0 1 -1.2 -1.2v0"
            + "a1.2 1.2 0 0 1 1.2 -1.2Z");

    public static readonly Emblem Shotgun = new(nameof(Shotgun), Theme.Accent,
        tint: "M29 25.5h9a2 2 0 0 1 2 2v0.5a2 2 0 0 1 -2 2h-9a2 2 0 0 1 -2 -2v-0.5a2 2 0 0 1 2 -2Z",
        body: "M1 24L12 21L15 18L47 18L47 23L24 23L23 26L16 26L13 29L10 28L3 33L1 33Z");

    public static readonly Emblem Sniper = new(nameof(Sniper), Theme.Accent,
        tint: "M13 13L17 14L26 14L31 12L31 18L26 17L17 17L13 18Z",
        line: "M35 27L32 35M35 27L38 35",
        body: "M1 22L10 22L12 21L32 21L33 22L44 22L44 21L47 21L47 25L44 25L44 24L33 24L31 26.5L19 26.5L16.5 33L12.5 33L13.5 26.5L9 26.5"
            + "L5 31L1 31Z");

    /// <summary>
    /// The drum's top at y = 29 reaches one unit into the body, which ends at 30, so the two stay
    /// joined.
    /// </summary>
    public static readonly Emblem Heavy = new(nameof(Heavy), Theme.Accent,
        tint: "M14 35a6 6 0 1 0 12 0a6 6 0 1 0 -12 0Z",
        line: "M30 18.5H46M30 23H46M30 27.5H46M11 15V10H22V15",
        body: "M2 19L6 15.5L29 15.5L29 30L11 30L9 37L4 37L5 28L2 26ZM39 15.5h1.5a1 1 0 0 1 1 1v13a1 1 0 0 1 -1 1h-1.5a1 1 0 0 1 -1 -1"
            + "v-13a1 1 0 0 1 1 -1Z");

    /// <summary>
    /// The pips are centred on 15, 24 and 33, so the five form an even cross around the middle.
    /// </summary>
    public static readonly Emblem Random = new(nameof(Random), Theme.Violet,
        tint: "M9 9h30v30h-30Z",
        body: "M14 6h20a8 8 0 0 1 8 8v20a8 8 0 0 1 -8 8h-20a8 8 0 0 1 -8 -8v-20a8 8 0 0 1 8 -8Z"
            + "M11.4 15a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0ZM29.4 15a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z"
            + "M20.4 24a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0ZM11.4 33a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z"
            + "M29.4 33a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z");

    /// <summary>Without a category the weapon is left to chance; one that has no drawing is shown as a rifle.</summary>
    public static Emblem Of(string categoryName) => categoryName switch
    {
        "" => Random,
        nameof(Pistol) => Pistol,
        nameof(Shotgun) => Shotgun,
        nameof(Sniper) => Sniper,
        nameof(Heavy) => Heavy,
        _ => Rifle,
    };
}
