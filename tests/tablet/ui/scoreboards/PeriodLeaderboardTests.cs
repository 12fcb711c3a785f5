/*
 * Checks the boards for a day, a week, a month and a session, from the set-up screen to the rows.
 * OpenBuilder scripts the arena's answers, opens the menu and taps a kind; the set-up screen then
 * loads the first page of the period, and Start stays disabled until there are rows. The tests
 * read the shown period, the requests that reached the arena and the list of the open board. A
 * test that needs another time zone, culture or starting time sets it before OpenBuilder.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>Today is Thursday, 5 March 2026, 12:00 universal time, and the leaderboards renew at 03:00 universal time.</summary>
public sealed class PeriodLeaderboardTests : BoardTest
{
    private static ScoreboardManageSceneView Builder => Current<ScoreboardManageSceneController>().View;
    private static LeaderboardScrollAdapter Rows => Current<LeaderboardController>().View.ScrollAdapter;

    /// <summary>
    /// The latest page asked for, whether by the set-up screen or by an open board.
    /// </summary>
    private GetArenaDateLeaderboardDataRequest LastPage => Arena.Last<GetArenaDateLeaderboardDataRequest>();

    /// <summary>
    /// The reset at 03:00 universal time is 05:00 in Athens and 22:00 of the day before in Bogota.
    /// The month ends at 06:00 in Athens because summer time begins there in late March. The end
    /// sent to the arena is universal time, the same for both zones.
    /// </summary>
    [Theory]
    [InlineData("Europe/Athens", "Day", "3/5/2026 05:00 - 3/6/2026 05:00", "2026-03-06 03:00:00")]
    [InlineData("America/Bogota", "Day", "3/4/2026 22:00 - 3/5/2026 22:00", "2026-03-06 03:00:00")]
    [InlineData("Europe/Athens", "Week", "3/2/2026 05:00 - 3/9/2026 05:00", "2026-03-09 03:00:00")]
    [InlineData("Europe/Athens", "Month", "3/1/2026 05:00 - 4/1/2026 06:00", "2026-04-01 03:00:00")]
    public void A_period_runs_from_reset_to_reset_in_local_time(string zone, string kind, string shown, string sentEnd)
    {
        Driver.SetTimeZone(zone);
        OpenBuilder(kind);

        Assert.True(Shows(shown), Driver.Describe());
        // Seven decimals show the end to the tick, so an end just short of the reset would fail.
        // The first page starts at 0 and asks for 30 rows.
        Assert.Equal($"{sentEnd}.0000000 0 30", $"{LastPage.PeriodEnd:yyyy-MM-dd HH:mm:ss.fffffff} {LastPage.Offset} {LastPage.Limit}");
        Assert.True(CanTap("Start"));
        // The running period is the newest, so there is nothing to go on to.
        Assert.False(CanTap("next period"));
    }

    /// <summary>
    /// The first day is cut at its start: it runs from 14:30, when the leaderboard began, to the
    /// next reset, and nothing comes before it. A date outside the range is refused with a warning
    /// and blocks Start until the calendar is cancelled, which brings the earlier choice back.
    /// </summary>
    [Fact]
    public void Days_are_offered_since_the_leaderboard_began()
    {
        var start = new DateTime(2026, 3, 4, 14, 30, 0);
        OpenBuilder("Day", () => Arena.AnswerSummary(start, start, start));
        Tap("previous period");
        Assert.True(Shows("3/4/2026 14:30 - 3/5/2026 03:00"));
        Assert.False(CanTap("previous period"));

        Tap("open calendar");
        Assert.Null(Driver.FindTappable("arena wifi"));
        Tap("17");
        Tap("Select");
        CloseWarning("Selected date 3/17/2026 is out of available range");
        Assert.False(CanTap("Start"));
        Tap("Cancel");
        Assert.True(CanTap("Start"));

        Tap("open calendar");
        Builder.Calendar.Date = new DateTime(2026, 3, 5);
        Tap("Select");
        Tap("Start");
        Assert.True(Shows("Daily Leaderboard") && Shows("3/5/2026"));
    }

    /// <summary>
    /// A leaderboard that began at 01:00 has a first day of two hours, up to the reset at 03:00 on
    /// the same date.
    /// </summary>
    [Fact]
    public void Results_from_before_the_first_reset_have_a_day_of_their_own()
    {
        var start = new DateTime(2026, 3, 5, 1, 0, 0);
        OpenBuilder("Day", () => Arena.AnswerSummary(start, start, start));
        Assert.True(Shows("3/5/2026 03:00 - 3/6/2026 03:00"));
        Tap("previous period");
        Assert.True(Shows("3/5/2026 01:00 - 3/5/2026 03:00"));
        Assert.False(CanTap("previous period"));
    }

    /// <summary>
    /// The clock stands at 02:00 on Monday, 1 June, an hour before the reset, so the day, the week
    /// and the month of May are all still running.
    /// </summary>
    [Theory]
    [InlineData("Day", "5/31/2026 03:00 - 6/1/2026 03:00")]
    [InlineData("Week", "5/25/2026 03:00 - 6/1/2026 03:00")]
    [InlineData("Month", "5/1/2026 03:00 - 6/1/2026 03:00")]
    public void Until_the_reset_a_board_opens_on_the_period_that_still_runs(string kind, string shown)
    {
        Driver.Time.Advance(new DateTime(2026, 6, 1, 2, 0, 0) - Clock.UtcNow);
        OpenBuilder(kind);
        Assert.True(Shows(shown), Driver.Describe());
        Assert.False(CanTap("next period"));
    }

    /// <summary>
    /// A start with Z is universal and one without is local, so the first two cases mean the same
    /// moment: 01:00Z is 17:00 in Los Angeles. The fourth start is the smallest DateTime, which the
    /// negative offset of New York cannot move further back. The week in Tokyo is shown whole, from
    /// 12:00 on 2 March, though its leaderboard began only half an hour ago.
    /// </summary>
    [Theory]
    [InlineData("America/Los_Angeles", "Day", "2026-03-06T01:00Z", "2026-03-06T02:00Z", "3/5/2026 17:00 - 3/5/2026 19:00")]
    [InlineData("America/Los_Angeles", "Day", "2026-03-05T17:00", "2026-03-06T02:00Z", "3/5/2026 17:00 - 3/5/2026 19:00")]
    [InlineData("America/Los_Angeles", "Day", "2026-03-06T04:00Z", "2026-03-06T05:00Z", "3/5/2026 20:00 - 3/6/2026 19:00")]
    [InlineData("America/New_York", "Day", "0001-01-01T00:00Z", "2026-03-06T02:00Z", "3/4/2026 22:00 - 3/5/2026 22:00")]
    [InlineData("Asia/Tokyo", "Week", "2026-03-09T08:00", "2026-03-08T23:30Z", "3/2/2026 12:00 - 3/9/2026 12:00")]
    public void There_is_a_board_from_the_first_hour(string zone, string kind, string began, string now, string shown)
    {
        // RoundtripKind keeps Z as universal time instead of converting it to local. Subtracting
        // dates ignores their kind, so the current time has to be given with Z.
        static DateTime Parse(string time) => DateTime.Parse(time, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
        Driver.SetTimeZone(zone);
        Driver.Time.Advance(Parse(now) - Clock.UtcNow);
        var start = Parse(began);
        OpenBuilder(kind, () => Arena.AnswerSummary(start, start, start));
        Assert.True(Shows(shown), Driver.Describe());
    }

    /// <summary>
    /// Going back and then forward again ends on the running period, which counts as no choice, so
    /// the set-up screen moves on with the clock from 5 March to 5 April. After one step back the
    /// older period is kept, even when another 31 days have passed.
    /// </summary>
    [Theory]
    [InlineData("Day", "4/5/2026 03:00 - 4/6/2026 03:00", "4/4/2026 03:00 - 4/5/2026 03:00")]
    [InlineData("Week", "3/30/2026 03:00 - 4/6/2026 03:00", "3/23/2026 03:00 - 3/30/2026 03:00")]
    [InlineData("Month", "4/1/2026 03:00 - 5/1/2026 03:00", "3/1/2026 03:00 - 4/1/2026 03:00")]
    public void A_month_later_a_board_opens_on_the_running_period_unless_an_older_one_was_chosen(string kind, string running, string older)
    {
        OpenBuilder(kind);
        Tap("previous period");
        Tap("next period");
        ReturnAMonthLater();
        Assert.True(Shows(running), Driver.Describe());

        Tap("previous period");
        ReturnAMonthLater();
        Assert.True(Shows(older), Driver.Describe());

        void ReturnAMonthLater()
        {
            Tap("Start");
            Driver.Time.Advance(TimeSpan.FromDays(31));
            Tap("back");
        }
    }

    /// <summary>
    /// Picking the 6th in the calendar on the 6th means the running day and does not fix the date:
    /// a day later, tapping Day shows the 7th.
    /// </summary>
    [Fact]
    public void A_day_that_began_while_the_set_up_was_open_is_no_choice_either()
    {
        OpenBuilder("Day");
        Driver.Time.Advance(TimeSpan.FromDays(1));
        foreach (var name in new[] { "open calendar", "6", "Select" }) Tap(name);
        Assert.True(Shows("3/6/2026 03:00 - 3/7/2026 03:00"), Driver.Describe());
        Driver.Time.Advance(TimeSpan.FromDays(1));
        Tap("Day");
        Assert.True(Shows("3/7/2026 03:00 - 3/8/2026 03:00"), Driver.Describe());
    }

    /// <summary>
    /// Both lists go back to the period in which the leaderboard began. A start at 02:00 on Monday,
    /// 2 March, is an hour before the reset and still belongs to week 9; in the same way 02:00 on 1
    /// March belongs to February.
    /// </summary>
    [Theory]
    [InlineData("Week", "2026-02-18", "Week 10 3/2/2026 - 3/9/2026, Week 9 2/23/2026 - 3/2/2026, Week 8 2/16/2026 - 2/23/2026")]
    [InlineData("Week", "2026-03-02T02:00Z", "Week 10 3/2/2026 - 3/9/2026, Week 9 2/23/2026 - 3/2/2026")]
    [InlineData("Month", "2025-12-15", "March 2026, February 2026, January 2026, December 2025")]
    [InlineData("Month", "2026-03-01T02:00Z", "March 2026, February 2026")]
    public void Weeks_and_months_are_listed_newest_first(string kind, string began, string titles)
    {
        var start = DateTime.Parse(began, CultureInfo.InvariantCulture);
        OpenBuilder(kind, () => Arena.AnswerSummary(start, start, start));

        Assert.Equal(titles, string.Join(", ", Builder.WeeklyMonthDropdown.Options.Select(static option => option.Text)));
    }

    [Theory]
    [InlineData("Week")]
    [InlineData("Month")]
    public void Periods_keep_their_Gregorian_dates_in_a_country_with_another_calendar(string kind)
    {
        // The default calendar of this culture is not Gregorian and would write the year as 1447.
        CultureInfo.CurrentCulture = new CultureInfo("ar-SA");
        OpenBuilder(kind, () => Arena.AnswerSummary(default, weekly: new DateTime(2026, 2, 18), monthly: new DateTime(2026, 1, 15)));

        Assert.Contains("2026", Builder.WeeklyMonthDropdown.Options[0].Text);
    }

    [Fact]
    public void A_day_never_takes_the_rows_of_the_week_that_ends_with_it()
    {
        OpenBuilder("Day");
        // Four steps back from 5 March lead to the day from 1 to 2 March, which ends at the same
        // reset as the previous week. The end alone therefore cannot tell the two sets of rows
        // apart; the type has to count as well.
        for (var day = 5; day > 1; day--) Tap("previous period");
        Tap("Week");
        Tap("previous period");
        var endOfWeek = LastPage.PeriodEnd;

        Arena.Hold(GET_DATE_LEADERBOARD_DATA);
        Tap("Day");
        Assert.Equal((DateLeaderboardRequestTypeDto.Daily, endOfWeek), (LastPage.LeaderboardType, LastPage.PeriodEnd));
        // Changing another setting while the rows are on their way must not enable Start with the
        // rows of the week.
        Tap(Builder.TglAutoScroll);
        Assert.False(CanTap("Start"));

        Reply(GET_DATE_LEADERBOARD_DATA);
        Assert.True(CanTap("Start"));
    }

    /// <summary>
    /// A null answer stands for an arena that stays silent; the others arrive but bring an error or
    /// nothing to show. Silence is followed by a repeated request after the pause, while after an
    /// answer the test asks again by tapping Week.
    /// </summary>
    [Theory]
    [InlineData(GET_LEADERBOARD_SUMMARY, null, "Unable to load leaderboard summary")]
    [InlineData(GET_LEADERBOARD_SUMMARY, "'RenewalTime':180,'LeaderboardTypeToPeriodStartAt':{}", "Unable to load leaderboard summary")]
    [InlineData(GET_DATE_LEADERBOARD_DATA, null, "Unable to load leaderboard data")]
    [InlineData(GET_DATE_LEADERBOARD_DATA, "'Error':'Database is away'", "Database is away")]
    [InlineData(GET_DATE_LEADERBOARD_DATA, "'PlayersData':[]", "No data for the selected period to show")]
    public void A_period_without_rows_says_why_and_is_asked_for_again(CorranCustomerRequestType request, string? answer, string warning)
    {
        OpenBuilder("Week", () =>
        {
            if (answer is null) Arena.Ignore(request);
            else Arena.Answer(request, answer);
        });
        CloseWarning(warning);
        Tap(Builder.TglAutoScroll);
        Assert.False(CanTap("Start"));

        Arena.AnswerPeriods(rows: 5);
        if (answer is null) Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.5);
        else Tap("Week");
        AwaitButton("Start");
    }

    [Fact]
    public void A_period_chosen_during_an_outage_gets_its_rows_afterwards()
    {
        OpenBuilder("Week");
        Arena.Game = null;
        LinkGoesDown();
        LinkComesBack();
        Tap("Close");
        LinkGoesDown();
        Tap("Close");
        Tap("previous period");
        CloseWarning(LoadLeaderboardDataCommand.DefaultError);
        // The wait lets attempts fall into the outage; the request has to go on until the link is
        // back.
        Driver.Seconds(5);

        LinkComesBack();
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.5);
        AwaitButton("Start");
    }

    /// <summary>
    /// The 75 rows come as pages of 30, 30 and 15. The set-up screen loads offset 0, the board adds
    /// 30 when it opens, and scrolling to row 50 brings 60. Each return to the set-up screen asks
    /// for offset 0 anew, so the second visit also opens with 60 rows and not 75.
    /// </summary>
    [Fact]
    public void Rows_come_in_pages_at_every_visit()
    {
        OpenBuilder("Month");
        for (var visit = 0; visit < 2; visit++)
        {
            Tap("Start");
            Assert.True(Shows("Monthly Leaderboard") && Shows("March 2026"));
            Assert.Equal(60, Rows.List.Count);

            Rows.List.ScrollTo(50);
            Settle();
            Assert.Equal(Enumerable.Range(1, 75), Rows.Params.Data!.Select(static row => row.Place));
            Tap("back");
        }
        Assert.Equal(
            [0, 30, 60, 0, 30, 60, 0], Arena.Requests.OfType<GetArenaDateLeaderboardDataRequest>().Select(static page => page.Offset));
    }

    /// <summary>
    /// A past day is loaded again and falls from 12 rows to 3, as does the running week. A past
    /// week keeps its 12.
    /// </summary>
    [Theory]
    [InlineData("Day", true, 3)]
    [InlineData("Week", false, 3)]
    [InlineData("Week", true, 12)]
    public void New_statistics_reload_a_day_and_a_period_that_still_runs(string kind, bool isPast, int rows)
    {
        OpenBuilder(kind, () => Arena.AnswerPeriods(rows: 12));
        if (isPast) Tap("previous period");
        Tap("Start");

        Arena.AnswerPeriods(rows: 3);
        Notify(new GameStatisticUploadedNotification());

        Assert.Equal(rows, Rows.List.Count);
    }

    [Fact]
    public void A_board_begins_with_the_results_that_came_while_it_was_set_up()
    {
        OpenBuilder("Week", () => Arena.AnswerPeriods(rows: 3));
        Arena.AnswerPeriods(rows: 12);
        Notify(new GameStatisticUploadedNotification());
        // The set-up screen gets the time of a pause to fetch the new rows before the board takes
        // them over.
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        Tap("Start");
        Assert.Equal(12, Rows.List.Count);
    }

    /// <summary>
    /// Only the last session of each entry counts, so the 999 is left out. The three entries of A
    /// add up to 35 points and 8 kills to 3 deaths, which is 2.67; his streak is the longest, 4,
    /// and his accuracy is 40, not the mean of 40, 90 and 0. N has no session and no row. B and C
    /// have equal results but get places of their own, 2 and 3.
    /// </summary>
    [Fact]
    public void A_session_sums_each_players_games_and_follows_the_arena()
    {
        static JoinedPlayerDto Played(char letter, int score, int kills = 0, int deaths = 0, int accuracy = 0) =>
            Player(letter, JoinedPlayerInGameStateDto.Playing,
                new PlayerSessionDto { Score = 999 },
                new PlayerSessionDto { Score = score, Kills = kills, Deaths = deaths, Accuracy = accuracy, MaxConsecutiveKills = kills });
        List<JoinedPlayerDto> players =
        [
            Played('B', 7), Played('A', 10, 3, 1, accuracy: 40), Player('N', JoinedPlayerInGameStateDto.Playing), Played('C', 7),
            Played('A', 20, 4, 2, accuracy: 90), Played('A', 5, 1),
        ];
        Arena.Answers[GET_PREVIOUS_SESSION] = request => new GetPreviousSessionResponse { Id = request.Id, Players = players };
        OpenBuilder("Session ranking");
        Tap("Start");

        Assert.True(Shows("On Session Leaderboard"));
        Assert.Equal(["1 A 35 8/3 2.67 40% 4", "2 B 7 0/0 0 0% 0", "3 C 7 0/0 0 0% 0"], Rows.Params.Data!.Select(static row =>
            $"{row.Place} {row.Nickname} {row.Score} {row.Kills}/{row.Deaths} {row.KillsDeaths} {row.Accuracy}% {row.LongestStreak}"));

        // The scripted answer reads this variable at each request, so the reload after the
        // notification gets the empty list.
        players = [];
        Notify("SESSION_CHANGED");
        Assert.True(Shows("Nobody has played yet") && !Shows("A"));
    }

    [Fact]
    public void Equal_scores_of_a_session_are_ranked_by_kills_to_deaths_then_streak_then_accuracy()
    {
        static JoinedPlayerDto Played(char letter, int kills, int streak, int accuracy) => Player(letter, JoinedPlayerInGameStateDto.Ended,
            new PlayerSessionDto { Score = 5, Kills = kills, Deaths = 1, MaxConsecutiveKills = streak, Accuracy = accuracy });

        // The players are passed in the reverse of the expected order, so a sort that left equal
        // scores as they came would give DCBA. B beats C by streak although C is more accurate.
        var rows = SessionRanking.Of([Played('D', 2, 1, 20), Played('C', 2, 1, 30), Played('B', 2, 2, 10), Played('A', 3, 0, 0)]);

        Assert.Equal("ABCD", string.Concat(rows.Select(static row => row.Nickname)));
    }

    [Fact]
    public void A_session_that_does_not_load_says_so_and_can_be_left()
    {
        OpenBuilder("Session ranking");
        Scoreboard.ShowPregameScreen = false;
        Arena.Ignore(GET_PREVIOUS_SESSION);
        Tap("Start");
        Await("Unable to load leaderboard data");

        Press(Key.Escape);
        Await<ScoreboardManageSceneController>();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_page_that_does_not_come_is_asked_for_again(bool doesLinkDrop)
    {
        OpenBuilder("Day", () => Arena.AnswerPeriods(rows: 12));
        Tap("Start");
        Arena.Hold(GET_DATE_LEADERBOARD_DATA);
        Notify(new GameStatisticUploadedNotification());
        Fail(GET_DATE_LEADERBOARD_DATA);
        Assert.True(Shows(LoadLeaderboardDataCommand.DefaultError));

        // With the link down, the pause runs out during the outage, and the request has to be made
        // again once the link is back.
        if (doesLinkDrop) LinkGoesDown();
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        if (doesLinkDrop) LinkComesBack();
        Reply(GET_DATE_LEADERBOARD_DATA);
        Assert.Equal((12, false), (Rows.List.Count, Shows(LoadLeaderboardDataCommand.DefaultError)));
    }

    private void OpenBuilder(string kind, Action? script = null)
    {
        Arena.AnswerPeriods(rows: 75);
        // Runs after the default answers, so a script replaces just those it sets, and before the
        // menu opens, so that the first requests already meet it.
        script?.Invoke();
        OpenMenu(GameStateDto.Playing);
        Tap("Scoreboards");
        Tap(kind);
    }
}
