/*
 * Holds the controls of the builder screen, filled by the layout and used by the commands. The
 * properties start as null in spite of their types, so the layout has to assign them before
 * anything reads them. TypeButtons pairs the kinds of scoreboard with their buttons, and
 * ShowNoPeriod empties and locks the choice of a period.
 */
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
    public Button BtnTotalTeamScore { get; set; } = null!;
    public Button BtnPlayersScore { get; set; } = null!;
    public Button BtnSquadScore { get; set; } = null!;
    public Button BtnOnGameLeaderboard { get; set; } = null!;
    public Button BtnMedals { get; set; } = null!;
    public Button BtnOnSessionLeaderboard { get; set; } = null!;
    public Button BtnDailyLeaderboard { get; set; } = null!;
    public Button BtnWeeklyLeaderboard { get; set; } = null!;
    public Button BtnMonthlyLeaderboard { get; set; } = null!;
    public Text TeamsTitle { get; set; } = null!;
    /// <summary>
    /// Has a toggle for each colour of the layout, also for those missing from the game; the ready
    /// state hides the latter.
    /// </summary>
    public IReadOnlyDictionary<ColorTypeDto, TeamToggle> Teams { get; set; } = null!;
    public SceneObject TeamsSelectionHolder { get; set; } = null!;

    /// <summary>Stands in the place of the teams where they make no difference.</summary>
    public SceneObject PlaceHolder { get; set; } = null!;
    /// <summary>
    /// Contains both the day's holder and that of weeks and months, so hiding it hides the two.
    /// </summary>
    public SceneObject PeriodSelectionHolder { get; set; } = null!;
    public Button PreviousPeriod { get; set; } = null!;
    public Button NextPeriod { get; set; } = null!;
    public SceneObject DailyPeriod { get; set; } = null!;
    /// <summary>
    /// This is the label of OpenCalendarBtn, not a text of its own.
    /// </summary>
    public Text PeriodText { get; set; } = null!;
    public Button OpenCalendarBtn { get; set; } = null!;
    public SceneObject WeeklyMonthlyPeriod { get; set; } = null!;
    /// <summary>
    /// Serves weeks and months alike, so its options must be cleared when the kind changes.
    /// </summary>
    public Dropdown WeeklyMonthDropdown { get; set; } = null!;
    public SceneObject CalendarHolder { get; set; } = null!;
    public DatePicker Calendar { get; set; } = null!;
    public Button CalendarSelectBtn { get; set; } = null!;
    public Button CalendarCancelBtn { get; set; } = null!;

    /// <summary>Keeps the operator off the choice of a period while the arena is asked.</summary>
    public SceneObject LoadingFader { get; set; } = null!;
    public ToogleButton TglShowTime { get; set; } = null!;
    /// <summary>
    /// Turning it on turns the previous game off unless the kind locks that switch; the ready state
    /// keeps this rule, not the view.
    /// </summary>
    public ToogleButton TglShowVSPreGame { get; set; } = null!;
    public ToogleButton TglShowPreviousGame { get; set; } = null!;
    public ToogleButton TglAutoScroll { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Button BtnStart { get; set; } = null!;

    /// <summary>
    /// Made anew at each read, so the buttons are null until the layout has created the tiles. The
    /// layout marks the chosen tile and the ready state listens for presses through this list; a
    /// kind left out would get neither.
    /// </summary>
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

    /// <summary>Leaves nothing of one kind of period for the next.</summary>
    public void ShowNoPeriod()
    {
        // Closes the calendar too, in case it is open when the kind changes.
        CalendarHolder.Active = LoadingFader.Active = false;
        // All four stay locked until other code enables them, so whoever fills the choice must do
        // that as well.
        PreviousPeriod.Interactable = NextPeriod.Interactable = OpenCalendarBtn.Interactable = WeeklyMonthDropdown.Interactable = false;
        WeeklyMonthDropdown.ClearOptions();
        PeriodText.Value = "";
    }

    /// <summary>The screen's states draw it.</summary>
    protected override void OnModelChanged(ScoreboardManageSceneModel model) { }
}
