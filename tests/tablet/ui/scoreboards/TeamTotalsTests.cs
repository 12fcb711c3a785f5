/*
 * Checks the scoreboard of team totals: which teams it shows, how it follows score and clock, and
 * how its names are sized. One test goes through the set-up and the loss of the link, the other
 * opens the board directly with Show. Both look at the cells of the current screen through Cells,
 * which therefore needs that board to be open.
 */
using System.Linq;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class TeamTotalsTests : BoardTest
{
    private static TotalTeamScorebordTab Cells => Current<TotalTeamScoreboardSceneController>().View.TotalTeamTab;

    [Fact]
    public void The_chosen_teams_are_followed_until_the_operator_goes_back()
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Playing, teams: 3));
        Tap("Scoreboards");
        // The teams are selected from the start, so this tap takes Blue away. The two that remain
        // fit in one row.
        Tap("Blue");
        Tap("Start");
        Assert.False(Cells.SecondRow.Active);

        Notify(new TeamScoreChangedNotification { GameId = "game", TeamId = "Green", Score = 2000 });
        // The clock is awaited first because the next line compares every text on the screen, the
        // time included.
        Assert.True(Driver.Seconds(5, until: () => Shows("04:55")));
        Assert.Equal(["Team Battle", "04:55", "Red Team", "18500", "Green Team", "2000"], Driver.Texts());

        LinkGoesDown();
        Assert.True(Shows(LinkNotice));
        LinkComesBack();
        Assert.False(Shows(LinkNotice));
        Tap("back");
        Await<ScoreboardManageSceneController>();
    }

    [Fact]
    public void All_names_have_the_size_of_the_longest()
    {
        var game = SampleLiveGame.Make(GameStateDto.Playing, teams: 3);
        game.Teams[1].Name = "Blue Defenders of the Gate";
        Show(ScoreboardType.TotalTeamScore, game);

        Assert.True(Cells.SecondRow.Active);
        // Limited to the game's three teams, so that further cells do not count. One distinct size
        // must remain, although the second name is far longer than the others.
        var size = Assert.Single(Cells.Teams.Take(3).Select(static cell => cell.TeamText.FittedSize).Distinct());
        Assert.InRange(size, 72, 120);
    }
}
