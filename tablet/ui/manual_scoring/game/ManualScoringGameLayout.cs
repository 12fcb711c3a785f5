/*
 * Builds the scene of the running game from three pages: the main one, the score entry and the
 * team editor, the last two hidden at first. The main page holds the controls of several phases at
 * once: play, score correction, the choice of a winner by hand and the result. Phases are
 * therefore changed by showing and hiding controls that already exist. The helpers store what they
 * make in the GameView, which the controller and its states then use.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

internal static class ManualScoringGameLayout
{
    /// <summary>
    /// ActionWidth is common to Exit and both Apply buttons, so a change here resizes all three.
    /// </summary>
    private const float ActionWidth = 312, ClockHeight = 360, TabsHeight = 400, QuestionHeight = 280;

    /// <summary>Of the free height; the tiles take the rest, and without them it is all.</summary>
    private const float ShareAboveTiles = 0.15f;

    [Scene("ManualScoringGame")]
    private static SceneObject ManualScoringGame()
    {
        // The controller creates the views, and the layout fills those same instances, so it has
        // to exist before the pages are built.
        var screen = new ManualScoringGameController();
        return Screen(Pages(
            Game(screen.gameView),
            AddScoreLayout.ScoreEntry(screen.addScoreView).Hidden(),
            EditTeamLayout.Editor(screen.editTeamView).Hidden())).With(screen);
    }

    /// <summary>
    /// The clock, the ranking and the main actions are visible from the start. A control for a
    /// later phase needs Hidden() here, or it shows during play.
    /// </summary>
    private static SceneObject Game(GameView view) => Page(
        // these two are final and come up when the time runs out, so they stand where no other page has a control
        Header("Manual scoring", null,
            view.setDrawButton = Secondary("Set draw").Hidden(),
            view.exitButton = Primary("Exit").Wide(ActionWidth).Hidden()),
        view.gameTimeText = Label("", TextStyle.DisplayXL).Centered().ShrinkTo(TextStyle.DisplayL).High(ClockHeight),
        view.pauseView = Middle(Row(Space.M, Sign(Icon.Pause, Measure.IconL, Theme.Warning), Display("Paused").In(Theme.Warning)))
            .FillHeight(ShareAboveTiles).Hidden(),
        view.manualWinText = Display("").Centered().Lines(3).High(QuestionHeight).Hidden(),
        view.endGameView = Result(view).Hidden(),
        view.teamsContainer = Teams(view).Hidden(),
        view.teamsSummaryContainer = Tiles(2, 0, Space.M).Padded(new Padding(0, 0, 0, Space.M)).Fill().Hidden(),
        view.playersView = PlayerScoreLayout.Ranking(view),
        Actions(view)).With(view);

    /// <summary>
    /// Uses the same share of the free height as the pause sign, so changing ShareAboveTiles
    /// affects both.
    /// </summary>
    private static SceneObject Result(GameView view)
    {
        view.trophy = Sign(Icon.Trophy, Measure.IconXl + Space.Xl, Theme.Gold);
        view.endGameText = Label("", TextStyle.DisplayM).Centered().Lines(0).ShrinkTo(TextStyle.Heading);
        return Column(Space.M, Row(0, view.trophy).Aligned(TextAlignment.Center), view.endGameText)
            .Padded(new Padding(0, Space.Xxl, 0, 0)).InTheMiddle().FillHeight(ShareAboveTiles);
    }

    private static SceneObject Teams(GameView view) => Row(Space.S,
        view.selectedTeamView = TeamScoreLayout.SelectedTeam(),
        view.otherTeamsContainer = Tiles(1, 0, Space.S).Fill()).High(TabsHeight);

    /// <summary>
    /// Back and Cancel both answer the back key, so just one of them should be shown at a time. The
    /// two Apply buttons look alike but serve different phases, score correction and the manual
    /// win. The pause button is sized for both captions, so changing Pause to Resume does not shift
    /// its neighbours.
    /// </summary>
    private static SceneObject Actions(GameView view) => BottomBar(
        view.endGameButton = Danger(Icon.Stop, "End"),
        view.backToEndGameViewButton = Secondary(Icon.Back, "Back").OnBackKey().Hidden(),
        Spacer(),
        view.editScoreButton = Secondary(Icon.Lock, "Edit score"),
        view.editTeamButton = Secondary(Icon.Players, "Edit team"),
        view.pauseGameButton = Primary(Icon.Pause, "Pause").WideFor("Pause", "Resume"),
        view.cancelEditButton = Quiet("Cancel").OnBackKey().Hidden(),
        view.applyEditButton = Primary(Icon.Check, "Apply").Wide(ActionWidth).Hidden(),
        view.applyManualWinButton = Primary(Icon.Check, "Apply").Wide(ActionWidth).Hidden(),
        view.leaderboardButton = Secondary(Icon.Trophy, "Leaderboard").Hidden());
}
