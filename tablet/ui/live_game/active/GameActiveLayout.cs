/*
 * Builds the scene tree of the game screen and hands its parts to the views that the states work
 * with. GameActive stacks the panels in layers under one header and gives the same instances to a
 * TabNavigator. GamePanel puts clock, result, team lists and two bottom bars into one column and
 * sorts all but the lists into GameParts and ResultParts, which GameActivePanelView shows in turn.
 * View properties are assigned inside the expressions that build the tree, so leaving a part out
 * there leaves its property unset.
 */
using System;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameActiveLayout
{
    [Scene("GameActive")]
    private static SceneObject GameActive()
    {
        var view = new GameActiveView { UnavailablePanel = Empty(Icon.Play, "").Hidden().Get<LayoutGroup>()! };
        // The game panel alone starts visible. One list feeds both the navigator and the layers,
        // so a panel added here reaches both.
        Component[] panels =
        [
            GamePanel(),
            GameButtonsLayout.Panel().Hidden(),
            view.UnavailablePanel,
            ManualEndLayout.TeamsPanel().Hidden(),
            ManualEndLayout.PlayersPanel().Hidden(),
            ManagePlayersLayout.AddPlayersPanel().Hidden(),
            ManagePlayersLayout.PlayersPanel().Hidden(),
        ];
        view.TabNavigatorActiveGame = new TabNavigator { Views = [.. panels] };
        return Screen<GameActiveSceneController>(c => c.View = view,
            view.Header = ArenaHeader(view.TxtTittle = Title(GameActiveRunState.ActiveGame), view.BtnBack = IconButton(Icon.Back)),
            // each panel has a bottom bar of its own
            Layers([.. panels]).With(view.TabNavigatorActiveGame).FillHeight().EdgeToEdge()).With(view);
    }

    /// <summary>What a panel shows above its bottom bar.</summary>
    public static SceneObject Content(params ReadOnlySpan<SceneObject?> parts) =>
        Column(Space.L, parts).Padded(new Padding(Space.Xl, Space.L)).FillHeight();

    /// <summary>
    /// The view is added to the column it describes, so its Host is that column, and hiding the
    /// Host hides title and time together.
    /// </summary>
    public static GameClockView GameClock()
    {
        var view = new GameClockView();
        return Column(0,
            view.TxtTimeTitle = Title("").In(Theme.MutedText).Centered(),
            view.TxtTimeLeft = Label("", TextStyle.DisplayXL).Centered().ShrinkTo(TextStyle.DisplayL)).Add(view);
    }

    public static Button PauseButton()
    {
        // Made wide enough for both captions, so swapping them needn't change its size.
        var button = Primary(Icon.Pause, GameClockView.BtnPause).WideFor(GameClockView.BtnPause, GameClockView.BtnUnPause);
        button.Host.Add<CanvasGroup>();
        return button;
    }

    private static GameActivePanelView GamePanel()
    {
        var view = new GameActivePanelView { Clock = GameClock() };
        view.LstTeamsLists = TeamsLayout.Lists(static isLow => TeamsLayout.Team(new EditableTeamInfoView(), isLow));
        var (actions, result, resultActions) = (Actions(view), Result(view).Hidden(), ResultActions(view).Hidden());
        // Needs view.Clock, which is set above. Clock and result fill the height by the same value
        // and take turns being active, so one stands where the other was.
        view.GameParts = [view.Clock.Host.InTheMiddle().FillHeight(0.01f), actions];
        view.ResultParts = [result, resultActions];
        return Column(0, Content(view.Clock, result, view.LstTeamsLists), actions, resultActions).Add(view);
    }

    private static SceneObject Actions(GameActivePanelView view) => BottomBar(
        view.BtnEndGame = Danger(Icon.Stop, "End"),
        Spacer(),
        view.BtnManagePlayer = Secondary(Icon.Players, "Manage players"),
        view.BtnPauseGame = PauseButton());

    private static SceneObject Result(GameActivePanelView view) => Column(0,
        view.ObjTrophy = Row(0, Sign(Icon.Trophy, 2 * Measure.IconXl, Theme.Gold)).Aligned(TextAlignment.Center).Hidden(),
        Column(0,
            view.TxtGameResult = Label("", TextStyle.DisplayM).Centered().Lines(4).ShrinkTo(TextStyle.Heading).FillHeight(),
            view.ObjLoading = Row(0, Spacer(), Spinner(), Spacer())).High(280)).InTheMiddle().FillHeight(0.01f);

    private static SceneObject ResultActions(GameActivePanelView view) => BottomBar(
        Grid(2, Space.M,
            view.BtnCORRANMedals = Secondary(Icon.Medal, "Show medals").Large(),
            view.BtnCorranLeaderboard = Secondary(Icon.Trophy, "Show leaderboard").Large(),
            view.BtnEnableMedals = Secondary(Icon.Medal, GameActiveFinishGameState.BtnEnableMedals).Large(),
            view.BtnPostFacebook = Primary(Icon.Camera, "Post the result").Large()).FillWidth())
        .High(Measure.BottomBar + Space.M + Measure.ControlL);
}
