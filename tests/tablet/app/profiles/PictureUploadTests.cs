using System;
using System.IO;
using Engine;
using Tablet.Tests.Arena;
using Tablet.Tests.Cloud;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;

namespace Vorbelkantis.Tests.App;

public sealed class PictureUploadTests : IClassFixture<PracticeCloud>, IDisposable
{
    private const int Kim = 1001;

    private readonly TabletDriver _tablet = new();

    public PictureUploadTests(PracticeCloud cloud)
    {
        DeploymentSettings.Current = cloud.Settings;
        GlobalServerConfig.Instance.UpdateServerEndpoint(cloud.Address);
        var signedIn = false;
        GlobalServerSecurityController.Instance.VelkanClient.AuthorizeViaSigninCode("kim-signs-in").AddListener(_ => signedIn = true);
        _tablet.Driver.Await(() => signedIn);
    }

    public void Dispose() => _tablet.Dispose();

    private bool Upload(int width)
    {
        var upload = Command.ExecuteOn<UploadTextureCommand>(SceneObject.OnStage("profile"), new Texture(width, 8), "Kim", Kim);
        _tablet.Driver.Await(() => upload.IsFinishing);
        return upload.FinishedWithSuccess;
    }

    private int WidthOfPicture()
    {
        string? address = null;
        GlobalServerSecurityController.Instance.VelkanClient.GetProfile().AddListener(answer => address = answer.Response!.AvatarUrl);
        _tablet.Driver.Await(() => address is not null);
        var result = AvatarManager.Instance.LoadAvatar(new ProfileAvatar(Kim, address));
        _tablet.Driver.Await(() => result.IsLoaded);
        _tablet.Driver.Frames(2);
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
        Assert.True(Upload(width: 12));
        Directory.Delete(Path.Combine(_tablet.Folder, "Images"), recursive: true);
        File.WriteAllText(Path.Combine(_tablet.Folder, "Images"), "");

        Assert.False(Upload(width: 16));
        Assert.Equal(12, WidthOfPicture());
    }
}
