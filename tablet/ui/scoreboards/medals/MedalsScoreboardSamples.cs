/*
 * Makes gallery samples of the medals scoreboard. Each sample builds a finished game with Game and
 * passes it to Show with a result, or with none for the undecided one. Show opens the scoreboard
 * first, then sends the result as a notification and lets time pass for the cards' movement.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class MedalsScoreboardSamples
{
    /// <summary>
    /// Read by the number of the kind, so Game can give out at most seven kinds.
    /// </summary>
    private static readonly string[] Feats =
    [
        "24 kills", "71% accuracy", "9 kills in a row", "First kill of the game", "Three kills without a death", "Never killed",
        "15 deaths",
    ];

    [Sample("medals", SampleShapes.Landscape)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, Game(teams: 2), WonBy("Red"));

    /// <summary>
    /// Six teams need the upright cards, and the long names and two winners try the shrinking of
    /// texts.
    /// </summary>
    [Sample("medals-six-teams", SampleShapes.Landscape)]
    private static void ShowSixTeams(StageDriver driver) => Show(driver, Game(teams: 6, hasLongNames: true), WonBy("Red", "Yellow"));

    [Sample("medals-single-winner", SampleShapes.Landscape)]
    private static void ShowSingleWinner(StageDriver driver) => Show(driver, Game(teams: 1, kinds: 4, isSingleWinner: true),
        new() { GameId = "game", ResultType = GameOverResultTypeDto.SinglePlayerWin, WinPlayerIds = [1] });

    /// <summary>
    /// Without a result the winner line stays empty and the stars stay hidden, while medals and
    /// scores are shown.
    /// </summary>
    [Sample("medals-undecided", SampleShapes.Landscape)]
    private static void ShowUndecided(StageDriver driver) => Show(driver, Game(teams: 3, kinds: 2), result: null);

    private static GameOverResultsNotification WonBy(params string[] teams) =>
        new() { GameId = "game", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = [.. teams] };

    private static ActiveGameDto Game(int teams, int kinds = 7, bool hasLongNames = false, bool isSingleWinner = false)
    {
        var game = SampleLiveGame.Make(GameStateDto.GameOver, teams, 8, hasLongNames, isSingleWinner);
        // The first player of each team gets a medal of type 1, and the kinds below begin at type
        // 2.
        foreach (var best in game.Teams.Select(static team => team.Players[0].PlayerSessions[0]))
            best.Medals.Add(new PlayerMedalDto(1, $"{best.Score} points"));
        for (var kind = 0; kind < kinds; kind++)
        {
            // The fifth kind was won three times, which brings up the count disc.
            var medal = new PlayerMedalDto(kind + 2, Feats[kind]) { CountMedals = kind == 4 ? 3 : 1 };
            // Kinds go round the teams, and each goes to another player after the first: with two
            // teams, kind 3 goes to the second team's fifth player. Seven kinds reach index 7, so
            // a team then needs eight players.
            game.Teams[kind % teams].Players[kind + 1].PlayerSessions[0].Medals.Add(medal);
        }
        return game;
    }

    private static void Show(StageDriver driver, ActiveGameDto game, GameOverResultsNotification? result)
    {
        var arena = ScoreboardSamples.Show(driver, ScoreboardType.Medals, game);
        if (result is not null) arena.Notify(result);
        // until the cards have risen
        driver.Seconds(1.5);
    }
}
