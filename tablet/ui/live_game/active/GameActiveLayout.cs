using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Vorbelkantis.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameActiveLayout
{
    private const int MostTeams = 6, MostHighPlates = 3;

    [Scene("GameActive")]
    private static SceneObject GameActive()
    {
        var title = Title(GameActiveRunState.ActiveGame);
        var unavailable = Empty(Icon.Play, "");
        var (game, panel) = GamePanel();
        var tabs = new TabNavigator { Views = [panel, unavailable.Get<LayoutGroup>()!] };
        var view = new GameActiveView
        {
            BtnBack = IconButton(Icon.Back),
            TxtTittle = title,
            TabNavigatorActiveGame = tabs,
            UnavailablePanel = unavailable.Get<LayoutGroup>()!,
        };
        var screen = Screen<GameActiveSceneController>(c => c.View = view,
            Header(title, view.BtnBack, Gap(ShellKit.SwitchWidth + Space.M + ShellKit.CoinsWidth)),
            Layers(game, unavailable.Hidden()).With(tabs).FillHeight()).With(view);
        // each panel has a bottom bar of its own, from edge to edge
        screen.Children[^1].Get<VerticalLayoutGroup>()!.Padding = default;
        return screen;
    }

    private static (SceneObject Root, GameActivePanelView Panel) GamePanel()
    {
        var (timeTitle, time) = (Title("").In(Theme.Text2).Centered(), Label("", TextStyle.DisplayXL).Centered().ShrinkTo(TextStyle.DisplayL));
        var (end, manage, pause) = (Danger(Icon.Stop, "End"), Secondary(Icon.Players, "Manage players"), Primary(Icon.Pause, "Pause"));
        var bar = BottomBar(end, Spacer(), manage, pause.WideFor(GameActivePanelView.BtnPause, GameActivePanelView.BtnUnPause));
        var clock = Column(0, timeTitle, time).InTheMiddle().FillHeight(0.01f);
        var (result, medals, ranking, switchMedals, post) = (
            Label("", TextStyle.DisplayM).Centered().Lines(4).ShrinkTo(TextStyle.Heading),
            Secondary(Icon.Medal, "Show medals"), Secondary(Icon.Trophy, "Show leaderboard"), Secondary(Icon.Medal, "Enable Medals"),
            Secondary(Icon.Camera, "Post the result"));
        var loading = Row(0, Spacer(), Spinner(), Spacer());
        var resultPart = Column(Space.Xl,
            Column(0, result.FillHeight(), loading).High(320),
            Grid(2, Space.M, medals, ranking, switchMedals, post)).InTheMiddle().FillHeight(0.01f);
        // these come with the screens that they open
        manage.Interactable = post.Interactable = false;

        var lists = Enumerable.Range(1, MostTeams).Select(Teams).ToList();
        var panel = new GameActivePanelView
        {
            BtnEndGame = end,
            BtnPauseGame = pause,
            PauseLabel = pause.Host.GetInChildren<Text>()!,
            PauseSign = pause.Host.Children[0].Get<Image>()!,
            BtnManagePlayer = manage,
            ObjLoading = loading,
            TxtTimeTitle = timeTitle,
            TxtTimeLeft = time,
            LstTeamsLists = lists,
            TxtGameResult = result,
            BtnPostFacebook = post,
            BtnCORRANMedals = medals,
            BtnCorranLeaderboard = ranking,
            BtnEnableMedals = switchMedals,
            EnableMedalsLabel = switchMedals.Host.GetInChildren<Text>()!,
            GameParts = [clock, bar],
            ResultPart = resultPart,
        };
        List<SceneObject> content = [clock, resultPart.Hidden(), .. lists.Select(static list => list.Host)];
        var main = Inset(new Padding(Space.Xl, Space.L), Column(Space.L, [.. content]).FillHeight()).FillHeight();
        return (Column(0, main, bar).With(panel), panel);
    }

    private static TeamsListView Teams(int count)
    {
        var teams = Enumerable.Range(0, count).Select(_ => Team(isLow: count > MostHighPlates)).ToList();
        return Column(Space.L, [.. teams.Select(static team => team.Host)]).FillHeight().Hidden().Add(new TeamsListView { LstOfTeams = teams });
    }

    private static EditableTeamInfoView Team(bool isLow)
    {
        var (caption, field) = (Caption("Set score"), ArenaKit.ScoreField());
        var edit = isLow ? field.Host : Column(12, caption, field);
        var plate = ArenaKit.TeamPlate(Theme.Surface2, out var name, out var score, edit, isLow);
        if (isLow) name.ShrinkTo(TextStyle.Heading);
        return plate.Add(new EditableTeamInfoView
        {
            TxtName = name,
            TxtScore = score,
            ImgTittle = plate.Get<Image>()!,
            InptScore = field,
            TxtCaption = caption,
            EditPart = edit,
        });
    }

    [Sample("game-active", SampleShapes.Portrait)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing));

    [Sample("game-active-three-teams", SampleShapes.Portrait)]
    private static void ShowThreeTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 3, hasLongNames: true));

    [Sample("game-active-six-teams-paused", SampleShapes.Portrait)]
    private static void ShowSixTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Paused, teams: 6, hasLongNames: true));

    [Sample("game-active-single-winner", SampleShapes.Portrait)]
    private static void ShowSingleWinner(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing, isSingleWinner: true));

    [Sample("game-active-finishing", SampleShapes.Portrait)]
    private static void ShowFinishing(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Finishing));

    [Sample("game-active-over", SampleShapes.Portrait)]
    private static void ShowResult(StageDriver driver) => ShowResult(driver, 2, "Red");

    [Sample("game-active-over-many-winners", SampleShapes.Portrait)]
    private static void ShowManyWinners(StageDriver driver) => ShowResult(driver, 6, "Red", "Blue", "Green", "Cyan");

    [Sample("game-active-to-be-decided", SampleShapes.Portrait)]
    private static void ShowUndecided(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.ManualEnd));

    [Sample("game-active-offline", SampleShapes.Portrait)]
    private static void ShowOffline(StageDriver driver)
    {
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing)).Disconnect();
        driver.Frames(10);
        driver.Tap("Close");
        driver.Frames(5);
    }

    private static void ShowResult(StageDriver driver, int teams, params string[] winners)
    {
        Show(driver, SampleLiveGame.Make(GameStateDto.GameOver, teams, hasLongNames: teams > 2))
            .Notify(new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = [.. winners] });
        driver.Frames(10);
    }

    private static SampleArena Show(StageDriver driver, ActiveGameDto game)
    {
        var arena = SampleLiveGame.Start(driver, game);
        GameBrowserUIManager.Instance.Activate();
        driver.Frames(20);
        return arena;
    }
}
