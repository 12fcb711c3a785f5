/*
 * Drives the command that fetches a player's photo, from the album or from the camera, through its
 * pop-up up to the finished texture. Fake devices stand behind it: one camera with a fixed
 * picture, an album that hands out one file, and a disk that can be made to wait. A test starts
 * the command with Take, taps buttons, and awaits IsFinishing before it looks at the texture. The
 * camera tests also look into the Photos folder, where a shot lies between Take and the end of the
 * command.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.ExceptionServices;
using System.Threading.Tasks;
using Engine;
using Engine.UI;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class PhotoTests : ScriptedTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so the camera and the screen are fresh each time.
    /// The screen gives the stage a root, which the profile icon test looks up as Roots[0].
    /// </summary>
    public PhotoTests()
    {
        Device.Cameras = new Cameras();
        Driver.Stage.Add(Kit.Screen(Kit.Caption("")));
    }

    /// <summary>One camera, which sees red on the left and blue on the right, above black.</summary>
    private sealed class Cameras(bool isFrontFacing = false) : ICameras, ICameraStream
    {
        public IReadOnlyList<CameraDevice> Devices { get; } = [new("only one", isFrontFacing)];
        public ICameraStream Open(CameraDevice device, int width, int height) => this;
        /// <summary>
        /// Pixels are counted row by row, 40 to a row and four bytes each. Pixel 25 lies in the top
        /// row at x 25 and is blue; from pixel 1200, the start of row 30, on they are black.
        /// </summary>
        public CameraPicture Read() => new(40, 60, [.. Enumerable.Range(0, 40 * 60).SelectMany(static i =>
            i >= 40 * 30 ? new byte[] { 0, 0, 0, 255 } : i % 40 < 20 ? [255, 0, 0, 255] : [0, 0, 255, 255])]);
        public void Dispose() { }
    }

    private sealed class Album(PickedFile file) : IFilePicker
    {
        public Task<PickedFile> PickPicture() => Task.FromResult(file);
    }

    /// <summary>No photo is written until it is disposed of.</summary>
    private sealed class SlowDisk : IDisposable
    {
        private readonly TaskCompletionSource _freed = new();

        /// <summary>
        /// Takes a turn in the photo queue and blocks it, so that what is queued later waits behind
        /// it. It has to be disposed of, or those jobs would never run, and just once, as a second
        /// SetResult throws.
        /// </summary>
        public SlowDisk() => PhotoFile.InTurn(() => _freed.Task.Wait());

        public void Dispose() => _freed.SetResult();
    }

    /// <summary>White, with a red dot in the upper left corner; the mark says how the camera was held.</summary>
    private string Photo(int width, int height, int orientation)
    {
        using var texture = new Texture(width, height);
        texture.Pixels.Fill(255);
        // The dot takes a quarter of each side, 50 x 50 in a picture of 200 x 200. Rows of the
        // texture count from the bottom, hence height - 1 - y for the upper edge.
        for (var y = 0; y < height / 4; y++)
            for (var x = 0; x < width / 4; x++) texture.SetPixel(x, height - 1 - y, new Color(1, 0, 0));
        var jpeg = texture.EncodeJpeg(95);
        // The Exif block goes in right behind the first two bytes of the JPEG, its start marker.
        // The 34 counts its own two bytes and the rest of the block, so it must change along with
        // the block's length.
        byte[] mark = [0xFF, 0xE1, 0, 34, .. "Exif\0\0MM\0*\0\0\0\b\0\x01\x01\x12\0\x03\0\0\0\x01\0"u8,
            (byte)orientation, 0, 0, 0, 0, 0, 0];
        var path = Path.Combine(Folder, "album.jpg");
        File.WriteAllBytes(path, [.. jpeg[..2], .. mark, .. jpeg[2..]]);
        return path;
    }

    /// <summary>
    /// The command may still be running on return; callers await IsFinishing before they read its
    /// texture.
    /// </summary>
    private TakeTextureFromDeviceCommand Take(bool fromCamera)
    {
        var command = Command.ExecuteOn<TakeTextureFromDeviceCommand>(SceneObject.OnStage("player"), fromCamera);
        Settle();
        return command;
    }

    /// <summary>
    /// 1200 x 900 shrinks to a quarter, 300 x 225, while 300 x 200 is small enough to stay. The dot
    /// is drawn in the upper left, so the corner where it ends up shows how the mark turned the
    /// picture: 3 by half a turn, 6 and 8 by a quarter either way.
    /// </summary>
    [Theory]
    [InlineData(1200, 900, 1, 300, 225, "upper left")]
    [InlineData(300, 200, 1, 300, 200, "upper left")]
    [InlineData(200, 200, 3, 200, 200, "lower right")]
    [InlineData(200, 200, 6, 200, 200, "upper right")]
    [InlineData(200, 200, 8, 200, 200, "lower left")]
    public void A_photo_from_the_album_is_small_and_upright(
        int width, int height, int orientation, int smallWidth, int smallHeight, string corner)
    {
        var path = Photo(width, height, orientation);
        var original = File.ReadAllBytes(path);
        Device.FilePicker = new Album(new PickedFile(path));

        var command = Take(fromCamera: false);

        Await(() => command.IsFinishing);
        var photo = command.Texture!;
        Assert.Equal((smallWidth, smallHeight), (photo.Width, photo.Height));
        // Ten pixels in from both edges is well inside the dot, which is still 50 wide in the
        // smallest case. The colour is compared with limits because JPEG does not keep it exactly.
        var dot = photo.GetPixel(corner.EndsWith("left", StringComparison.Ordinal) ? 9 : photo.Width - 10,
            corner.StartsWith("lower", StringComparison.Ordinal) ? 9 : photo.Height - 10);
        Assert.True(dot.R > 0.8f && dot.G < 0.3f, $"{dot}");
        Assert.Equal(original, File.ReadAllBytes(path));
    }

    [Fact]
    public void Whoever_gives_up_keeps_his_picture_and_can_try_again()
    {
        var view = new SceneObject("picture").Add(new Image());
        // One view goes through four choices in turn: given up, failed, a missing file and a good
        // one. Only the last may set the sprite, which also shows that the failures before it
        // block nothing.
        foreach (var file in (PickedFile[])[PickedFile.Cancelled, new(null, "broken"),
            new(Path.Combine(Folder, "none.jpg")), new(Photo(80, 40, 1))])
        {
            Device.FilePicker = new Album(file);
            var choice = Command.ExecuteOn<ChooseProfileIconCommand>(Driver.Stage.Roots[0], view);
            Settle();
            Tap("Use album");
            Await(() => choice.IsFinishing);
            Assert.Equal(file.Path?.EndsWith("album.jpg", StringComparison.Ordinal) == true, view.OverrideSprite is not null);
        }
        // The icon is the square in the middle: 80 x 40 leaves 40 over in width, so 20 is cut off
        // at either side.
        Assert.Equal(new Rect(20, 0, 40, 40), view.OverrideSprite!.Part);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_photo_is_taken_taken_again_and_used_whichever_side_the_only_camera_is_on(bool isFrontFacing)
    {
        Device.Cameras = new Cameras(isFrontFacing);
        var command = Take(fromCamera: true);
        AwaitButton("Take");
        Tap("Rotate camera");
        AwaitButton("Take");
        // The preview is 60 wide although the camera's picture is 40, and the finished photo below
        // is 40 wide again.
        Assert.Equal(60, Driver.Stage.Find<RawImage>()!.Texture!.Width);
        foreach (var button in new[] { "Take", "Retake", "Take", "Use" }) Tap(button);

        Await(() => command.IsFinishing);
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "Photos")));
        var photo = command.Texture!;
        // in front as in a mirror
        var (left, right) = isFrontFacing ? (39, 0) : (0, 39);
        Assert.Equal((40, 60, new Color(1, 0, 0), new Color(0, 0, 1)),
            (photo.Width, photo.Height, photo.GetPixel(left, 59), photo.GetPixel(right, 59)));
    }

    [Fact]
    public void A_photo_that_is_given_up_does_not_stay_on_the_tablet()
    {
        var command = Take(fromCamera: true);
        foreach (var button in new[] { "Rotate camera", "Take" }) Tap(button);
        AwaitButton("Use");
        Assert.Single(Directory.GetFiles(Path.Combine(Folder, "Photos")));

        Press(Key.Escape);

        Await(() => command.IsFinishing);
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "Photos")));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Take_and_Cancel_at_once_on_a_slow_disk_throw_nothing_and_leave_nothing(int framesBetween)
    {
        // First-chance events are raised even for exceptions that are caught later, and on
        // whichever thread throws, hence the concurrent queue. The handler hears the whole
        // process, so it keeps only those with TakePhotoState in their trace.
        var thrown = new ConcurrentQueue<Exception>();
        void Note(object? sender, FirstChanceExceptionEventArgs raised)
        {
            if (raised.Exception.StackTrace?.Contains("TakePhotoState") == true) thrown.Enqueue(raised.Exception);
        }

        AppDomain.CurrentDomain.FirstChanceException += Note;
        using (new SlowDisk()) TakeAndCancel(framesBetween);
        // An empty job at the end of the queue: once it is done, the writing and removing queued
        // before it are over, and the look at the file comes neither too early nor by luck.
        var rest = PhotoFile.InTurn(static () => { });
        Await(() => rest.IsCompleted);
        AppDomain.CurrentDomain.FirstChanceException -= Note;

        Assert.Empty(thrown);
        Assert.False(File.Exists(Path.Combine(Folder, "Photos", "photo.png")));
    }

    [Fact]
    public void A_photo_that_was_given_up_does_not_take_the_next_one_with_it()
    {
        TakeTextureFromDeviceCommand command;
        // The first photo's jobs are held back while the second is being taken, and both are let
        // go together. If the late removal hit the second photo, Use would end without a texture.
        using (new SlowDisk())
        {
            TakeAndCancel(framesBetween: 3);
            command = Take(fromCamera: true);
            foreach (var button in new[] { "Rotate camera", "Take" }) Tap(button);
        }
        Tap("Use");

        Await(() => command.IsFinishing);
        Assert.NotNull(command.Texture);
    }

    private void TakeAndCancel(int framesBetween)
    {
        Take(fromCamera: true);
        Tap("Rotate camera");
        AwaitButton("Take");
        // The buttons are clicked directly, so the frames between Take and Cancel are those asked
        // for: with 0 both clicks fall in the same frame.
        Driver.Find<Button>("Take").Click();
        Driver.Frames(framesBetween);
        Driver.Find<Button>("Cancel").Click();
        Settle();
    }

    [Fact]
    public void A_photo_is_not_taken_when_the_pop_up_is_left()
    {
        var command = Take(fromCamera: true);
        Tap("Cancel");
        Await(() => command.IsFinishing);
        Assert.Null(command.Texture);
    }
}
