/*
 * Shows a player's profile against a scripted arena and checks how the player enters and leaves
 * the pool, what is told of failures, and when the screen closes by itself. The constructor starts
 * the application and lets the arena accept entries; a test that needs another answer sets it
 * before ShowProfile, since opening the profile already sends the request to enter. Arena.Count
 * and Arena.Last then tell what was sent. Two further tests check the text about unlocked rewards
 * without any screen.
 */
using System.IO;
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The profile's dealings with the pool, and its time-out.</summary>
public sealed class ProfileTests : ScriptedTest
{
    private const string NotAdded = "Unable to add you to the waiting list. Please ask the staff";
    private const int Visitor = 12;

    public ProfileTests()
    {
        StartApplication();
        Arena.Accept(ENTER_PLAYER_TO_ARENA);
    }

    [Fact]
    public void Touches_and_keys_keep_the_profile_open_and_eight_idle_seconds_leave_the_player_in_the_pool()
    {
        ShowProfile();
        Assert.True(Shows("Nightjar") && Shows("Ilva Morrend") && Shows("K/D: 3.50") && Shows("250 xp") && !Shows(NotAdded));

        // Each wait of 7 seconds is below the limit of eight, and the tap and the key restart it.
        // After the last wait 1.5 more seconds make 8.5, and the profile closes.
        Driver.Seconds(7);
        Driver.TapAt(Driver.MiddleOf(Driver.Find("250 xp")));
        Driver.Seconds(7);
        Driver.Press(Key.Other);
        UIManager.ShowWarningDialog("For Nightjar");
        Driver.Seconds(7);
        Current<ProfileSceneController>();

        Driver.Seconds(1.5);
        Current<LoginSceneController>();
        Assert.False(Shows("For Nightjar"));
        // Running out of time sends no removal, unlike back, so the player stays in the pool.
        Assert.Equal((1, 0), (Arena.Count(ENTER_PLAYER_TO_ARENA), Arena.Count(REMOVE_PLAYERS_FROM_POOL)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Back_takes_the_player_out_and_he_is_told_what_the_arena_did_not_do(bool isAccepted)
    {
        // With true, both entry and removal succeed and nothing may be told. With false, the entry
        // is refused and the removal gets no accepting script, so a message is due at each step.
        if (isAccepted) Arena.Accept(REMOVE_PLAYERS_FROM_POOL);
        else Arena.Refuse(ENTER_PLAYER_TO_ARENA);
        ShowProfile();
        Assert.NotEqual(isAccepted, Shows(NotAdded));
        // The player is put into the pool after the refusal was shown, so back has somebody to
        // take out.
        if (!isAccepted) PutIntoPool();

        Press(Key.Escape);
        Await<LoginSceneController>();
        Assert.Equal([Visitor], Arena.Last<RemovePlayersFromPoolRequest>().PlayerIds);
        Assert.NotEqual(isAccepted, Shows("Unable to take you off the waiting list. Please tell the staff"));
    }

    [Fact]
    public void Where_an_answer_is_lost_the_pool_tells_whether_the_player_waits()
    {
        Arena.Ignore(ENTER_PLAYER_TO_ARENA);
        // The pool already lists the visitor when the entry goes unanswered, so no failure may be
        // shown.
        PutIntoPool();
        ShowProfile();
        Assert.False(Shows(NotAdded));

        // The removal has no script of its own here, so the outcome has to be read from the answer
        // about the pool.
        Arena.Accept(GET_PLAYERS_IN_POOL);
        Press(Key.Escape);
        Await<LoginSceneController>();
        Assert.False(Shows("OK"));
    }

    [Fact]
    public void Add_to_game_tries_again_until_the_arena_has_the_player()
    {
        Arena.Refuse(ENTER_PLAYER_TO_ARENA);
        ShowProfile();
        Tap("Add to game");
        // Opening the profile sent the first request and the tap the second.
        Assert.Equal((2, true), (Arena.Count(ENTER_PLAYER_TO_ARENA), Shows(NotAdded)));

        Arena.Accept(ENTER_PLAYER_TO_ARENA);
        Tap("Add to game");
        Assert.Equal((3, false), (Arena.Count(ENTER_PLAYER_TO_ARENA), Shows(NotAdded)));
        // The arena has the player by now, so this tap only leaves the screen, and the count stays
        // at 3.
        Tap("Add to game");
        Await<LoginSceneController>();
        Assert.Equal(3, Arena.Count(ENTER_PLAYER_TO_ARENA));
    }

    [Fact]
    public void Who_is_added_by_the_staff_keeps_the_deck_that_they_gave_him()
    {
        Arena.Refuse(ENTER_PLAYER_TO_ARENA);
        ShowProfile();
        // The roster is asked for index 11, which is the player with number 12.
        var player = new PlayerInPoolDto { Profile = SampleRoster.MakeProfile(Visitor - 1) };
        Notify(new PlayerAddedToPoolNotification { Player = player, DeckId = 2 });
        Assert.False(Shows(NotAdded));

        Tap("Add to game");
        Await<LoginSceneController>();
        // The one request is the refused one from opening the profile. Another would put the
        // player in again over the staff's choice of deck.
        Assert.Equal(1, Arena.Count(ENTER_PLAYER_TO_ARENA));
    }

    /// <summary>
    /// A refused entry is no failure while player 12 is in a team of a game that is initiated or
    /// playing. It is one after the game is over, or if the team holds player 13 instead.
    /// </summary>
    [Theory]
    [InlineData(Visitor, GameStateDto.Initiated, false)]
    [InlineData(Visitor, GameStateDto.Playing, false)]
    [InlineData(Visitor, GameStateDto.GameOver, true)]
    [InlineData(Visitor + 1, GameStateDto.Playing, true)]
    public void Who_is_in_a_team_already_is_told_of_no_failure(int playerInTeam, GameStateDto game, bool isTold)
    {
        Arena.Refuse(ENTER_PLAYER_TO_ARENA);
        Arena.Game = Game("game", game, Team("red"), Team("blue", Player(playerInTeam)));
        ShowProfile();
        Assert.Equal(isTold, Shows(NotAdded));
    }

    /// <summary>
    /// Semicolons part the levels and commas the rewards. In the third case levels 2 and 3 are
    /// empty, so level 3 falls back to the pistol of level 1. In the second, rifle belongs to level
    /// 3, which a player of level 2 has not reached. In the last, level 9 takes the second and
    /// highest entry and skips the empty name.
    /// </summary>
    [Theory]
    [InlineData(0, "pistol", null)]
    [InlineData(2, ";;rifle", null)]
    [InlineData(3, "pistol;;;rifle", "Unlocked Pistol")]
    [InlineData(9, "medic;pistol,rifle,,shotgun", "Unlocked Pistol, Rifle and Shotgun")]
    public void The_rewards_are_those_of_the_highest_level_reached_that_has_any(int level, string levels, string? text) =>
        Assert.Equal(text, ProfileSceneReadyState.GetRankingsTextDescription(new Levels(levels), level));

    /// <summary>
    /// "Unlocked " has 9 characters, and 141 more make 150, after which the dots follow. The 142nd
    /// letter is the first one too many.
    /// </summary>
    [Fact]
    public void A_long_list_of_rewards_is_cut() => Assert.Equal(
        $"Unlocked {new string('A', 141)}...", ProfileSceneReadyState.GetRankingsTextDescription(new Levels(new string('A', 142)), 1));

    [Fact]
    public void The_album_does_not_stay_open_for_the_next_player()
    {
        using (var photo = new Texture(40, 40)) File.WriteAllBytes(Path.Combine(Folders.Pictures, "me.png"), photo.EncodePng());
        ShowProfile();
        Tap(Current<ProfileSceneController>().View.BtnPlayerIcon);
        Tap("Use album");
        Await("me.png");

        // An open album does not stretch the limit of eight seconds.
        Driver.Seconds(9);
        Current<LoginSceneController>();
        Assert.False(Shows("me.png"));
        AwaitButton("Log In");
    }

    [Fact]
    public void A_player_has_time_to_pose_but_the_camera_does_not_stay_open_for_the_next()
    {
        ShowProfile();
        Tap(Current<ProfileSceneController>().View.BtnPlayerIcon);
        Tap("Use camera");
        // 18 seconds are far beyond the usual eight, so the camera has a longer limit. Opening it
        // again starts that limit anew: 18 seconds pass once more, and 3 further ones, 21 in all,
        // close it.
        Driver.Seconds(18);
        Tap("Cancel");
        Tap(Current<ProfileSceneController>().View.BtnPlayerIcon);
        Tap("Use camera");
        Driver.Seconds(18);
        Assert.True(Shows("Take"));

        Driver.Seconds(3);
        Current<LoginSceneController>();
        Assert.False(Shows("Take"));
    }

    /// <summary>
    /// Makes the arena's pool hold the visitor without any request from the tablet.
    /// </summary>
    private void PutIntoPool() => SampleRoster.FillPool(Arena, [Visitor - 1], static _ => 2);

    private void ShowProfile()
    {
        // These figures appear on the screen: 250 as the xp, and 7 and 2 as a K/D of 3.50.
        var player = SampleWaivers.Player(new PlayerArenaProfile(0, 250, 500, 1, 1, 7, 2, 40, membership: false));
        Open<ProfileSceneController>(new ProfileSceneController.InputParams(player, AccountConfirmed: true));
    }

    /// <summary>
    /// Hands ready-made levels to the code that writes the reward text, filled from a short string.
    /// </summary>
    private sealed class Levels : PagingProxy<ArenaLevelRankingInfo>
    {
        /// <summary>
        /// Levels are numbered from 1 by their place. Splitting an empty piece still yields one
        /// empty name, so a level without rewards holds a single nameless reward and not an empty
        /// list.
        /// </summary>
        public Levels(string levels) => Values.AddRange(levels.Split(';').Select(static (rewards, index) =>
            new ArenaLevelRankingInfo([.. rewards.Split(',').Select(name => new ArenaRankingInfo(name, index + 1, false))], index + 1)));

        /// <summary>
        /// The values are complete once the constructor has run, so there is nothing to fetch.
        /// </summary>
        protected override void ExecuteCommand(int index) { }
    }
}
