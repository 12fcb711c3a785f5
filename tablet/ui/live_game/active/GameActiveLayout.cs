using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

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
            Header(title, view.BtnBack, Gap(SwitchWidth + Space.M + CoinsWidth)),
            Layers(game, unavailable.Hidden()).With(tabs).FillHeight()).With(view);
        // each panel has a bottom bar of its own, from edge to edge
        screen.Children[^1].Get<VerticalLayoutGroup>()!.Padding = default;
        return screen;
    }

    private static (SceneObject Root, GameActivePanelView Panel) GamePanel()
    {
        var (timeTitle, time) = (Title("").In(Theme.MutedText).Centered(), Label("", TextStyle.DisplayXL).Centered().ShrinkTo(TextStyle.DisplayL));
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
        var (caption, field) = (Caption("Set score"), ScoreField());
        var edit = isLow ? field.Host : Column(12, caption, field);
        var plate = TeamPlate(Theme.Control, out var name, out var score, edit, isLow);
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
}
