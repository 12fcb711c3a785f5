/*
 * Draws small scenes and compares single pixels with the colours they should have. Most tests put
 * coloured plates on the stage with Plate and read them back with At, which takes a new picture at
 * each call, so a change to the scene shows in the next assertion without further steps. Positions
 * count from the upper left corner in stage units, while pictures are smaller by the scale they
 * are taken with. The last test drives a Renderer directly to measure what it allocates.
 */
using System;
using System.Numerics;
using Engine.UI;
using SkiaSharp;
using Xunit;

namespace Engine.Tests;

public sealed class RendererTests : UiTest
{
    private static readonly Color Red = new(1, 0, 0), Blue = new(0, 0, 1);

    /// <summary>
    /// Plates on the same canvas overlap in the order of their creation, so a test decides what is
    /// on top by the order of its calls.
    /// </summary>
    private Image Plate(Color color, float x, float y, float size, SceneObject? parent = null)
    {
        var image = Box("plate", x, y, size, size, parent).Add<Image>();
        image.Color = color;
        return image;
    }

    /// <summary>The colour at a point counted from the upper left corner.</summary>
    private SKColor At(float x, float y)
    {
        // At a quarter of the size one pixel stands for 4 by 4 units, hence the division: At(50,
        // 50) reads pixel (12, 12). Keep sampled points some units away from edges.
        using var picture = Driver.TakePicture(0.25f);
        return picture.GetPixel((int)(x / 4), (int)(y / 4));
    }

    [Fact]
    public void Later_and_higher_canvases_are_on_top()
    {
        Plate(Red, 0, 0, 100);
        Plate(Blue, 0, 0, 100);
        Assert.Equal(Blue.ToSkia(), At(50, 50));

        var other = new SceneObject("other").With(new Canvas { SortingOrder = 1 });
        Driver.Stage.Add(other);
        Plate(Red, 0, 0, 100, other);
        Assert.Equal(Red.ToSkia(), At(50, 50));
        // The order is compared between canvases: at 1 the red plate covers the blue one, at -1 it
        // falls behind the canvas that the other plates use.
        other.Get<Canvas>()!.SortingOrder = -1;
        Assert.Equal(Blue.ToSkia(), At(50, 50));
    }

    [Fact]
    public void Rows_at_equal_distances_have_equal_gaps_also_where_they_begin_between_two_pixels()
    {
        // At half size the tops lie at 0.5, 13.5, 26.5 and 39.5 pixels. Each row must be moved to
        // a whole pixel in the same direction: pixel 13 is still background and pixel 14 is red,
        // and so on every 13 pixels.
        for (var i = 0; i < 4; i++) Plate(Red, 0, 1 + i * 26, 20);
        using var picture = Driver.TakePicture(0.5f);
        for (var y = 0; y < 4 * 13; y += 13)
            Assert.Equal((Theme.Background.ToSkia(), Red.ToSkia()), (picture.GetPixel(5, y), picture.GetPixel(5, y + 1)));
    }

    [Fact]
    public void A_group_fades_as_a_whole_and_a_disabled_control_only_once()
    {
        var background = Theme.Background.ToSkia();
        var group = Box("group", 0, 0, 100, 100);
        group.Add<CanvasGroup>().Alpha = 0.5f;
        Plate(Red, 0, 0, 100, group);
        Plate(Blue, 0, 0, 100, group);
        // the red plate below the blue one does not shine through
        Assert.InRange(At(50, 50).Red, 0, background.Red);
        // Half of 255 is about 128, and half of the background is added to it. Fading each plate
        // by itself would let a quarter of the red through as well.
        Assert.InRange(At(50, 50).Blue, 125, 140);

        // A disabled button fades its group too, but not on top of the 0.5 already there, which
        // would leave about a quarter of the blue. With Alpha back at 1 the disabled look alone
        // gives the same range, and an Alpha of 0 still hides everything.
        group.Add<Button>().Interactable = false;
        Assert.InRange(At(50, 50).Blue, 125, 140);
        group.Get<CanvasGroup>()!.Alpha = 1;
        Assert.InRange(At(50, 50).Blue, 125, 140);
        group.Get<CanvasGroup>()!.Alpha = 0;
        Assert.Equal(background, At(50, 50));
    }

    [Fact]
    public void A_clip_cuts_what_stands_below_it()
    {
        var box = Box("box", 0, 0, 100, 100);
        box.Add<Clip>();
        Plate(Red, 50, 50, 200, box);
        Assert.Equal(Red.ToSkia(), At(75, 75));
        Assert.Equal(Theme.Background.ToSkia(), At(150, 150));
    }

    /// <summary>
    /// Fails at the worst moment: the canvas is left with an unmatched Save and an empty clip.
    /// Unless the renderer restores the state after the exception, nothing drawn later would be
    /// visible.
    /// </summary>
    private sealed class Broken : Graphic
    {
        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("no picture");
        }
    }

    [Fact]
    public void A_graphic_that_fails_spoils_no_other_and_asks_for_a_picture_without_it()
    {
        Log.Expect("could not be drawn");
        Box("broken", 0, 0, 100, 100).Add<Broken>();
        // A sprite without any area but with a border is an edge case of its own; the red plate
        // after it must still appear.
        Plate(Blue, 0, 0, 100).Sprite = new Sprite(new Texture(1, 1), new Rect(0, 0, 0, 0)) { Border = new Padding(1) };
        Plate(Red, 0, 0, 100);
        Driver.Frames();
        // Drawn is called before At takes its picture, so NeedsDrawing is checked after a drawing
        // in which the broken graphic took part.
        Driver.Stage.Drawn();
        Assert.Equal(Red.ToSkia(), At(50, 50));
        Assert.True(Driver.Stage.NeedsDrawing);
        Assert.Equal(2, Log.Records.Count);
    }

    [Fact]
    public void A_picture_turns_and_repeats()
    {
        var texture = new Texture(2, 1) { PointFiltering = true, Repeat = true };
        texture.SetPixel(0, 0, Red);
        texture.SetPixel(1, 0, Blue);
        texture.Apply();
        var image = Plate(Color.White, 400, 400, 200);
        image.Sprite = new Sprite(texture);
        Assert.Equal((Red.ToSkia(), Blue.ToSkia()), (At(450, 500), At(550, 500)));
        // The plate turns about its upper left corner at (400, 400), so the red point (450, 500)
        // goes to (350, 300) and the blue one (550, 500) to (250, 300).
        image.Rect.Rotation = new Vector3(0, 0, 180);
        Assert.Equal((Red.ToSkia(), Blue.ToSkia()), (At(350, 300), At(250, 300)));

        // A part two textures wide over 400 units gives each of the two pixels 100 units, so the
        // colours run red, blue, red, blue.
        var raw = Box("raw", 400, 0, 400, 100).Add<RawImage>();
        (raw.Texture, raw.Part) = (texture, new Rect(0, 0, 2, 1));
        Assert.Equal((Red.ToSkia(), Blue.ToSkia(), Red.ToSkia()), (At(450, 50), At(550, 50), At(650, 50)));
    }

    [Fact]
    public void A_stretched_frame_keeps_the_width_of_its_edges_and_a_cover_cuts_them_off()
    {
        var texture = new Texture(100, 100) { PointFiltering = true };
        for (var i = 0; i < 100 * 100; i++) texture.SetPixel(i % 100, i / 100, i % 100 is < 20 or >= 80 ? Red : Blue);
        texture.Apply();
        var image = Plate(Color.White, 0, 0, 400);
        image.Sprite = new Sprite(texture);
        // Stretched fourfold, x = 60 falls on column 15, inside the red edge of 20 columns. With a
        // border of 20 the edge keeps its 20 units, and the same point is blue.
        Assert.Equal(Red.ToSkia(), At(60, 200));
        image.Sprite = new Sprite(texture) { Border = new Padding(20) };
        Assert.Equal((Red.ToSkia(), Blue.ToSkia()), (At(10, 200), At(60, 200)));

        (image.Sprite, image.Cover) = (new Sprite(texture), true);
        // To cover 100 by 400 the square picture is scaled to 400 by 400 and loses 150 units on
        // either side. x = 10 then shows column (150 + 10) / 4 = 40, which is blue.
        image.Rect.SizeDelta = new Vector2(100, 400);
        Assert.Equal(Blue.ToSkia(), At(10, 200));
    }

    [Fact]
    public void A_missing_player_is_as_slim_on_a_wide_plate_as_on_a_square_one()
    {
        Plate(Color.White, 0, 0, 400).Sprite = DefaultPictures.Player;
        // This point is 100 units left of the middle of the plate. On the plate of 800 the middle
        // moves from 200 to 400, so the matching point is x = 300.
        var besideHead = At(100, 160);
        Root.GetInChildren<Image>()!.Rect.SizeDelta = new Vector2(800, 400);
        Assert.Equal((Theme.Outline.ToSkia(), besideHead), (At(400, 160), At(300, 160)));
    }

    [Fact]
    public void A_tab_shows_whether_it_is_chosen()
    {
        TabButton[] tabs = [Kit.Tab(""), Kit.Tab("")];
        tabs[0].Host.SetParent(Box("box", 0, 0, 200, 200));
        tabs[0].Rect.Stretch();

        tabs.Choose(0);
        Assert.Equal(Theme.Chosen.ToSkia(), At(100, 100));
        tabs.Choose(1);
        Assert.Equal(Theme.OtherTab.ToSkia(), At(100, 100));
    }

    [Fact]
    public void Drawing_again_what_was_drawn_before_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            Plate(Red, i * 50, 100, 40).Corner = 10;
            var text = Box("text", 0, i * 100, 300, 80).Add<Text>();
            text.Value = $"Player {i}";
        }
        using var surface = SKSurface.Create(new SKImageInfo(400, 640));
        surface.Canvas.Scale(0.25f);
        var renderer = new Renderer(Driver.Stage);
        // The first rounds may fill caches; only the ten that follow are measured. Their limit of
        // 1000 bytes is for all ten together, so even 100 bytes and a little more in each drawing
        // would fail.
        for (var i = 0; i < 3; i++) renderer.Draw(surface.Canvas);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++) renderer.Draw(surface.Canvas);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
