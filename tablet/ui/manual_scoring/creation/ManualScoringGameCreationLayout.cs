/*
 * Builds the scene in which a hand-scored game is set up: the set-up page and the team editor,
 * which starts hidden, both tied to one controller. SetUp and TeamTile create the controls and
 * store them in the view objects, where the states later read them, so a property not assigned
 * here stays null. The page opens as loading, with the type, name and Create controls disabled and
 * the game area hidden, until ManualScoringGameCreationView.ShowGameTypes is called.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

internal static class ManualScoringGameCreationLayout
{
    private const float ActionWidth = 312, TimeHeight = 200, ClockSize = 80, PlayersSize = 120, NameHeight = 104;

    [Scene("ManualScoringGameCreation")]
    private static SceneObject ManualScoringGameCreation()
    {
        var screen = new ManualScoringGameCreationController();
        return Screen(Pages(SetUp(screen.CreateGameView), EditTeamLayout.Editor(screen.EditTeamView).Hidden())).With(screen);
    }

    /// <summary>
    /// The team tiles are not made here; the list gets TeamTile as a factory and calls on it when
    /// teams are shown.
    /// </summary>
    private static SceneObject SetUp(ManualScoringGameCreationView view)
    {
        view.DrpGameTypes = Choice().High(Measure.ControlL).Disabled();
        view.DrpGameTypes.LineHeight = Measure.ControlL;
        return Page(
            Header("Manual scoring", view.BtnBack = IconButton(Icon.Back)),
            Captioned("Game type", view.DrpGameTypes),
            Captioned("Game name", view.InputGameName = Field().Named("game name").High(Measure.ControlL).Disabled()),
            view.ObjLoading = Loading(),
            view.ObjNoGames = Empty(Icon.Edit, "The arena has no games to score by hand").Hidden(),
            view.ObjGame = Column(Space.M,
                Row(Space.L, Sign(Icon.Clock, ClockSize, Theme.MutedText), view.TxtGameTime = Display(""))
                    .Aligned(TextAlignment.Center).High(TimeHeight),
                view.TeamsView = Tiles(2, 0, Space.M).Fill().Add(new ManualTeamsList(TeamTile))).Fill().Hidden(),
            BottomBar(view.BtnCreate = Primary(Icon.Check, "Create").Wide(ActionWidth).Disabled())).With(view);
    }

    private static ManualTeamItemView TeamTile()
    {
        var tile = new ManualTeamItemView();
        var (pen, players) = (Sign(Icon.Edit, Measure.IconM), Sign(Icon.Players, PlayersSize));
        var name = Display("").Lines(2).ShrinkTo(TextStyle.Body).FillWidth().High(NameHeight);
        var content = Column(0,
            Row(Space.M, tile.TeamName = name, pen),
            Spacer(),
            Row(Space.L, players, tile.MembersCount = Label("", TextStyle.DisplayL).ShrinkTo(TextStyle.DisplayS).FillWidth()));
        // The tint is given the name and count texts, so it can be built only after the content
        // above has assigned them.
        tile.Background = new TeamTint(tile.TeamName, tile.MembersCount, pen, players);
        tile.TeamButton = tile.Background.AsButton(content.Padded(new Padding(Space.Xl, Space.L, Space.Xl, Space.Xl)).Fill());
        return content.Add(tile);
    }
}
