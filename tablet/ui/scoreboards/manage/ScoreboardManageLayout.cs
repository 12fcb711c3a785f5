/*
 * Builds the scene of the scoreboard builder: the kinds on one side, the teams or the period with
 * the settings on the other, the start button below and the calendar dialog on top. The helpers
 * store each control in the view as they create it, so the view is complete only when all of them
 * have run. Code that reads the view therefore comes after the helper that fills it. What is shown
 * later is up to the ready state, which switches the holders made here.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class ScoreboardManageLayout
{
    private const float TeamHeight = 180, ActionWidth = 320, ChoiceHeight = 256;

    private static readonly Look TypeLook = Looks.Tile with { Chosen = new Paint(Theme.Chosen, Color.White) };

    /// <summary>
    /// Only these colours get a toggle, so a team of another colour could not be chosen on this
    /// screen.
    /// </summary>
    private static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Yellow, ColorTypeDto.Green, ColorTypeDto.Purple, ColorTypeDto.Cyan];

    [Scene("ScoreboardsManage")]
    private static SceneObject ScoreboardsManage()
    {
        var view = new ScoreboardManageSceneView();
        var screen = Screen<ScoreboardManageSceneController>(c => c.View = view,
            ArenaHeader("Scoreboards", view.BtnBack = IconButton(Icon.Back), hasCoins: false),
            Sides(Space.M, Types(view).FillHeight(), Column(Space.M, Teams(view), Settings(view))).FillHeight(),
            BottomBar(Spacer(), view.BtnStart = Primary(Icon.Play, "Start").Wide(ActionWidth)));
        CalendarDialog(view).SetParent(screen);
        // Comes after the dialog, because it touches the calendar holder as well as the period
        // controls; the scene thus opens with no dialog and no fader, and with the period controls
        // locked.
        view.ShowNoPeriod();
        return screen.With(view);
    }

    private static SceneObject Types(ScoreboardManageSceneView view)
    {
        var tiles = Tiles(3, 3, Space.M,
            view.BtnTotalTeamScore = Tile(Icon.Team, "Team scores"),
            view.BtnPlayersScore = Tile(Icon.Players, "Players"),
            view.BtnSquadScore = Tile(Icon.Shield, "Squad"),
            view.BtnOnGameLeaderboard = Tile(Icon.Trophy, "Game ranking"),
            view.BtnMedals = Tile(Icon.Medal, "Medals"),
            view.BtnOnSessionLeaderboard = Tile(Icon.Flag, "Session ranking"),
            view.BtnDailyLeaderboard = Tile(Icon.Day, "Day"),
            view.BtnWeeklyLeaderboard = Tile(Icon.Week, "Week"),
            view.BtnMonthlyLeaderboard = Tile(Icon.Month, "Month"));
        // Must follow the tiles, since TypeButtons reads the properties assigned there. The test
        // is a callback that looks at the model later; while the view has no model, null equals no
        // type and no tile is chosen.
        foreach (var (type, button) in view.TypeButtons) ShowChoice(button, () => view.Model?.SelectedScoreboardType == type);
        return tiles;
    }

    private static SceneObject Teams(ScoreboardManageSceneView view)
    {
        // Filled before the card is built, as the row below takes its toggles from here.
        view.Teams = Colors.ToDictionary(static color => color, static color => TeamToggle.Make(color).FillWidth().High(TeamHeight));
        // one height for all three, or the tiles would move under the finger
        return Card(Layers(
            view.TeamsSelectionHolder = Column(Space.M, view.TeamsTitle = Strong(""), Row(Space.S, [.. view.Teams.Values])),
            view.PeriodSelectionHolder = Periods(view).Hidden(),
            view.PlaceHolder = Middle(Body("The session leaderboard shows all players of the session.").Centered().Lines(2)).Hidden())
            .High(ChoiceHeight));
    }

    /// <summary>
    /// The calendar button for days and the dropdown for weeks and months both sit between the
    /// arrows, each in a holder of its own, so that the ready state can show one and hide the
    /// other.
    /// </summary>
    private static SceneObject Periods(ScoreboardManageSceneView view)
    {
        view.PreviousPeriod = FilledIconButton(Icon.ChevronLeft).Named("previous period").High(Measure.ControlM);
        view.NextPeriod = FilledIconButton(Icon.ChevronRight).Named("next period").High(Measure.ControlM);
        view.OpenCalendarBtn = Secondary(Icon.Day, "").Named("open calendar").FillWidth().High(Measure.ControlM);
        // The button's own label serves as the period text, so writing the text changes the
        // button.
        view.PeriodText = view.OpenCalendarBtn.Label!.ShrinkTo(TextStyle.Caption);
        view.WeeklyMonthDropdown = Choice().Named("period").FillWidth();
        view.WeeklyMonthDropdown.Label!.ShrinkTo(TextStyle.Caption);
        // Lies over the arrows and the choice as the upper layer; at an alpha of 0.7 they still
        // show through.
        view.LoadingFader = Middle(Spinner()).With(new Image { Color = Theme.Panel.WithAlpha(0.7f) }).Named("loading period");
        return Column(Space.M,
            Strong("Select Period:"),
            Layers(
                Row(Space.S,
                    view.PreviousPeriod,
                    view.DailyPeriod = Row(0, view.OpenCalendarBtn).FillWidth(),
                    view.WeeklyMonthlyPeriod = Row(0, view.WeeklyMonthDropdown).FillWidth(),
                    view.NextPeriod),
                view.LoadingFader).High(TeamHeight));
    }

    /// <summary>
    /// The holder takes in the glass and the dialog, so switching it off removes both. Cancel also
    /// answers the back key.
    /// </summary>
    private static SceneObject CalendarDialog(ScoreboardManageSceneView view) => view.CalendarHolder = new SceneObject("calendar holder",
        Glass(),
        DialogWith(view.Calendar = Calendar(), Title("Choose a day"), Body("").Hidden(),
            view.CalendarCancelBtn = Secondary("Cancel").OnBackKey(),
            view.CalendarSelectBtn = Primary("Select"))).Over();

    private static SceneObject Settings(ScoreboardManageSceneView view) => SettingsCard(
        Setting("Game clock", view.TglShowTime = OnOff()),
        Setting("Previous game", view.TglShowPreviousGame = OnOff()),
        Setting("Pre-game screen", view.TglShowVSPreGame = OnOff()),
        Setting("Automatic scrolling", view.TglAutoScroll = OnOff()));

    /// <summary>
    /// Needs a button with a ControlLook on its host and a label, as both are used without a check.
    /// </summary>
    private static void ShowChoice(Button button, Func<bool> isChosen)
    {
        var look = button.Host.Get<ControlLook>()!;
        (look.Look, look.IsChosen) = (TypeLook, isChosen);
        button.Label!.Lines(2);
        button.Host.SharingHeight();
    }
}
