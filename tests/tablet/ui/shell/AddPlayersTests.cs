/*
 * Tests how players are ticked, searched, sorted and added in the panel, and how it copes with a
 * player register that fails to arrive. The constructor scripts the register, goes to the team
 * assignment and listens to the panel. Tests open the panel, tap, and compare the nicknames
 * collected in _added with the expected ones. The scripted answer refers to the same _register
 * list throughout, so entries added later are part of later answers.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The add-players panel, as the team assignment uses it. Player 1 is in the game.</summary>
public sealed class AddPlayersTests : ScriptedTest
{
    /// <summary>
    /// The guests are out of order on purpose: the lists on screen are sorted, while added players
    /// come in the order of this list.
    /// </summary>
    private readonly List<PlayerArenaProfileDto> _register =
    [
        Account(1, "In the game", "Al"), Account(30, "Zed", "Ann"), Account(31, "Bob", "Cy"), Account(32, "Jordan (JJ)", "Bo"),
        .. new[] { 10, 2, 4, 3, 5 }.Select(Guest),
    ];

    private string _added = "";

    public AddPlayersTests()
    {
        Arena.Answers[GET_PLAYERS_IN_ARENA] = request => new GetPlayersInArenaResponse { Id = request.Id, Players = _register };
        OpenMenu(SampleLiveGame.Make(GameStateDto.Initiated, teams: 1, playersInTeam: 1));
        Tap("Manage active games");
        AwaitButton("Add more");
        Tap("On Deck");
        // The panel belongs to the current screen, so the listener can be added only after the
        // team assignment is open.
        Panel.OnPlayersAdded.Add(players => _added = string.Join(", ", players.Select(static player => player.Nickname)));
    }

    private static AddPlayersComponent Panel => Current<AdminUsersSceneController>().View.AddPlayersSubview.AddPlayersComponent;

    /// <summary>
    /// Player 1 is missing from the list, being in the game already. By first name, Ann, Bo and Cy
    /// put Zed first.
    /// </summary>
    [Fact]
    public void Ticks_outlast_search_order_and_tab_and_a_number_ticks_further_guests()
    {
        OpenPanel();
        AwaitList("Bob, Jordan (JJ), Zed");
        Choose("Nickname", "First name");
        AwaitList("Zed, Jordan (JJ), Bob");
        Tap("Zed");
        // The bracket is taken literally and the case is ignored, so Jordan (JJ) is found.
        Retype("Search", "(j");
        AwaitList("Jordan (JJ)");
        Retype("Search", "guest");
        Choose("First name", "Nickname");
        Tap("Guests");
        // Guest 10 comes after Guest 5, so numbers within names are compared as numbers.
        AwaitList("Guest 2, Guest 3, Guest 4, Guest 5, Guest 10", PlayerKind.Guest);
        Assert.True(Shows("Visitor"));
        Tap("Guest 3");
        Tap("Select");
        Retype("number of guests", "-x1");
        Tap("Select");
        DoubleTap("Select");
        Assert.False(Panel.View.SelectAllToggleGuests.IsOn);

        Tap("Add");
        // The taps on Select tick two further guests, 2 and 4, passing over the 3 ticked by hand.
        // The result is in register order, 2, 4, 3.
        Assert.Equal("Zed, Guest 2, Guest 4, Guest 3", _added);
    }

    [Fact]
    public void Select_all_acts_on_what_is_found_and_turns_itself_on_but_not_off()
    {
        OpenPanel();
        // The third tap completes the ticks and turns Select all on. The fourth takes Bob's tick
        // away, and Select all stays on.
        foreach (var name in new[] { "Bob", "Zed", "Jordan (JJ)", "Bob" }) Tap(name);
        Assert.True(Panel.View.SelectAllToggleVelkans.IsOn);
        Tap("Guests");
        Tap("Select all");
        Tap("Velkans");
        // With a search the toggle goes by the rows found: off for the unticked Bob, on for the
        // ticked Zed.
        foreach (var (search, found, isTicked) in new[] { ("b", "Bob", false), ("z", "Zed", true) })
        {
            Retype("Search", search);
            AwaitList(found);
            Assert.Equal(isTicked, Panel.View.SelectAllToggleVelkans.IsOn);
        }
        // Zed alone is listed now, so this unticks him and leaves Jordan and the guests as they
        // are.
        Tap("Select all");

        var news = 0;
        new Lifetime().Listen(Current<AdminUsersSceneController>().Model!.CurrentUsersProxy, () => news++);
        Tap("Add");
        Assert.Equal("Jordan (JJ), Guest 10, Guest 2, Guest 4, Guest 3, Guest 5", _added);
        // once for all of them, and as the screen comes back
        Assert.Equal(2, news);
    }

    [Fact]
    public void Nothing_of_one_use_reaches_the_next()
    {
        OpenPanel();
        Tap("Select all");
        Panel.View.SearchSortControl.SearchInput.Value = "o";
        Driver.Frames();
        Press(Key.Escape);
        // Gives a search still under way time to arrive, so that the empty list below is a lasting
        // one.
        Driver.Seconds(1);
        Assert.True(Shows("Team assignment"));
        Assert.Equal("", Listed(PlayerKind.Velkan));

        OpenPanel();
        AwaitList("Bob, Jordan (JJ), Zed");
        Assert.False(Panel.View.SelectAllToggleVelkans.IsOn);
        Tap("Bob");
        Tap("Add");
        Assert.Equal("Bob", _added);
    }

    [Fact]
    public void A_register_that_does_not_come_is_told_once_and_asked_for_again()
    {
        Arena.Hold(GET_PLAYERS_IN_ARENA);
        Tap("Add more");
        Assert.True(Shows("Loading...") && !CanTap("Add"));
        Tap("Cancel");
        // The panel is opened a second time while the first request is still unanswered. The
        // failure must nevertheless bring a single warning.
        Tap("Add more");
        Fail(GET_PLAYERS_IN_ARENA);
        CloseWarning("Unable to load players in arena");
        Await("No players");
        // Goes just past the pause after which the request is sent again.
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);

        // more than one frame takes in
        _register.AddRange(Enumerable.Range(100, 4500).Select(Guest));
        AnswerSecondAttempt(GET_PLAYERS_IN_ARENA);
        AwaitButton("Add");
        Await("Zed");
        // The five guests of the start and the 4500 added ones.
        Assert.Equal(4505, Panel.View.ScrollAdapterGuests.List.Count);
    }

    private static VelkanArenaProfileDto Account(int id, string nickname, string firstName) =>
        new() { Id = id, Nickname = nickname, FirstName = firstName };

    private static GuestArenaProfileDto Guest(int id) => new() { Id = id, Nickname = $"Guest {id}", LastName = "Visitor" };

    /// <summary>
    /// Reads the data behind the list instead of the texts on screen, so rows scrolled out of view
    /// count too.
    /// </summary>
    private static string Listed(PlayerKind kind) =>
        string.Join(", ", Panel.View.ListOf(kind).Params.Data!.Select(static row => row.Player.Nickname));

    private void AwaitList(string nicknames, PlayerKind kind = PlayerKind.Velkan) =>
        Await(() => Listed(kind) == nicknames, what: nicknames);

    /// <summary>
    /// Add can not be tapped while the register is loading, so waiting for it means that the list
    /// is there.
    /// </summary>
    private void OpenPanel()
    {
        Tap("Add more");
        AwaitButton("Add");
    }
}
