/*
 * Stages the team totals for the gallery with two, five and six teams. Each sample goes through
 * Show, which makes a game in the Playing state.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class TotalTeamScoreboardSamples
{
    [Sample("team-totals", SampleShapes.Landscape)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, teams: 2);

    /// <summary>
    /// Five teams make uneven rows: two cells above, three below.
    /// </summary>
    [Sample("team-totals-five-teams", SampleShapes.Landscape)]
    private static void ShowFiveTeams(StageDriver driver) => Show(driver, teams: 5);

    [Sample("team-totals-crowded", SampleShapes.Landscape)]
    private static void ShowSixTeams(StageDriver driver) => Show(driver, teams: 6, hasLongNames: true);

    private static void Show(StageDriver driver, int teams, bool hasLongNames = false) =>
        ScoreboardSamples.Show(driver, ScoreboardType.TotalTeamScore, SampleLiveGame.Make(GameStateDto.Playing, teams, 8, hasLongNames));
}
