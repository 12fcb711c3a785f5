using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminLayout
{
    private const float NotificationSlot = 128;

    [Scene("Admin")]
    private static SceneObject Admin()
    {
        var view = new AdminSceneView();
        return Screen<AdminSceneController>(c => c.View = view,
            ArenaHeader("Administration", view.BtnBack = IconButton(Icon.Back)),
            Gap(NotificationSlot),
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
                .FillHeight(1.3f)).With(view);
    }
}
