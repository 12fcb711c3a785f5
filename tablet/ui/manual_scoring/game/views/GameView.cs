/*
 * Holds the parts of the page and decides which of them are visible for a given GamePanel.
 * SetTeamViews has to run before UpdateTeamViews and Show have any tabs or tiles to work on. After
 * that, UpdateTeamViews deals the teams out whenever the selection changes, and Show switches the
 * parts for the panel and the game's state. The commands listen to the buttons and views directly.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The main page of a game scored by hand, from its start to its result.</summary>
public sealed class GameView : TrvComponent
{
    /// <summary>
    /// Up to three tabs stand in one column; a fourth makes it two columns and a wider share of the
    /// row.
    /// </summary>
    private const int MostTabsInOneColumn = 3;
    private const float ShareOfOneTabColumn = 0.7f, ShareOfTwoTabColumns = 2;

    public Text gameTimeText { get; set; } = null!;
    public SceneObject pauseView { get; set; } = null!;
    public Text manualWinText { get; set; } = null!;
    public SceneObject endGameView { get; set; } = null!;
    public Image trophy { get; set; } = null!;
    public Text endGameText { get; set; } = null!;

    public SceneObject teamsContainer { get; set; } = null!;
    public TeamScoreView selectedTeamView { get; set; } = null!;
    public SceneObject otherTeamsContainer { get; set; } = null!;
    public List<TeamScoreView> teamViews { get; private set; } = [];
    public SceneObject teamsSummaryContainer { get; set; } = null!;
    public List<TeamScoreView> teamsSummaryViews { get; private set; } = [];

    public SceneObject playersView { get; set; } = null!;
    public Text rankHeader { get; set; } = null!;
    public Text scoreHeader { get; set; } = null!;
    public Text addScoreHeader { get; set; } = null!;
    public ManualScoringGamePlayersScrollRectAdapter PlayersScrollRectAdapter { get; set; } = null!;

    public Button endGameButton { get; set; } = null!;
    public Button editScoreButton { get; set; } = null!;
    public Button editTeamButton { get; set; } = null!;
    public Button pauseGameButton { get; set; } = null!;
    public Button cancelEditButton { get; set; } = null!;
    public Button applyEditButton { get; set; } = null!;
    public Button setDrawButton { get; set; } = null!;
    public Button applyManualWinButton { get; set; } = null!;
    public Button leaderboardButton { get; set; } = null!;
    public Button backToEndGameViewButton { get; set; } = null!;
    public Button exitButton { get; set; } = null!;

    /// <summary>Makes a tile for every team, and a tab for all but one.</summary>
    public void SetTeamViews(ManualScoringGameModel game)
    {
        // The selected team has a view of its own, hence one tab fewer than teams. With 4 teams
        // there are 3 tabs in one column at share 0.7, with 5 teams 4 tabs in two columns at share
        // 2. Without teams, Max keeps the count at 0 instead of -1.
        var (teams, others) = (game.Teams.Count, Math.Max(0, game.Teams.Count - 1));
        var (columns, share) = others > MostTabsInOneColumn ? (2, ShareOfTwoTabColumns) : (1, ShareOfOneTabColumn);
        teamViews = otherTeamsContainer.MakeTiles(others, columns, TeamScoreLayout.TeamTab);
        otherTeamsContainer.FillWidth(share).Active = others > 0;

        teamsSummaryViews = teamsSummaryContainer.MakeTiles(teams, TeamTiles.ColumnsFor(teams), TeamScoreLayout.TeamTile);
        // Shared by the tiles, so that ticking one team as the winner unticks the one before.
        var oneWinner = teamsSummaryContainer.Add<ToggleGroup>();
        foreach (var (tile, team) in teamsSummaryViews.Zip(game.Teams)) (tile.Model, tile.toggle!.Group) = (team, oneWinner);
        // a long name shrinks, or it would push the tiles off the screen
        if (!game.IsFreeForAll) endGameText.High(2 * endGameText.Style.LineHeight);
    }

    public void UpdateTeamViews(ManualScoringGameModel game)
    {
        selectedTeamView.Model = game.SelectedTeam;
        // The tabs take the remaining teams in the game's order: of A, B and C with B selected,
        // they show A and C. A tab therefore changes its team over time, and listeners must go by
        // the model it raises.
        foreach (var (tab, team) in teamViews.Zip(game.Teams.Where(team => team != game.SelectedTeam))) tab.Model = team;
    }

    public void Show(GamePanel panel, ManualScoringGameModel game)
    {
        var isPlaying = panel is GamePanel.Running or GamePanel.Paused;
        var hasTeams = !game.IsFreeForAll && game.Teams.Count > 0;
        // Paused and Result show the team tiles in place of the list. ManualWin depends on the
        // game: teams are picked on the tiles, but in free-for-all the players are ticked in the
        // list.
        var hasList = panel is GamePanel.Running or GamePanel.Editing or GamePanel.Ranking || (panel is GamePanel.ManualWin && !hasTeams);

        ShowWhen(!game.IsEnded, gameTimeText);
        ShowWhen(panel is GamePanel.Paused, pauseView);
        ShowWhen(hasTeams && hasList, teamsContainer);
        ShowWhen(hasTeams && !hasList, teamsSummaryContainer);
        ShowWhen(hasList, playersView);
        // The rows hide their rank while editing, so its heading goes too.
        ShowWhen(panel is not GamePanel.Editing, rankHeader);
        ShowWhen(panel is GamePanel.Running or GamePanel.ManualWin, addScoreHeader);
        addScoreHeader.Value = panel is GamePanel.ManualWin ? "Winner" : "Add score";
        // The stepper needs 640 where a plain score takes 240; the heading has to follow or it no
        // longer stands above its column.
        scoreHeader.Wide(panel is GamePanel.Editing ? ScoreStepper.Width : PlayerScoreLayout.ScoreWidth);

        ShowWhen(isPlaying, endGameButton, pauseGameButton);
        // EditTeam counts on a selected team, so the button stays away from a game without teams.
        ShowWhen(isPlaying && game.Teams.Count > 0, editTeamButton);
        ShowWhen(isPlaying && game.GameType.ScoreSettings.AdminEditScoreEnabled, editScoreButton);
        ShowWhen(panel is GamePanel.Editing, cancelEditButton, applyEditButton);
        ShowWhen(panel is GamePanel.ManualWin, [manualWinText, setDrawButton, applyManualWinButton]);
        // The tiles also appear in Paused and Result, where there is nothing to tick.
        foreach (var tile in teamsSummaryViews) ShowWhen(panel is GamePanel.ManualWin, tile.toggle);
        ShowWhen(panel is GamePanel.Result, endGameView, leaderboardButton);
        ShowWhen(panel is GamePanel.Ranking, backToEndGameViewButton);
        ShowWhen(panel is GamePanel.Result or GamePanel.Ranking, exitButton);
    }

    private static void ShowWhen(bool isShown, params ReadOnlySpan<SceneObject?> parts)
    {
        foreach (var part in parts) part?.Active = isShown;
    }
}
