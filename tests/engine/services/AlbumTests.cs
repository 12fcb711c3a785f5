/*
 * Walks the picture picker through a temporary album that holds a text file and a folder "trip"
 * with one .jpg. PickPicture returns a task that ends only after taps or keys, so the tests keep
 * it, drive the screen with WaitFor and Driver, and await it last.
 */
using System;
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class AlbumTests : StageTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public AlbumTests()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "trip"));
        File.WriteAllText(Path.Combine(_folder, "notes.txt"), "no picture");
        // The content is no picture, yet the tests expect the file to be listed and picked.
        File.WriteAllText(Path.Combine(_folder, "trip", "broken.jpg"), "no picture either");
        Folders.Pictures = _folder;
        SceneObject.OnStage("screen").Add(new EventSystem());
    }

    public override void Dispose()
    {
        // A recursive delete removes the symbolic link made by one test, not the folder it points
        // to.
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    /// <summary>
    /// Runs frames until the text is on screen, for at most five seconds. The description is taken
    /// after the waiting, so a failure shows the screen as it was at the end.
    /// </summary>
    private void WaitFor(string text) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Driver.Frames();
        return Driver.Shows(text);
    }, TimeSpan.FromSeconds(5)), Driver.Describe());

    [Fact]
    public async Task A_picture_is_found_by_walking_through_folders()
    {
        var picked = Device.FilePicker.PickPicture();
        WaitFor("trip");
        Assert.False(Driver.Shows("notes.txt"));
        Driver.Tap("trip");
        WaitFor("broken.jpg");
        Driver.Tap("back");
        WaitFor("trip");
        Driver.Tap("trip");
        WaitFor("broken.jpg");
        Driver.Tap("broken.jpg");
        Assert.Equal(Path.Combine(_folder, "trip", "broken.jpg"), (await picked).Path);
        Assert.False(Driver.Shows("Choose a picture"));
    }

    [Fact]
    public void No_way_leads_out_of_the_album()
    {
        Directory.CreateSymbolicLink(Path.Combine(_folder, "elsewhere"), Path.GetTempPath());
        // The root must be recognised with a separator at its end too, on opening and after coming
        // back from "trip"; otherwise "back" would be enabled there.
        Folders.Pictures = _folder + Path.DirectorySeparatorChar;
        Device.FilePicker.PickPicture();
        WaitFor("trip");
        Assert.False(Driver.Shows("elsewhere"));
        Assert.False(Driver.Find<Button>("back").IsInteractable);

        Driver.Tap("trip");
        WaitFor("broken.jpg");
        Driver.Tap("back");
        WaitFor("trip");
        Assert.False(Driver.Find<Button>("back").IsInteractable);
    }

    [Fact]
    public async Task The_back_key_gives_up()
    {
        var picked = Device.FilePicker.PickPicture();
        Driver.Frames(2);
        Driver.Press(Key.Escape);
        // Giving up completes the task with a cancelled result instead of an exception.
        Assert.True((await picked).IsCancelled);
    }
}
