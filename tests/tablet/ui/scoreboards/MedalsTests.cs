/*
 * Checks the medals board: who is named the winner, in which colour, and which player is shown for
 * each medal. A finished game alone names nobody; the verdict comes with a GAME_OVER_RESULTS
 * notification, so the tests show the game first and send the result after it. Holder gives each
 * player his medals in the order of the kinds passed.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class MedalsTests : BoardTest
{
    private static readonly Color Grey = Color.FromBytes(189, 189, 189);

    private static MedalsScoreboardSceneView View => Current<MedalsScoreboardSceneController>().View;

    /// <summary>The line and the colour of the stars around it, if there are any.</summary>
    private static (string, Color) Verdict => (View.WinnerText.Value,
        View.StarsImages.Where(static star => star.IsActiveAndEnabled).Select(static star => star.Color).Distinct().SingleOrDefault());

    /// <summary>
    /// Player ids are letter codes, so 66 is B and 65 is A. Id 1 belongs to nobody in the game and
    /// is passed over, which leaves B as the single winner. When all three players win, the line is
    /// a draw.
    /// </summary>
    [Theory]
    [InlineData("'ResultType':'Draw','WinTeamIds':null", "DRAW")]
    [InlineData("'ResultType':'TeamsWin','WinTeamIds':['Blue']", "Blue Team WINS")]
    [InlineData("'ResultType':'TeamsWin','WinTeamIds':['Blue','Red']", "Blue Team$ Red Team WIN")]
    [InlineData("'ResultType':'SinglePlayerWin','WinPlayerIds':[66,1]", "B WINS")]
    [InlineData("'ResultType':'SinglePlayerWin','WinPlayerIds':[66,65]", "B, A WIN")]
    [InlineData("'ResultType':'SinglePlayerWin','WinPlayerIds':[66,65,67]", "DRAW")]
    public void Nobody_wins_until_the_arena_says_so(string result, string line)
    {
        var game = Game(GameStateDto.ManualEnd, [Holder('A')], [Holder('B'), Holder('C')]);
        game.Settings = SampleLiveGame.Settings(isSingleWinner: result.Contains("Single"));
        Show(ScoreboardType.Medals, game);
        // No star is active yet, so the colour is default.
        Assert.Equal(("", default), Verdict);

        Notify("GAME_OVER_RESULTS", $"'GameId':'game',{result}");
        // The stars take a team's colour when one team wins alone; a draw, shared wins and single
        // players give grey.
        Assert.Equal((line, line == "Blue Team WINS" ? TeamColors.KnownOrWhite(ColorTypeDto.Blue) : Grey), Verdict);
        Assert.Equal(!game.Settings.SingleWinnerEnabled, Shows("14200"));
    }

    [Fact]
    public void The_winner_is_still_known_when_the_game_has_been_fetched_again()
    {
        var game = Game(GameStateDto.GameOver, [Holder('A')], [Holder('B')]);
        Show(ScoreboardType.Medals, game);
        RedWins();
        // The arena has no current game when the link returns, so the client is served the
        // previous one. That response carries no verdict of its own, and the line has to come from
        // the notification received before.
        Arena.Game = null;
        Arena.Answers[CorranCustomerRequestType.GET_PREVIOUS_GAME] =
            request => new GetPreviousGameResponse { Id = request.Id, Game = game };
        LinkGoesDown();
        LinkComesBack();
        Tap("back");
        Tap("Start");
        Assert.Equal("Red Team WINS", View.WinnerText.Value);
    }

    /// <summary>
    /// Each team shows one MVP, A and E. All but E hold TOP GUN, but it goes to D, the only holder
    /// on the losing side, while SURVIVOR goes to the winner A because no loser has it. Kinds 9 and
    /// 99 are not shown.
    /// </summary>
    [Fact]
    public void Each_team_has_one_best_player_and_each_other_kind_one_holder_rather_a_loser()
    {
        const int mvp = 1, topGun = 2, sharpshooter = 3, survivor = 7, notForDisplays = 9, unknown = 99;
        var game = Game(GameStateDto.GameOver,
            [Holder('A', survivor, topGun, mvp), Holder('B', mvp, topGun, notForDisplays), Holder('C', topGun, unknown)],
            [Holder('D', sharpshooter, topGun), Holder('E', mvp)]);
        // This is the sharpshooter medal of D, the first kind passed to him; its count appears in
        // the text as SHARPSHOOTER 3.
        game.Teams[1].Players[0].PlayerSessions[0].Medals[0].CountMedals = 3;
        Show(ScoreboardType.Medals, game);
        RedWins();
        Driver.Seconds(1);
        Assert.Equal("Red Team WINS 18500 14200 MVP A MVP E TOP GUN D SHARPSHOOTER 3 D SURVIVOR A", string.Join(' ', Driver.Texts()));

        // chance chooses only among the losers
        var builder = new ScoreboardMedalsBuilder(GameController.Instance.PreviousGame!);
        // If chance drew from all four holders, twenty draws in a row would hardly all give D.
        for (var draw = 0; draw < 20; draw++)
        {
            builder.Build();
            Assert.Equal("D", builder.OthersMedals[0].PlayerNick);
        }
    }

    private void RedWins() => Notify("GAME_OVER_RESULTS", "'GameId':'game','ResultType':'TeamsWin','WinTeamIds':['Red']");

    private static JoinedPlayerDto Holder(char letter, params int[] kinds) => Player(letter, JoinedPlayerInGameStateDto.GameOver,
        new PlayerSessionDto { Medals = [.. kinds.Select(static kind => new PlayerMedalDto(kind, "") { CountMedals = 1 })] });
}
