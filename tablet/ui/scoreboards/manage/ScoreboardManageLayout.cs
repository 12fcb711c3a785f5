using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class ScoreboardManageLayout
{
    private const float TeamHeight = 180, ActionWidth = 320;

    private static readonly Look TypeLook = Looks.Tile with { Chosen = new Paint(Theme.Chosen, Color.White) };

    private static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Yellow, ColorTypeDto.Green, ColorTypeDto.Purple, ColorTypeDto.Cyan];

    [Scene("ScoreboardsManage")]
    private static SceneObject ScoreboardsManage()
    {
        var teams = Colors.ToDictionary(static color => color, TeamToggle.Make);
        var teamsTitle = Strong("");
        var teamsPart = Column(Space.M, teamsTitle, Row(Space.S, [.. teams.Values.Select(static team => team.Host.FillWidth().High(TeamHeight))]));
        var placeHolder = Body("The session leaderboard shows all players of the session.").Lines(2).Hidden();
        var (time, previous, pregame, scroll) = (OnOff(), OnOff(), OnOff(), OnOff());
        var view = new ScoreboardManageSceneView
        {
            BtnTotalTeamScore = Tile(Icon.Team, "Team scores"),
            BtnPlayersScore = Tile(Icon.Players, "Players"),
            BtnSquadScore = Tile(Icon.Shield, "Squad"),
            BtnOnGameLeaderboard = Tile(Icon.Trophy, "Game ranking"),
            BtnMedals = Tile(Icon.Medal, "Medals"),
            BtnOnSessionLeaderboard = Tile(Icon.Flag, "Session ranking"),
            BtnDailyLeaderboard = Tile(Icon.Clock, "Day"),
            BtnWeeklyLeaderboard = Tile(Icon.Clock, "Week"),
            BtnMonthlyLeaderboard = Tile(Icon.Clock, "Month"),
            TeamsTitle = teamsTitle,
            Teams = teams,
            TeamsSelectionHolder = teamsPart,
            PlaceHolder = placeHolder,
            TglShowTime = time,
            TglShowPreviousGame = previous,
            TglShowVSPreGame = pregame,
            TglAutoScroll = scroll,
            BtnBack = IconButton(Icon.Back),
            BtnStart = Primary(Icon.Play, "Start"),
        };
        foreach (var (type, button) in view.TypeButtons) ShowChoice(button, () => view.Model?.SelectedScoreboardType == type);
        var settings = SettingsCard(
            Setting("Game clock", time), Setting("Previous game", previous), Setting("Pre-game screen", pregame), Setting("Automatic scrolling", scroll));
        return Screen<ScoreboardManageSceneController>(c => c.View = view,
            ArenaHeader("Scoreboards", view.BtnBack, hasCoins: false),
            Sides(Space.M, Tiles(3, 3, Space.M, [.. view.TypeButtons.Select(static kind => kind.Button.Host)]).FillHeight(),
                Column(Space.L, Card(teamsPart, placeHolder), settings)).FillHeight(),
            BottomBar(Spacer(), view.BtnStart.Wide(ActionWidth))).With(view);
    }

    private static void ShowChoice(Button button, Func<bool> isChosen)
    {
        var look = button.Host.Get<ControlLook>()!;
        (look.Look, look.IsChosen) = (TypeLook, isChosen);
        button.Host.GetInChildren<Text>()!.Lines(2);
    }
}
