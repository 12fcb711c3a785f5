/*
 * Lays out the administration menu: a header with Back, the large tile for a new game with four
 * smaller ones, and a last block of three. It only places the buttons and stores them in the view,
 * which the controller receives.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminLayout
{
    [Scene("Admin")]
    private static SceneObject Admin()
    {
        // Made first, because the tiles are assigned to it while the tree is being built.
        var view = new AdminSceneView();
        // In the last block, Clear session spans two columns, but only one in landscape, where the
        // three tiles fit side by side.
        return Screen<AdminSceneController>(c => c.View = view,
            Header("Administration", view.BtnBack = IconButton(Icon.Back)),
            // the menu can spare the room for good, so its tiles never move
            Gap(Measure.Notification),
            Sides(Space.M,
                view.BtnCreateNewGame = MainTile(Icon.Plus, "Create new game").FillHeight(1.2f),
                Tiles(2, 2, Space.M,
                    view.BtnManageActiveGame = Tile(Icon.Play, "Manage active games"),
                    view.BtnManagePool = Tile(Icon.Players, "Manage pool"),
                    view.BtnScoreboards = Tile(Icon.Scoreboard, "Scoreboards"),
                    view.BtnUBDisplays = Tile(Icon.UtilityBox, "Utility box displays")).FillHeight(2)).FillHeight(3),
            Tiles(2, 3, Space.M,
                view.BtnOptions = Tile(Icon.Settings, "Options"),
                view.BtnManualScoring = Tile(Icon.Edit, "Manual scoring"),
                view.BtnClearSession = DangerTile(Icon.Trash, "Clear session").FillHeight(0).Across(2, inLandscape: 1))
                .FillHeight()).With(view);
    }
}
