/*
 * Plays kim's visits to the profile scene against the practice cloud and arena. Each test signs
 * her in, arranges a fault before the step that is to meet it, acts through the buttons, and
 * judges by the texts on screen, the log, the stored picture or the player pool. ChangePhoto
 * starts a change of picture and leaves the waiting to its caller, while DeckOf asks the pool
 * where a player stands.
 */
using System.IO;
using System.Linq;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>A player's whole visit, with the practice servers.</summary>
public sealed class ProfileVisitTests : KioskTest
{
    /// <summary>
    /// Pool lookups, the path of the stored picture and the name of the local file are built from
    /// this id, so it must be the one that the practice servers use for kim.
    /// </summary>
    private const int Kim = 1001;

    private static ProfileSceneView View => Current<ProfileSceneController>().View;

    [Fact]
    public void A_player_waits_in_the_deck_that_the_sign_in_names_until_he_goes_back()
    {
        // Set before the scene opens, because the sign-in has to name deck 3 and the pool must
        // later give the same number.
        AppModel.Instance.DefaultDeckId = 3;
        Open<LoginSceneController>();
        Await("On Deck 3");
        SignInPlayer("kim", "1111");
        Await(() => Driver.Texts().Any(static text => text.StartsWith("Unlocked ")));
        Tap("Add to game");
        Assert.Equal(3, DeckOf(Kim));

        // Kim is still in deck 3 here, so the null below proves that going back took her out.
        SignInPlayer("kim", "1111");
        AwaitButton("Add to game");
        Tap(View.BtnBack);
        Await<LoginSceneController>();
        Assert.Null(DeckOf(Kim));
        AssertNoBreaches();
    }

    [Fact]
    public void Rewards_that_fail_to_load_after_the_player_has_left_do_not_bother_the_next()
    {
        // Silenced before the sign-in, so that the request for the rankings is still open when kim
        // leaves and can fail only during zoe's turn.
        Cloud.Tell("trouble", new { kind = "Silence", path = "/api/v1/velkan/arenas/1/rankings" });
        SignInPlayer("kim", "1111");
        Tap("Add to game");
        Cloud.Stop();
        EnterLogin("zoe");

        Await(LoginFault.ServerUnreachable);
        Assert.False(Shows("OK"));
    }

    [Fact]
    public void In_view_mode_a_player_needs_no_arena_and_is_neither_hurried_nor_warned()
    {
        AppModel.Instance.IsViewModeEnabled = true;
        LinkGoesDown();
        SignInPlayer("kim", "1111");
        AwaitButton("Add to game");
        // In the time-out test below, nine seconds are enough to end a visit, so a countdown would
        // show itself within ten.
        Driver.Seconds(10);
        Assert.False(View.TxtWarning.Active);

        Press(Key.Escape);
        AwaitButton("Log In");
    }

    [Fact]
    public void The_arena_hears_only_of_a_picture_that_the_cloud_has_stored()
    {
        SignInPlayer("kim", "1111");
        CloudAnswers("/api/v1/velkan/avatar", 500);
        ChangePhoto();
        CloseWarning("Unable to save your new picture. Please try again");
        // The 500 meets one request only: the second attempt below succeeds with nothing reset.
        Assert.False(Shows("new photo") || Log.Has("CHANGE_PLAYERS_AVATAR"));

        ChangePhoto();
        Await(() => Log.Has("CHANGE_PLAYERS_AVATAR"));
        using var stored = Texture.Decode(Cloud.Read($"/pictures/{Kim}"))!;
        Assert.Equal((40, true), (stored.Width, Shows("new photo")));
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "Images")));
        Tap("Add to game");
        AssertNoBreaches();
    }

    [Fact]
    public void A_new_picture_stays_with_a_player_who_is_added_at_the_second_attempt()
    {
        Arena.Tell("player kim leave");
        Arena.Tell("refuse ENTER_PLAYER_TO_ARENA");
        SignInPlayer("kim", "1111");
        ChangePhoto();
        Await(() => Log.Has("CHANGE_PLAYERS_AVATAR"));
        Tap("Add to game");
        // One tap has to be enough although the arena refuses an entry, so the second attempt is
        // the program's own.
        Await(() => DeckOf(Kim) is not null);

        Tap(View.BtnPlayerIcon);
        Tap("Use camera");
        Tap("Cancel");
        Assert.True(Shows("new photo"));
    }

    [Fact]
    public void A_picture_that_is_still_on_its_way_at_the_time_out_reaches_the_arena()
    {
        SignInPlayer("kim", "1111");
        Cloud.Tell("trouble", new { kind = "Slow", path = "/api/v1/velkan/avatar", seconds = 3 });
        ChangePhoto();
        // The file, 1001.jpg for kim, proves that the change is under way before the clock moves
        // on.
        Await(() => File.Exists(Path.Combine(Folder, "Images", $"{Kim}.jpg")));
        Assert.True(Shows("Saving your picture..."));
        Driver.Seconds(9);
        Current<LoginSceneController>();

        Await(() => Log.Has("CHANGE_PLAYERS_AVATAR"));
        using var stored = Texture.Decode(Cloud.Read($"/pictures/{Kim}"))!;
        Assert.Equal(40, stored.Width);
    }

    private void ChangePhoto()
    {
        AwaitButton("Add to game");
        TakeFromAlbum(View.BtnPlayerIcon);
    }

    /// <summary>
    /// The list stays null until the pool answers, which tells "no answer yet" from "in no deck".
    /// Exactly one match gives a number: [3] gives 3, while [] and [2, 3] both give null.
    /// </summary>
    private int? DeckOf(int playerId)
    {
        int[]? decks = null;
        CorranGateway.Instance.PlayersPool.GetPlayersInPool().AddListener(new(
            pool => decks = [.. pool.Keys.Where(deck => pool[deck].Exists(player => player.Profile.Id == playerId))], null));
        Await(() => decks is not null);
        return decks is [var only] ? only : null;
    }
}
