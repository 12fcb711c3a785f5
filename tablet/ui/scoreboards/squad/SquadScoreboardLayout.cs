/*
 * Builds the scene of the squad scoreboard: the top line, the bar with the total, and below it the
 * plates. Two rows of plates are made in advance, one wide and one narrow, and SquadHolder later
 * fills them with players. The view receives its parts during the build and is handed to the
 * controller.
 */
using System;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class SquadScoreboardLayout
{
    private const int MostWidePlates = 4;
    private const float BarHeight = 176, CaptionHeight = 112, ScoreWidth = 800;

    private static readonly TextStyle TotalStyle = new(160, 168, 700, -0.02f);

    [Scene("SquadScoreboard")]
    private static SceneObject SquadScoreboard()
    {
        var view = new SquadScoreboardSceneView();
        view.squadHolders.Add(Holder(MostWidePlates, Space.M, PlatePlayerLayout.WidePlate));
        view.squadHolders.Add(Holder(SquadSettingsModel.MaxPlayersInSquad, Space.S, PlatePlayerLayout.NarrowPlate));
        // The rows, the loader and the notice share one space and start hidden, so whoever shows
        // one has to hide the others.
        var plates = Layers(
        [
            .. view.squadHolders,
            view.Loader = Loading().Hidden(),
            view.LoadFailed = Empty(Icon.Warning, "Unable to load the squad").Hidden(),
        ]);
        return Screen<SquadScoreboardSceneController>(c => c.View = view,
            Board(view, null, Gap(Space.Xs), TotalBar(view), Gap(Space.M), plates.Fill(), Gap(Space.L + Space.Xs))).With(view);
    }

    private static SceneObject TotalBar(SquadScoreboardSceneView view)
    {
        var bar = new SlantPlate { Color = Theme.Raised, Corner = Corner.Card };
        view.Elements.Add(bar);
        view.InkPlate = new Image { Corner = Corner.Control, RaycastTarget = false };
        return Row(0,
            Row(0, view.ScoreText = Display("Squad score")).Padded(new Padding(40, 0)).With(view.InkPlate).High(CaptionHeight),
            Spacer(),
            view.SquadScore = Label("", TotalStyle).ToTheRight().Wide(ScoreWidth))
            .Padded(new Padding(Space.L, 0, Space.Xl, 0)).With(bar).High(BarHeight);
    }

    /// <summary>
    /// Takes a function because each plate needs a view of its own. The scene object and the
    /// SquadHolder get the same views in the same order, so the first player lands on the first
    /// plate.
    /// </summary>
    private static SquadHolder Holder(int plates, float gap, Func<PlatePlayerView> makePlate)
    {
        var views = Several(plates, makePlate);
        return new SceneObject("plates", [.. views]).With(new SquadScoreboardLayoutGroup(gap)).Hidden().Add(new SquadHolder(views));
    }
}
