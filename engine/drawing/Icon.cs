/*
 * Builds the icons from SVG path data when the type is initialised. Each field goes through `Line`
 * or `Solid` to `Make`, which parses the path, wraps it in a `Sprite` and enters it in `Made` and
 * in `Pictures`. Nothing is drawn at that point: when a sprite is shown, `Stencils` stamps small
 * unrotated signs from a bitmap, and what it declines is drawn from the path. The paints come from
 * `Brush` and are shared, so one has to be used before the same one is asked for again.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>The drawn signs. They take the colour of the image that shows them.</summary>
public static class Icon
{
    /// <summary>
    /// Path data is written for a box of 24 by 24 with y down, and `Draw` scales it by size / 24:
    /// at size 48 the point 12 lands on 24.
    /// </summary>
    private const float Grid = 24;
    /// <summary>
    /// A box, a line at y 10 and two pegs, shared by day, week and month. What is appended has to
    /// begin with M, or it would go on from the end of the last peg.
    /// </summary>
    private const string CalendarSheet = "M3 5H21V21H3ZM3 10H21M8 2.5V6.5M16 2.5V6.5";
    /// <summary>
    /// Static fields are initialised in the order of the text, so this has to stay above the signs:
    /// below them it would still be null when the first `Make` adds to it.
    /// </summary>
    private static readonly List<Sprite> Made = [];

    public static IReadOnlyList<Sprite> All => Made;

    public static readonly Sprite Back = Line("back", "M20 12H4.5M11 5L4 12L11 19");
    public static readonly Sprite Close = Line("close", "M5.5 5.5L18.5 18.5M18.5 5.5L5.5 18.5");
    public static readonly Sprite Check = Line("check", "M4 12.5L9.5 18L20 6.5");
    public static readonly Sprite Plus = Line("plus", "M12 4.5V19.5M4.5 12H19.5");
    public static readonly Sprite Minus = Line("minus", "M4.5 12H19.5");
    public static readonly Sprite Equal = Line("equal", "M5 9H19M5 15H19");
    public static readonly Sprite ChevronDown = Line("chevron-down", "M5.5 9L12 15.5L18.5 9");
    public static readonly Sprite ChevronLeft = Line("chevron-left", "M15 5.5L8.5 12L15 18.5");
    public static readonly Sprite ChevronRight = Line("chevron-right", "M9 5.5L15.5 12L9 18.5");
    /// <summary>
    /// A full circle is written as two half arcs, here from x 17 to 4 and back around the centre
    /// 10.5, because an SVG arc that ends where it starts draws nothing.
    /// </summary>
    public static readonly Sprite Search = Line("search", "M17 10.5A6.5 6.5 0 1 1 4 10.5A6.5 6.5 0 1 1 17 10.5M15.3 15.3L20.5 20.5");
    public static readonly Sprite Sort = Line("sort", "M3.5 6H13M3.5 12H10M3.5 18H7M17.5 5V19M13.5 15L17.5 19L21.5 15");
    public static readonly Sprite Filter = Line("filter", "M3 5H21M6.5 12H17.5M10 19H14");
    /// <summary>
    /// The tracks stop at the rims of the knobs: the upper one ends at 12.5 and goes on at 18.5,
    /// which leaves the circle of radius 3 around 15.5 empty.
    /// </summary>
    public static readonly Sprite Settings = Line("settings",
        "M3.5 7H12.5M18.5 7H20.5M3.5 17H5.5M11.5 17H20.5M18.5 7A3 3 0 1 1 12.5 7A3 3 0 1 1 18.5 7M11.5 17A3 3 0 1 1 5.5 17A3 3 0 1 1 "
        + "11.5 17");
    /// <summary>
    /// S mirrors the control point before it: 7.2 on the left of the centre 12 becomes 16.8 on the
    /// right, so both shoulders are alike.
    /// </summary>
    public static readonly Sprite Player = Line("player",
        "M16 8A4 4 0 1 1 8 8A4 4 0 1 1 16 8M4 20.5C4 16.8 7.2 14.8 12 14.8S20 16.8 20 20.5");
    public static readonly Sprite PlayerAdd = Line("player-add",
        "M13.5 8A4 4 0 1 1 5.5 8A4 4 0 1 1 13.5 8M2 20.5C2 16.8 4.8 14.8 9.5 14.8C11 14.8 12.4 15 13.5 15.5M18.5 14V21M15 17.5H22");
    /// <summary>
    /// Where data is split between two numbers, the space before the quote counts: without it 15.8
    /// and 11.5 would run together as 15.811.5 and be read as other numbers.
    /// </summary>
    public static readonly Sprite Players = Line("players",
        "M12.5 8A3.8 3.8 0 1 1 4.9 8A3.8 3.8 0 1 1 12.5 8M2 20C2 16.5 4.7 14.7 8.7 14.7S15.4 16.5 15.4 20M15.8 4.5A3.8 3.8 0 0 1 15.8 "
        + "11.5M18.6 15.3C20.8 16 22 17.6 22 20");
    public static readonly Sprite Team = Line("team",
        "M8 3.5L2.5 6.5L4.5 11.5L7 10.6V20.5H17V10.6L19.5 11.5L21.5 6.5L16 3.5C15.4 5.3 14 6.3 12 6.3S8.6 5.3 8 3.5Z");
    public static readonly Sprite Gun = Line("gun", "M2.5 7H21.5V11H13.5V13A2 2 0 0 1 11.5 15H9.2L8.4 19.5H4.4L5.8 11H2.5ZM18 7V4.5");
    public static readonly Sprite GunFlash = Line("gun-flash",
        "M2 9.5H14.5V13H9.8L8.8 18.5H5L5.9 13H2ZM18 7.5L20.5 5.5M18.5 11.2H22M18 15L20.5 17");
    public static readonly Sprite Rifle = Line("rifle", "M2 9H18V13H14.5L15.5 18H12.5L11.5 13H7L4 16H2ZM18 10.5H22.5M10 9V6H14V9");
    public static readonly Sprite Sword = Line("sword", "M20.5 3.5L20 8L11 17L7 13L16 4ZM5 11L13 19M8.5 15.5L3.5 20.5");
    public static readonly Sprite Ability = Line("ability", "M13.5 2.5L5 13.5H11.5L10.5 21.5L19 10.5H12.5Z");
    public static readonly Sprite Ranked = Line("ranked", "M5 11L12 5L19 11M5 19L12 13L19 19");
    /// <summary>
    /// V20.21 after 20.2 is a line of almost no length. The round caps of the line paint turn it
    /// into a dot as wide as the line; other signs make their dots the same way.
    /// </summary>
    public static readonly Sprite WifiOn = Line("wifi-on",
        "M2.5 9.5A13.6 13.6 0 0 1 21.5 9.5M6 13.3A8.6 8.6 0 0 1 18 13.3M9.4 16.9A3.8 3.8 0 0 1 14.6 16.9M12 20.2V20.21");
    /// <summary>
    /// The arcs of wifi-on with gaps where the slash passes. A change to the arcs there has to be
    /// repeated here.
    /// </summary>
    public static readonly Sprite WifiOff = Line("wifi-off",
        "M2.5 9.5A13.6 13.6 0 0 1 6.2 7M10.6 5.6A13.6 13.6 0 0 1 21.5 9.5M6 13.3A8.6 8.6 0 0 1 10 11M15.6 11.6A8.6 8.6 0 0 1 18 13.3"
        + "M9.4 16.9A3.8 3.8 0 0 1 12.2 15.8M12 20.2V20.21M3.5 3.5L20 20");
    public static readonly Sprite Coins = Line("coins",
        "M14.5 6.5A6 3 0 1 1 2.5 6.5A6 3 0 1 1 14.5 6.5M2.5 6.5V15.5C2.5 16.7 4 17.8 6 18.2M2.5 11C2.5 12.2 4 13.3 6 13.7M14.5 6.5V8.5"
        + "M21.5 14A6 3 0 1 1 9.5 14A6 3 0 1 1 21.5 14M9.5 14V18.5C9.5 20.2 12.2 21.5 15.5 21.5S21.5 20.2 21.5 18.5V14");
    public static readonly Sprite Package = Line("package",
        "M12 2.5L20.5 7V17L12 21.5L3.5 17V7ZM3.5 7L12 11.5L20.5 7M12 11.5V21.5M7.8 4.8L16.2 9.2");
    public static readonly Sprite Medal = Line("medal", "M17 16A5 5 0 1 1 7 16A5 5 0 1 1 17 16M8.6 11.6L5 3H10L12 7.5L14 3H19L15.4 11.6");
    public static readonly Sprite Star =
        Solid("star", "M12 1.8L15 8.6L22.5 9.4L16.9 14.4L18.5 21.7L12 18L5.5 21.7L7.1 14.4L1.5 9.4L9 8.6Z");
    public static readonly Sprite Trophy = Line("trophy",
        "M7 3.5H17V10A5 5 0 0 1 7 10ZM7 5.5H3.5V7A4 4 0 0 0 7.2 11M17 5.5H20.5V7A4 4 0 0 1 16.8 11M12 15V20.5M7.5 20.5H16.5");
    public static readonly Sprite Crown = Line("crown", "M3 6.5L7.5 10.5L12 4L16.5 10.5L21 6.5L19 16.5H5ZM5 20.5H19");
    public static readonly Sprite Clock = Line("clock", "M21 12A9 9 0 1 1 3 12A9 9 0 1 1 21 12M12 7V12L15.5 14.2");
    public static readonly Sprite Day = Line("day", CalendarSheet + "M10.5 14.2L12.4 13V18");
    public static readonly Sprite Week = Line("week", CalendarSheet + "M7 15.5H17M9 13.5L7 15.5L9 17.5M15 13.5L17 15.5L15 17.5");
    public static readonly Sprite Month = Line("month",
        CalendarSheet + "M7.5 13.7V13.71M12 13.7V13.71M16.5 13.7V13.71M7.5 17.3V17.31M12 17.3V17.31M16.5 17.3V17.31");
    /// <summary>
    /// The fill paint has no round joins as the line paint has, so solid signs with round corners
    /// carry the curves in their data.
    /// </summary>
    public static readonly Sprite Play = Solid("play",
        "M4.5 4.5C4.5 3.3 5.8 2.6 6.8 3.2L19.8 10.9C20.7 11.4 20.7 12.6 19.8 13.1L6.8 20.8C5.8 21.4 4.5 20.7 4.5 19.5Z");
    public static readonly Sprite Pause = Solid("pause",
        "M6.5 3.5H9A1 1 0 0 1 10 4.5V19.5A1 1 0 0 1 9 20.5H6.5A1 1 0 0 1 5.5 19.5V4.5A1 1 0 0 1 6.5 3.5ZM15 3.5H17.5A1 1 0 0 1 18.5 "
        + "4.5V19.5A1 1 0 0 1 17.5 20.5H15A1 1 0 0 1 14 19.5V4.5A1 1 0 0 1 15 3.5Z");
    public static readonly Sprite Stop = Solid("stop",
        "M6.5 4.5H17.5A2 2 0 0 1 19.5 6.5V17.5A2 2 0 0 1 17.5 19.5H6.5A2 2 0 0 1 4.5 17.5V6.5A2 2 0 0 1 6.5 4.5Z");
    /// <summary>
    /// The flags 1 0 choose the long way round, against the clock: from the left edge through the
    /// bottom and the right to the upper left, where the arrow head sits.
    /// </summary>
    public static readonly Sprite Restart = Line("restart", "M4.5 12A7.5 7.5 0 1 0 7.2 6.2M7.5 2.5L6.8 6.9L11.2 7.6");
    public static readonly Sprite Undo = Line("undo", "M9 4L4 9L9 14M4 9H14.5A5.5 5.5 0 0 1 14.5 20H10");
    public static readonly Sprite Edit = Line("edit", "M4 20L5 15.5L16.5 4L20 7.5L8.5 19ZM13.8 6.7L17.3 10.2");
    public static readonly Sprite Trash = Line("trash", "M4 6.5H20M9 6.5V3.5H15V6.5M6 6.5L7 20.5H17L18 6.5M10 10.5V16.5M14 10.5V16.5");
    public static readonly Sprite Move = Line("move", "M12 3V21M3 12H21M9 6L12 3L15 6M9 18L12 21L15 18M6 9L3 12L6 15M18 9L21 12L18 15");
    public static readonly Sprite Deck = Line("deck", "M4 10H20V20.5H4ZM6.5 6.5H17.5M9 3H15");
    public static readonly Sprite Folder = Line("folder", "M3 19.5V5H9.5L12 8H21V19.5Z");
    public static readonly Sprite Camera = Line("camera",
        "M3 8H7L9 5H15L17 8H21V19.5H3ZM15.5 13.3A3.5 3.5 0 1 1 8.5 13.3A3.5 3.5 0 1 1 15.5 13.3");
    public static readonly Sprite CameraSwitch = Line("camera-switch",
        "M3 7.5H7L9 4.5H15L17 7.5H21V20H3ZM8.3 13A3.8 3.8 0 0 1 15 11.3M15.7 14.5A3.8 3.8 0 0 1 9 16.2M15.4 8.9V11.6H12.7M8.6 "
        + "18.6V15.9H11.3");
    public static readonly Sprite QrCode = Line("qr-code",
        "M3.5 3.5H10V10H3.5ZM14 3.5H20.5V10H14ZM3.5 14H10V20.5H3.5ZM14 14H17V17M20.5 14V17.5M14 20.5H15M18.5 20.5H20.5");
    public static readonly Sprite Signature = Line("signature",
        "M3 16C6.5 16 9.5 3.5 12 4.8C14.5 6.2 7.3 15.5 9.6 16C11.5 16.4 12.6 11.6 14.2 12.1C15.5 12.5 14.4 15.4 16 15.4C17.6 15.4 18.6 "
        + "13.8 21 13.8M3 20.5H21");
    public static readonly Sprite Waiver = Line("waiver", "M5 3H14L19 8V21H5ZM14 3V8H19M8.5 14.8L11 17.2L15.5 12.3");
    public static readonly Sprite Mail = Line("mail", "M3 5.5H21V18.5H3ZM3.5 6.5L12 13L20.5 6.5");
    public static readonly Sprite Lock = Line("lock", "M5 10.5H19V20.5H5ZM8 10.5V7.5A4 4 0 0 1 16 7.5V10.5M12 14.5V16.5");
    public static readonly Sprite Pin = Line("pin", "M2.5 7H21.5V17H2.5ZM7 12V12.01M12 12V12.01M17 12V12.01");
    public static readonly Sprite Eye = Line("eye",
        "M2 12C4.4 7.7 7.8 5.5 12 5.5S19.6 7.7 22 12C19.6 16.3 16.2 18.5 12 18.5S4.4 16.3 2 12ZM15 12A3 3 0 1 1 9 12A3 3 0 1 1 15 12");
    /// <summary>
    /// The outline is left open where the slash passes. The inner arc starts and ends on the slash
    /// and keeps only the half of the circle below it.
    /// </summary>
    public static readonly Sprite EyeOff = Line("eye-off",
        "M5.8 7.4C4.3 8.5 3 10.1 2 12C4.4 16.3 7.8 18.5 12 18.5C13.8 18.5 15.5 18.1 17 17.3M10 5.7C10.7 5.6 11.3 5.5 12 5.5C16.2 5.5 "
        + "19.6 7.7 22 12C21.4 13.1 20.7 14.1 20 14.9M9.9 9.9A3 3 0 0 0 14.1 14.1M3.5 3.5L20.5 20.5");
    public static readonly Sprite Warning = Line("warning", "M12 3.5L22 20.5H2ZM12 10V14.3M12 17.2V17.21");
    public static readonly Sprite Info = Line("info", "M21 12A9 9 0 1 1 3 12A9 9 0 1 1 21 12M12 11.2V16.5M12 7.5V7.51");
    public static readonly Sprite Error = Line("error", "M8.2 3H15.8L21 8.2V15.8L15.8 21H8.2L3 15.8V8.2ZM9 9L15 15M15 9L9 15");
    public static readonly Sprite Scoreboard = Line("scoreboard",
        "M2.5 5H21.5V19H2.5ZM12 5V8M12 11V13M12 16V19M6 10L7.5 9V15M15.5 9H18V12H15.5V15H18.2");
    public static readonly Sprite UtilityBox = Line("utility-box", "M4 10H20V20H4ZM8 13.5H16V16.5H8ZM12 10V7.5M9 5A4.2 4.2 0 0 1 15 5");
    /// <summary>
    /// One shape three times, 7 units apart (x 3, 10 and 17), so a change to one has to be made to
    /// the others with that offset.
    /// </summary>
    public static readonly Sprite Ammo = Line("ammo",
        "M3 20V10.5C3 8 3.9 5.8 5 4C6.1 5.8 7 8 7 10.5V20ZM10 20V10.5C10 8 10.9 5.8 12 4C13.1 5.8 14 8 14 10.5V20ZM17 20V10.5C17 8 "
        + "17.9 5.8 19 4C20.1 5.8 21 8 21 10.5V20ZM3 16H7M10 16H14M17 16H21");
    public static readonly Sprite Medic = Line("medic", "M9 3H15V9H21V15H15V21H9V15H3V9H9Z");
    public static readonly Sprite Mine = Line("mine",
        "M4.5 17.5A7.5 7.5 0 0 1 19.5 17.5ZM2.5 20.8H21.5M12 10V7M8.8 4.2A5 5 0 0 1 15.2 4.2");
    public static readonly Sprite Flag = Line("flag", "M5 21.5V3M5 4H20L16.5 9L20 14H5");
    public static readonly Sprite Skull = Line("skull",
        "M12 2.5C7 2.5 3.5 6 3.5 10.5C3.5 13.4 4.9 15.6 7 16.8V20.8H17V16.8C19.1 15.6 20.5 13.4 20.5 10.5C20.5 6 17 2.5 12 2.5ZM10 "
        + "11A1.5 1.5 0 1 1 7 11A1.5 1.5 0 1 1 10 11M17 11A1.5 1.5 0 1 1 14 11A1.5 1.5 0 1 1 17 11M12 17.5V20.8");
    public static readonly Sprite Heart = Line("heart",
        "M12 20.5C5.5 15.8 2.5 12.3 2.5 8.7C2.5 5.9 4.6 3.8 7.2 3.8C9.3 3.8 11 5 12 7C13 5 14.7 3.8 16.8 3.8C19.4 3.8 21.5 5.9 21.5 "
        + "8.7C21.5 12.3 18.5 15.8 12 20.5Z");
    public static readonly Sprite Shield = Line("shield", "M12 2.5L20 5.5V11.5C20 16.4 16.8 19.9 12 21.5C7.2 19.9 4 16.4 4 11.5V5.5Z");
    public static readonly Sprite Volume = Line("volume",
        "M3 9H7L12 4.5V19.5L7 15H3ZM15.5 9A4.2 4.2 0 0 1 15.5 15M18 5.8A8.6 8.6 0 0 1 18 18.2");

    /// <summary>Makes the signs known to <see cref="Pictures"/>, which asks for it once.</summary>
    internal static void Register() => RuntimeHelpers.RunClassConstructor(typeof(Icon).TypeHandle);

    /// <summary>
    /// The width is in grid units and grows with the sign: 2 at size 48 gives a line of 4, while
    /// 1.4 at size 240 gives 14 instead of 20. The steps lie at exactly 100 and 200.
    /// </summary>
    private static Sprite Line(string name, string data) => Make(name, data, (canvas, path, size, color) =>
        // large signs look heavy with the full line
        canvas.DrawPath(path, Brush.Line(color, size >= 200 ? 1.4f : size >= 100 ? 1.8f : 2)));

    /// <summary>
    /// The size is ignored, as a filled path has no line width to adapt.
    /// </summary>
    private static Sprite Solid(string name, string data) =>
        Make(name, data, (canvas, path, _, color) => canvas.DrawPath(path, Brush.Fill(color)));

    /// <summary>
    /// `draw` gets a canvas already scaled to the grid, and the size only so that it can choose a
    /// line width.
    /// </summary>
    private static Sprite Make(string name, string data, Action<SKCanvas, SKPath, float, Color> draw)
    {
        // Parsed once and held by the closures below for as long as the sprite lives, so it must
        // not be disposed here.
        var path = SKPath.ParseSvgPathData(data);
        // White is as good as any opaque colour, since a stencil keeps only the coverage. It calls
        // `Draw` directly; going through the sprite would lead back into the stencils.
        var stencils = new Stencils((canvas, size) => Draw(canvas, size, Color.White));
        var sprite = new Sprite(name, new Vector2(Grid), (canvas, size, color) =>
        {
            // Only the width counts, so a sign comes out square whatever height is asked for.
            if (!stencils.TryDraw(canvas, size.X, color)) Draw(canvas, size.X, color);
        });
        Made.Add(sprite);
        // If `Icon` is used before `Pictures`, this call starts the static constructor there,
        // which calls `Register`. As these initialisers are already running on this thread, that
        // returns at once and adding goes on. A name used twice would replace the earlier sign in
        // `Pictures`, while `Made` would list both.
        Pictures.Add(name, sprite);
        return sprite;

        void Draw(SKCanvas canvas, float size, Color color)
        {
            // The scale must not reach what the caller draws next on this canvas.
            canvas.Save();
            canvas.Scale(size / Grid);
            draw(canvas, path, size, color);
            canvas.Restore();
        }
    }

    /// <summary>
    /// A small sign is drawn once per size and then stamped in any colour: rows hold many, and lines cost more than pixels.
    /// </summary>
    private sealed class Stencils(Action<SKCanvas, float> draw)
    {
        /// <summary>
        /// In pixels of the target, not in canvas units: size 40 at a scale of 2 is just within it.
        /// </summary>
        private const int Largest = 80;

        /// <summary>
        /// The index is the width in pixels, hence one more place than `Largest`. Each sign has its
        /// own array, and a place stays null until that width is first drawn.
        /// </summary>
        private readonly SKImage?[] _bySize = new SKImage?[Largest + 1];

        /// <summary>
        /// False means that nothing was drawn and the canvas is unchanged, so the caller has to
        /// draw the path itself.
        /// </summary>
        public bool TryDraw(SKCanvas canvas, float size, Color color)
        {
            var matrix = canvas.TotalMatrix;
            // A stencil fits the pixels only if the canvas is moved and evenly enlarged; turned,
            // slanted, mirrored or stretched signs are left to the path.
            if (matrix.SkewX != 0 || matrix.SkewY != 0 || matrix.ScaleX <= 0 || matrix.ScaleX != matrix.ScaleY) return false;
            var pixels = (int)MathF.Round(size * matrix.ScaleX);
            if (pixels is < 1 or > Largest) return false;
            // Found by pixels alone: size 20 at scale 2 and size 40 at scale 1 share the one of 40
            // pixels.
            var stencil = _bySize[pixels] ??= Cut(pixels, size);
            canvas.Save();
            // Takes back the scale but not the position, so that one pixel of the stencil covers
            // one pixel of the target.
            canvas.Scale(1 / matrix.ScaleX);
            // An image with only alpha takes its colour from the paint. The paint has to be
            // fetched after `Cut`, which for a solid sign sets the same shared paint to white.
            canvas.DrawImage(stencil, 0, 0, SKSamplingOptions.Default, Brush.Fill(color));
            canvas.Restore();
            return true;
        }

        private SKImage Cut(int pixels, float size)
        {
            using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels, SKColorType.Alpha8));
            // Uses the rounded width, not the scale of the canvas, so that the sign fills the
            // bitmap exactly: size 17 at scale 1.5 is 25.5, rounded to 26, and is drawn here at 26
            // / 17.
            surface.Canvas.Scale(pixels / size);
            draw(surface.Canvas, size);
            // The snapshot keeps its pixels after the surface is disposed.
            return surface.Snapshot();
        }
    }
}
