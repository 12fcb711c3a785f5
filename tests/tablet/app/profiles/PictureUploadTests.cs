/*
 * Takes a player's new picture the whole way: it is uploaded to a practice cloud, its address is
 * read from the profile, and the picture is loaded from there. The constructor signs Kim in first.
 * The cloud is a class fixture and outlives a test, so each test uploads a picture of its own
 * before it relies on one.
 */
using System.IO;
using Engine;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;

namespace Vorbelkantis.Tests.App;

public sealed class PictureUploadTests : ScriptedTest, IClassFixture<PracticeCloud>
{
    private const int Kim = 1001;

    public PictureUploadTests(PracticeCloud cloud)
    {
        DeploymentSettings.Current = cloud.Settings;
        GlobalServerConfig.Instance.UpdateServerEndpoint(cloud.Address);
        var signedIn = false;
        GlobalServerSecurityController.Instance.Authenticate("kim", "1111").AddListener(_ => signedIn = true);
        Await(() => signedIn);
    }

    private bool Upload(int width)
    {
        var upload = Command.ExecuteOn<UploadTextureCommand>(SceneObject.OnStage("profile"), new Texture(width, 8), "Kim", Kim);
        Await(() => upload.IsFinishing);
        return upload.FinishedWithSuccess;
    }

    /// <summary>
    /// The width tells one picture from another. The address is asked for anew on each call, so a
    /// profile or a cache that kept the old picture would give the old width.
    /// </summary>
    private int WidthOfPicture()
    {
        string? address = null;
        GlobalServerSecurityController.Instance.VelkanClient.GetProfile().AddListener(answer => address = answer.Response!.AvatarUrl);
        Await(() => address is not null);
        var result = AvatarManager.Instance.LoadAvatar(new ProfileAvatar(Kim, address));
        Await(() => result.IsLoaded);
        return result.CreateSprite()!.Texture!.Width;
    }

    [Fact]
    public void Everybody_sees_a_players_new_picture()
    {
        Assert.True(Upload(width: 12));
        Assert.Equal(12, WidthOfPicture());
        Assert.True(Upload(width: 16));
        Assert.Equal(16, WidthOfPicture());
    }

    [Fact]
    public void A_photo_that_cannot_be_stored_is_not_uploaded()
    {
        Log.Expect("Unable to store image");
        Assert.True(Upload(width: 12));
        Directory.Delete(Path.Combine(Folder, "Images"), recursive: true);
        // A file now has the folder's name, so nothing can be stored in it. The upload must fail
        // before the cloud's picture changes, which is why 12 is still found.
        File.WriteAllText(Path.Combine(Folder, "Images"), "");

        Assert.False(Upload(width: 16));
        Assert.Equal(12, WidthOfPicture());
    }
}
