/*
 * Lets simulated time run and reads what the effects have done to their objects: the strength and
 * place of flashes, the angle of turning objects and the margins of a rectangle. The flashes are
 * tested one by one, in a field that hands out places, and on a finished screen. The moments of
 * the checks follow from the durations set in Flash, so a change there moves them all.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.Tests.UI;

public sealed class EffectTests : ScriptedTest
{
    /// <summary>
    /// The smallest shine that can be watched: it keeps the position and colour the base class
    /// gives it and draws nothing. It comes in 0.5 seconds, stays for 1 and goes in 0.5, so one
    /// flash takes 2 seconds. With a size of 1 by 1, places in a field can be compared directly
    /// with columns and rows.
    /// </summary>
    private sealed class Flash : ShineComponent
    {
        public override float Height => 1;
        public override float Width => 1;
        public Vector2 Place { get; private set; }
        public float Alpha => ShineColor.A;
        protected override float EnableTime => 0.5f;
        protected override float ShinningTime => 1;
        protected override float DisableTime => 0.5f;
        protected override Color ShineColor { get; set; }
        protected override void UpdatePosition(Vector2 position) => Place = position;
    }

    [Fact]
    public void A_flash_comes_stays_and_goes()
    {
        var flash = SceneObject.OnStage("flash").Add(new Flash { MaxAlpha = 0.8f });
        var finished = new List<Vector2>();
        flash.FinishShining.Add(finished.Add);
        flash.StartShining(new Vector2(3, 4));
        // One frame in, the flash is still rising. After about 1 second it is at its full 0.8,
        // after about 1.8 it is fading, and after about 2.3 it is over.
        Driver.Frames();
        Assert.InRange(flash.Alpha, 0.01f, 0.79f);
        Driver.Seconds(1);
        Assert.Equal((new Vector2(3, 4), 0.8f, 0), (flash.Place, flash.Alpha, finished.Count));
        Driver.Seconds(0.8);
        Assert.InRange(flash.Alpha, 0, 0.79f);
        Driver.Seconds(0.5);
        // The end is told exactly once, with the position the flash was started at.
        Assert.Equal((0, new Vector2(3, 4)), (flash.Alpha, Assert.Single(finished)));
    }

    /// <summary>
    /// The number lit is the smaller of cells and places: 3 by 2 gives 6 places, so 9 cells light
    /// 6. Sides of -2 and -1 must give 0, although their product is a positive 2.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 4, 4)]
    [InlineData(3, 2, 6, 6)]
    [InlineData(3, 2, 9, 6)]
    [InlineData(0, 2, 3, 0)]
    [InlineData(-2, -1, 3, 0)]
    public void A_field_lights_no_place_twice_and_no_more_cells_than_it_has_places(int columns, int rows, int cells, int lit)
    {
        var flashes = new List<Flash>();
        while (flashes.Count < cells) flashes.Add(SceneObject.OnStage("flash").Add(new Flash()));
        ShineField.Light(flashes, columns, rows);

        for (var round = 0; round < 5; round++)
        {
            // The first look falls 1 second in, in the middle of a flash, and the later ones a
            // full flash of 2 seconds apart, so they meet the middle again.
            Driver.Seconds(round == 0 ? 1 : 2);
            var places = flashes.FindAll(flash => flash.Alpha > 0).ConvertAll(flash => flash.Place);
            // The set drops equal places, so its size matches the count only if no two lit cells
            // share one.
            Assert.Equal((lit, lit), (places.Count, new HashSet<Vector2>(places).Count));
            Assert.All(places, place => Assert.True(place.X < columns && place.Y < rows));
        }
    }

    [Fact]
    public void Squares_begin_to_shine_when_the_screen_has_turned()
    {
        Driver.Stage.Add(Kit.Screen(Vorbelkantis.UI.TabletKit.ShiningSquares(10)));
        // Searches the stage anew at each call, since the squares change between the checks.
        List<Image> Lit() => Driver.Stage.FindAll<Image>().FindAll(image => image.Color.A > 0);
        Driver.Seconds(1);
        Assert.Empty(Lit());

        Driver.Stage.Screen.DeviceIsLandscape = true;
        Driver.Seconds(1);
        Assert.Equal(10, Lit().Count);
        Assert.All(Lit(), square => Assert.True(new Rect(0, 0, 2560, 1600).Contains(square.Rect.WorldRect.Center)));
    }

    [Fact]
    public void Objects_turn_by_time()
    {
        var turning = new SceneObject("spinner");
        Driver.Stage.Add(new SceneObject("loading", turning).With(new LoadingSpinner { Spinner = turning }));
        var wheel = SceneObject.OnStage("wheel").Add(new RotationComponent { RotationAxis = new Vector3(0, 1, 0), RotationSpeed = 30 });
        Driver.Frames();
        // The angles are read after a first frame, and only the difference counts. One second
        // turns the spinner by -200 about Z without any setting, and the wheel by its speed of 30
        // about Y. Rounding takes up the small errors of adding frame by frame.
        var (before, start) = (turning.Rect.Rotation.Z, wheel.Rect.Rotation.Y);
        Driver.Seconds(1);
        Assert.Equal((-200, 30), (MathF.Round(turning.Rect.Rotation.Z - before), MathF.Round(wheel.Rect.Rotation.Y - start)));
    }

    [Theory]
    [InlineData(true, 10, 20)]
    [InlineData(false, 30, 40)]
    public void A_rectangle_has_margins_for_the_shape_of_the_screen(bool isLandscape, float left, float right)
    {
        Driver.Stage.Screen.DeviceIsLandscape = isLandscape;
        Driver.Frames();
        var item = new SceneObject("content");
        item.Rect.Stretch(top: 7);
        Driver.Stage.Add(
            Kit.Screen(
                item.With(new SetRectangleSizeByScreen
                {
                    rectTransform = item.Rect,
                    minMaxWidthHeight = new(10, 20),
                    minMaxHeightWidth = new(30, 40)
                }).Over(0, 7)));
        Driver.Frames();
        // The right and top margins appear negative in OffsetMax: 20 becomes -20 and 7 becomes -7.
        // The top of 7 comes from Stretch and has to survive, as the component sets only the left
        // and right.
        Assert.Equal((new Vector2(left, 0), new Vector2(-right, -7)), (item.Rect.OffsetMin, item.Rect.OffsetMax));
    }
}
