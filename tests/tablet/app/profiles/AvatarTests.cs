/*
 * Checks how players' pictures are loaded, kept on the tablet, shared and shown. PictureHost plays
 * the web host: it notes requests, can hold back its answers, and can be given another status or
 * body. Most tests go through Load, which asks the manager and waits for the result; the last ones
 * follow sprites and the component that shows them. Copies lie in the Avatars folder under the
 * player's id, so a test can prepare, spoil or count them there.
 */
using System;
using System.IO;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Vorbelkantis.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.Tests.App;

public sealed class AvatarTests : ScriptedTest
{
    private readonly PictureHost _host;

    private static AvatarManager Manager => AvatarManager.Instance;

    public AvatarTests() => _host = Driver.Keep(new PictureHost());

    [Fact]
    public void Few_pictures_load_at_once_and_only_those_somebody_waits_for()
    {
        // With the host closed no load can finish, which makes the number of simultaneous requests
        // visible.
        _host.IsOpen = false;
        var results = Enumerable.Range(1, 10).Select(id => Manager.LoadAvatar(Player(id))).ToList();
        // Player 8 gets no responder, so nobody waits for his picture and it must not be
        // requested.
        foreach (var result in results.Where(result => result.Profile.UserGlobalId != 8))
            result.AsyncToken.AddResponder(new AsyncResponder<IAvatarLoadingResult>(static _ => { }));
        Await(() => _host.Requests.Count == 7);
        Assert.Equal(7, _host.Requests.Count);
        // Asking again for a picture that is still pending gives the same result object and no
        // second request.
        Assert.Same(results[9], Manager.LoadAvatar(Player(10)));

        _host.IsOpen = true;

        Await(() => results.Count(result => result.IsLoaded) == 9);
        // Nine pictures are fetched once each, without 8. The order is by character, so "10"
        // follows "1".
        Assert.Equal(["1", "10", "2", "3", "4", "5", "6", "7", "9"], _host.Requests.Order(StringComparer.Ordinal));
        var sprite = results[0].CreateSprite()!;
        Assert.Equal((new Rect(1, 0, 2, 2), _host.Address + "1"), (sprite.Part, sprite.Name));
    }

    /// <summary>
    /// With a copy, 304 and 504 both load from it; without one they are errors. 404 counts as
    /// loaded but removes the copy, since the player has no picture any more, while 500 is an error
    /// that leaves the copy alone.
    /// </summary>
    [Theory]
    [InlineData(200, false, AvatarLoadingStatus.Loaded, true)]
    [InlineData(304, true, AvatarLoadingStatus.Loaded, true)]
    [InlineData(304, false, AvatarLoadingStatus.Error, false)]
    [InlineData(404, true, AvatarLoadingStatus.Loaded, false)]
    [InlineData(500, true, AvatarLoadingStatus.Error, true)]
    [InlineData(504, true, AvatarLoadingStatus.Loaded, true)]
    [InlineData(504, false, AvatarLoadingStatus.Error, false)]
    public void The_copy_on_the_tablet_follows_the_host(int status, bool hasCopy, AvatarLoadingStatus outcome, bool keepsCopy)
    {
        var copy = Path.Combine(Folder, "Avatars", "1.jpg");
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        if (hasCopy) File.WriteAllBytes(copy, PictureHost.Picture);
        _host.Status = status;

        var result = Load(Player(1));

        Assert.Equal((outcome, keepsCopy), (result.Status, File.Exists(copy)));
        // A sprite needs both conditions: after 404 the load succeeds without a picture, and after
        // 500 the copy exists but the load has failed.
        Assert.Equal(outcome == AvatarLoadingStatus.Loaded && keepsCopy, result.CreateSprite() is not null);
    }

    [Fact]
    public void The_host_is_asked_once_in_a_run_unless_the_player_has_a_new_picture()
    {
        Load(Player(1));
        Assert.NotNull(Load(Player(1)).ImageData);
        Assert.Single(_host.Requests);

        // RemoveAvatar makes the manager forget the player's answer, so the next load goes to the
        // host again and the count rises from 1 to 2.
        Manager.RemoveAvatar(1);
        Load(Player(1));
        Assert.Equal(2, _host.Requests.Count);

        // An empty address means there is no picture, which counts as loaded and not as an error.
        Assert.Equal(
            (AvatarLoadingStatus.Loaded, null), (Load(new ProfileAvatar(2, "")).Status, Load(new ProfileAvatar(2, "")).CreateSprite()));
        // A copy that cannot be read as a picture gives no sprite, but the load does not fail.
        File.WriteAllText(Path.Combine(Folder, "Avatars", "1.jpg"), "no picture");
        Assert.Equal((AvatarLoadingStatus.Loaded, null), (Load(Player(1)).Status, Load(Player(1)).CreateSprite()));
    }

    [Fact]
    public void A_page_in_the_place_of_a_picture_is_not_kept()
    {
        Load(Player(1));
        Manager.RemoveAvatar(1);
        _host.Body = "<html>Hotel wifi</html>"u8.ToArray();
        // Player 1 has a good copy from before, and it survives the page sent in its place. Player
        // 2 has none, so he gets no sprite and the page leaves no file.
        Assert.NotNull(Load(Player(1)).CreateSprite());
        Assert.Null(Load(Player(2)).CreateSprite());
        Assert.Equal("1.jpg", Path.GetFileName(Assert.Single(Directory.GetFiles(Path.Combine(Folder, "Avatars")))));
    }

    [Fact]
    public void The_social_network_can_show_no_file_of_this_machine()
    {
        var file = Path.Combine(Folder, "private.png");
        // The file holds a real picture, so if it does not show, its address is the reason and not
        // its content.
        File.WriteAllBytes(file, PictureHost.Picture);
        FacebookProfileComponent outside = TabletKit.SocialProfile(), inside = TabletKit.SocialProfile();
        Driver.Stage.Add(new SceneObject("profiles", inside.Host, outside.Host));
        inside.Model = new FacebookUser("Robin", "1", new Uri(file).AbsoluteUri);
        outside.Model = new FacebookUser("Robin", "1", _host.Address);
        // Waiting for the picture from the host gives the other profile its time as well, so the
        // check that follows does not come too early.
        Await(() => outside.Avatar.Host.Active);
        Assert.False(inside.Avatar.Host.Active);
    }

    [Fact]
    public void A_picture_goes_when_nobody_shows_it_any_more()
    {
        var result = Load(Player(1));
        Sprite first = result.CreateSprite()!, second = Load(Player(1)).CreateSprite()!;
        // The first argument is the sprite that comes into use and the second the one that goes
        // out of it. Both sprites have the same name, their address, and are counted under it.
        Manager.UpdateImageSprite(first, null);
        Manager.UpdateImageSprite(second, null);

        Manager.UpdateImageSprite(null, first);
        Driver.Frames();
        // One of the two is still shown, so the name must lead to the second sprite. This lookup
        // adds no use, since a single release below is enough to end it.
        Assert.True(Manager.TryUseSprite(first.Name, out var shown));
        Assert.Same(second, shown);

        Manager.UpdateImageSprite(null, second);
        Driver.Frames();
        Assert.False(Manager.TryUseSprite(first.Name, out _));
        Assert.True(first.Texture!.IsDisposed && second.Texture!.IsDisposed);
        // The loaded data outlives the sprites, so a new one with a live texture can be made from
        // the same result.
        Assert.False(result.CreateSprite()!.Texture!.IsDisposed);
    }

    [Fact]
    public void A_place_shows_the_picture_of_its_player_and_of_nobody_else()
    {
        var image = new Image();
        var place = new ProfileImage();
        Driver.Stage.Add(new SceneObject("place").With(image).With(place));
        Driver.Frames();

        // one who has just got his first
        place.Model = new ProfileAvatar(3, "");
        Settle();
        // The id is the same as before and only the address is new, so a comparison by id alone
        // would miss the first picture.
        place.Model = Player(3);
        Await(() => place.IsAvatarLoaded);

        // Player 1 is replaced before his picture can arrive. When the host opens, his late answer
        // must not take the place of that of player 2.
        _host.IsOpen = false;
        place.Model = Player(1);
        place.Model = Player(2);
        _host.IsOpen = true;
        Await(() => place.IsAvatarLoaded);
        Assert.EndsWith("/2", image.OverrideSprite!.Name);

        var loaded = image.OverrideSprite;
        // An equal model in a new object must keep the very same sprite instead of loading again.
        place.Model = Player(2);
        Assert.Same(loaded, image.OverrideSprite);

        // Hiding the place gives up its sprite and, as nobody else shows it, the texture; showing
        // it again brings the picture back without a new model.
        place.Host.Active = false;
        Driver.Frames();
        Assert.True(image.OverrideSprite is null && loaded.Texture!.IsDisposed);
        place.Host.Active = true;
        Await(() => image.OverrideSprite is not null);

        // The address is good, but the id is negative, so nothing is loaded and the old picture
        // goes at once, before another frame.
        place.Model = new ProfileAvatar(-1, _host.Address + "1");
        Assert.Null(image.OverrideSprite);
        Assert.False(place.IsAvatarLoaded);
    }

    /// <summary>
    /// The id ends the address, which is why the host's requests and the sprite names can be
    /// checked by player.
    /// </summary>
    private ProfileAvatar Player(int id) => new(id, _host.Address + id);

    private IAvatarLoadingResult Load(ProfileAvatar player)
    {
        var result = Manager.LoadAvatar(player);
        Await(() => result.IsLoaded);
        Driver.Frames();
        return result;
    }
}
