using System;
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class AlbumTests : IDisposable
{
    private readonly StageDriver _driver = new();
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public AlbumTests()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "trip"));
        File.WriteAllText(Path.Combine(_folder, "notes.txt"), "no picture");
        File.WriteAllText(Path.Combine(_folder, "trip", "broken.jpg"), "no picture either");
        Folders.Pictures = _folder;
        SceneObject.OnStage("screen").Add(new EventSystem());
    }

    public void Dispose()
    {
        _driver.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private void WaitFor(string text) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _driver.Frames();
        return _driver.Shows(text);
    }, TimeSpan.FromSeconds(5)), _driver.Describe());

    [Fact]
    public async Task A_picture_is_found_by_walking_through_folders()
    {
        var picked = Device.FilePicker.PickPicture();
        WaitFor("trip");
        Assert.False(_driver.Shows("notes.txt"));
        _driver.Tap("trip");
        WaitFor("broken.jpg");
        _driver.Tap("back");
        WaitFor("trip");
        _driver.Tap("trip");
        WaitFor("broken.jpg");
        _driver.Tap("broken.jpg");
        Assert.Equal(Path.Combine(_folder, "trip", "broken.jpg"), (await picked).Path);
        Assert.False(_driver.Shows("Choose a picture"));
    }

    [Fact]
    public async Task The_back_key_gives_up()
    {
        var picked = Device.FilePicker.PickPicture();
        _driver.Frames(2);
        _driver.Press(Key.Escape);
        Assert.True((await picked).IsCancelled);
    }
}
