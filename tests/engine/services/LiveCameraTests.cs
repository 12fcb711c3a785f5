/*
 * Tests LiveCamera against a fake device that can be unplugged and refuses to be opened twice.
 * Pictures arrive some time after Play, so the tests wait with Until, which runs frames while it
 * checks a condition. FakeCameras is both the list of devices and the only stream, and its Open
 * count shows whether the stream has been closed.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using Xunit;

namespace Engine.Tests;

public sealed class LiveCameraTests : StageTest
{
    private readonly FakeCameras _cameras = new();

    public LiveCameraTests()
    {
        Device.Cameras = _cameras;
    }

    private sealed class FakeCameras : ICameras, ICameraStream
    {
        /// <summary>
        /// Volatile, so that a change made on one thread is seen by a reader on another.
        /// </summary>
        public volatile bool Unplugged;
        public volatile int Open;

        public IReadOnlyList<CameraDevice> Devices => [new("back", false), new("front", true)];
        ICameraStream ICameras.Open(CameraDevice device, int width, int height)
        {
            // A second opening before Dispose fails as on a real device; the test of a quick
            // restart depends on this.
            if (Open > 0) throw new CameraException("The camera is open already.");
            Open++;
            return this;
        }

        /// <summary>Upright it reads 123 over 456.</summary>
        public CameraPicture? Read()
        {
            Thread.Sleep(10);
            // Each value is repeated for three colour channels, followed by an alpha of 255, so
            // every fourth byte gives the digits back.
            return Unplugged
                ? throw new CameraException("The camera was unplugged.")
                : new CameraPicture(3, 2, [.. new byte[] { 1, 2, 3, 4, 5, 6 }.SelectMany(static v => new byte[] { v, v, v, 255 })]);
        }

        public void Dispose() => Open--;
    }

    private bool Until(Func<bool> condition) => SpinWait.SpinUntil(() =>
    {
        Driver.Frames();
        return condition();
    }, TimeSpan.FromSeconds(5));

    // upright the picture reads 123 / 456; turned back by the reported angle it must read so again
    [Theory]
    [InlineData(0, 90, "362514")]
    [InlineData(1, 270, "415263")]
    public void The_picture_lies_as_the_sensor_sees_it(int device, int angle, string pixels)
    {
        var camera = LiveCamera.Make(_cameras.Devices[device], 100, 100);
        // a view is given the texture before the first picture is there
        var texture = camera.Texture;
        Assert.True(texture.Width <= 256);
        camera.Play();
        // The texture fetched before Play must itself get the picture, 2 wide and 3 high after the
        // turn, since a view already holds it.
        Assert.True(Until(() => texture.Width == 2));
        Assert.Equal((3, angle), (camera.Height, camera.RotationAngle));
        Assert.Equal(pixels, string.Concat(camera.GetPixels().Where((_, i) => i % 4 == 0)));

        camera.Destroy();
        Driver.Frames();
        Assert.Equal((0, 0), (camera.Width, camera.GetPixels().Length));
        // The pictures are gone after a frame, but the stream may close a little later, so this
        // waits.
        Assert.True(Until(() => _cameras.Open == 0));
    }

    [Fact]
    public void An_unplugged_camera_says_so_and_another_one_can_take_over()
    {
        var camera = LiveCamera.Make(_cameras.Devices[0], 100, 100);
        camera.Play();
        _cameras.Unplugged = true;
        Assert.True(Until(() => camera.Error == "The camera was unplugged."));

        _cameras.Unplugged = false;
        // Choosing another device resumes without a new Play and clears the error.
        camera.Device = _cameras.Devices[1];
        Assert.True(Until(() => camera.Width == 2));
        Assert.Equal("", camera.Error);
    }

    [Fact]
    public void A_camera_that_is_started_again_at_once_waits_until_it_was_closed()
    {
        var camera = LiveCamera.Make(_cameras.Devices[0], 100, 100);
        camera.Play();
        Assert.True(Until(() => camera.Width == 2));
        camera.Stop();
        camera.Play();
        // A higher version than this proves that a picture came in after the restart, not just
        // that the old one is still there.
        var version = camera.Texture.Version;
        Assert.True(Until(() => camera.Texture.Version > version), camera.Error);
    }
}
