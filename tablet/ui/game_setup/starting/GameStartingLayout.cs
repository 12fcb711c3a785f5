/*
 * Lays out the screen that waits for the guns, and separately the plates of the teams. The scene
 * method creates the view, fills its parts while building the tree and hands it to the controller.
 * It begins in the waiting state: spinner visible, ready sign hidden, Start disabled, and
 * TeamsPlace empty. Teams builds its plates from the game it is given.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingLayout
{
    private const float StateSignSize = 200;
    /// <summary>
    /// Both limits are inclusive: three teams still get high plates and four get low ones; six
    /// still share a column and seven scroll.
    /// </summary>
    private const int MostHighPlates = 3, MostWithoutScrolling = 6;

    [Scene("GameStarting")]
    private static SceneObject GameStarting()
    {
        var view = new GameStartingView();
        return Screen<GameStaringSceneController>(c => c.View = view,
            ArenaHeader("Start the game", view.BtnBack = IconButton(Icon.Back)),
            Card(Middle(
                view.TxtGameName = Display("").Centered().ShrinkTo(TextStyle.Heading).High(TextStyle.DisplayS.LineHeight),
                Row(Space.Xl,
                    view.ObjLoading = Spinner(StateSignSize),
                    view.ObjReady = Sign(Icon.Check, StateSignSize, Theme.Accent).Hidden(),
                    view.TxtState = Label("", TextStyle.DisplayL)).Padded(new Padding(0, Space.Xl)),
                view.TxtHint = Heading("").In(Theme.MutedText).Centered())).High(680),
            view.TeamsPlace = Layers().Padded(new Padding(0, 0, 0, Space.M)).FillHeight(),
            BottomBar(view.BtnStartGame = Primary(Icon.Play, "Start").FillWidth().Disabled())).With(view);
    }

    /// <summary>Who is about to play, on plates that share the height there is.</summary>
    public static SceneObject Teams(ActiveGameInfo game)
    {
        var isLow = game.Teams.Count > MostHighPlates;
        // The array makes sure each plate is built once, though it is counted and then placed.
        // Players whose TeamId fits no team appear on no plate.
        var plates = game.Teams.Select(team => Team(team, game.Players.FindAll(player => player.TeamId == team.Id), isLow)).ToArray();
        // Only plates in the column share the height; in the scroll they are passed on as built. A
        // game without teams gives an empty column.
        return plates.Length > MostWithoutScrolling
            ? Scroll(Space.M, plates).Host
            : Column(Space.M, [.. plates.Select(static plate => plate.SharingHeight())]);
    }

    private static SceneObject Team(ActiveGameTeamInfo team, List<ActiveGamePlayerInfo> players, bool isLow)
    {
        var color = TeamColors.KnownOrWhite(team.Color);
        // Chosen from the resolved colour, not from team.Color, so that text and icon suit the
        // background really drawn.
        var ink = TeamColors.InkOn(color);
        var names = players.Count == 0 ? "No players" : players.Select(static player => player.Nickname).JoinIsolated();
        var head = Row(Space.M,
            Display(team.Name).In(ink).ShrinkTo(TextStyle.Heading).FillWidth().High(TextStyle.DisplayS.LineHeight),
            Sign(Icon.Players, Measure.IconM, ink),
            Display($"{players.Count}").In(ink));
        // A low plate saves height three ways: tighter spacing, less padding and body text instead
        // of a heading for the names.
        return Column(isLow ? Space.Xs : Space.L, head, (isLow ? Body(names) : Heading(names)).In(ink).Lines(0).ShrinkTo(TextStyle.Caption))
            .Padded(new Padding(56, isLow ? Space.S : Space.M)).Aligned(VerticalAlignment.Middle)
            .With(new Image { Color = color, Corner = Corner.PopUp }).FillHeight();
    }
}
