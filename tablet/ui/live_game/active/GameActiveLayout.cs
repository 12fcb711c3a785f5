using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameActiveLayout
{
    private const int MostTeams = 6, MostHighPlates = 3;

    [Scene("GameActive")]
    private static SceneObject GameActive()
    {
        var view = new GameActiveView();
        var game = GamePanel();
        view.UnavailablePanel = Empty(Icon.Play, "").Hidden().Get<LayoutGroup>()!;
        view.TabNavigatorActiveGame = new TabNavigator { Views = [game, view.UnavailablePanel] };
        return Screen<GameActiveSceneController>(c => c.View = view,
            ArenaHeader(view.TxtTittle = Title(GameActiveRunState.ActiveGame), view.BtnBack = IconButton(Icon.Back)),
            // each panel has a bottom bar of its own
            Layers(game, view.UnavailablePanel).With(view.TabNavigatorActiveGame).FillHeight().EdgeToEdge()).With(view);
    }

    private static GameActivePanelView GamePanel()
    {
        var view = new GameActivePanelView { LstTeamsLists = [.. Enumerable.Range(1, MostTeams).Select(Teams)] };
        var (clock, bar) = (Clock(view), Actions(view));
        view.GameParts = [clock, bar];
        var main = Column(Space.L, [clock, view.ResultPart = Result(view).Hidden(), .. view.LstTeamsLists]).FillHeight();
        return Column(0, Inset(new Padding(Space.Xl, Space.L), main).FillHeight(), bar).Add(view);
    }

    private static SceneObject Clock(GameActivePanelView view) => Column(0,
        view.TxtTimeTitle = Title("").In(Theme.MutedText).Centered(),
        view.TxtTimeLeft = Label("", TextStyle.DisplayXL).Centered().ShrinkTo(TextStyle.DisplayL)).InTheMiddle().FillHeight(0.01f);

    private static SceneObject Actions(GameActivePanelView view) => BottomBar(
        view.BtnEndGame = Danger(Icon.Stop, "End"),
        Spacer(),
        // comes with the screen that it opens
        view.BtnManagePlayer = Secondary(Icon.Players, "Manage players").Disabled(),
        view.BtnPauseGame = Primary(Icon.Pause, "Pause").WideFor(GameActivePanelView.BtnPause, GameActivePanelView.BtnUnPause));

    private static SceneObject Result(GameActivePanelView view) => Column(Space.Xl,
        Column(0,
            view.TxtGameResult = Label("", TextStyle.DisplayM).Centered().Lines(4).ShrinkTo(TextStyle.Heading).FillHeight(),
            view.ObjLoading = Row(0, Spacer(), Spinner(), Spacer())).High(320),
        Grid(2, Space.M,
            view.BtnCORRANMedals = Secondary(Icon.Medal, "Show medals"),
            view.BtnCorranLeaderboard = Secondary(Icon.Trophy, "Show leaderboard"),
            view.BtnEnableMedals = Secondary(Icon.Medal, "Enable Medals"),
            // comes with the screen that it opens
            view.BtnPostFacebook = Secondary(Icon.Camera, "Post the result").Disabled())).InTheMiddle().FillHeight(0.01f);

    private static TeamsListView Teams(int count)
    {
        var teams = Enumerable.Range(0, count).Select(_ => Team(isLow: count > MostHighPlates)).ToList();
        return Column(Space.L, [.. teams.Select(static team => team.Host)]).FillHeight().Hidden().Add(new TeamsListView { LstOfTeams = teams });
    }

    private static EditableTeamInfoView Team(bool isLow)
    {
        var view = new EditableTeamInfoView();
        view.EditPart = Column(12, view.TxtCaption = Caption("Set score"), view.InptScore = ScoreField());
        view.TxtCaption.Host.Active = !isLow;
        var plate = TeamPlate(Theme.Control, out var name, out var score, view.EditPart, isLow);
        (view.ImgTittle, view.TxtName, view.TxtScore) = (plate.Get<Image>()!, name, score);
        if (isLow) name.ShrinkTo(TextStyle.Heading);
        return plate.Add(view);
    }
}
