using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Kinds of scoreboards, the teams of the game and the settings.</summary>
public sealed class ScoreboardManageSceneView : TrvComponentWithModel<ScoreboardManageSceneModel>
{
    public required Button BtnTotalTeamScore { get; init; }
    public required Button BtnPlayersScore { get; init; }
    public required Button BtnSquadScore { get; init; }
    public required Button BtnOnGameLeaderboard { get; init; }
    public required Button BtnMedals { get; init; }
    public required Button BtnOnSessionLeaderboard { get; init; }
    public required Button BtnDailyLeaderboard { get; init; }
    public required Button BtnWeeklyLeaderboard { get; init; }
    public required Button BtnMonthlyLeaderboard { get; init; }
    public required Text TeamsTitle { get; init; }
    public required IReadOnlyDictionary<ColorTypeDto, TeamToggle> Teams { get; init; }
    public required SceneObject TeamsSelectionHolder { get; init; }

    /// <summary>Stands in the place of the teams where they make no difference.</summary>
    public required SceneObject PlaceHolder { get; init; }
    public required ToogleButton TglShowTime { get; init; }
    public required ToogleButton TglShowVSPreGame { get; init; }
    public required ToogleButton TglShowPreviousGame { get; init; }
    public required ToogleButton TglAutoScroll { get; init; }
    public required Button BtnBack { get; init; }
    public required Button BtnStart { get; init; }

    public IEnumerable<(ScoreboardType Type, Button Button)> TypeButtons =>
    [
        (ScoreboardType.TotalTeamScore, BtnTotalTeamScore),
        (ScoreboardType.PlayersScore, BtnPlayersScore),
        (ScoreboardType.SquadScore, BtnSquadScore),
        (ScoreboardType.OnGameLeaderBoard, BtnOnGameLeaderboard),
        (ScoreboardType.Medals, BtnMedals),
        (ScoreboardType.OnSessionLeaderBoard, BtnOnSessionLeaderboard),
        (ScoreboardType.DailyLeaderBoard, BtnDailyLeaderboard),
        (ScoreboardType.WeeklyLeaderBoard, BtnWeeklyLeaderboard),
        (ScoreboardType.MonthlyLeaderBoard, BtnMonthlyLeaderboard),
    ];

    /// <summary>The screen's states draw it.</summary>
    protected override void OnModelChanged(ScoreboardManageSceneModel model) { }
}
