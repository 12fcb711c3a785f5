using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminLayout
{
    private const float NotificationSlot = 128;

    [Scene("Admin")]
    private static SceneObject Admin()
    {
        var view = new AdminSceneView
        {
            BtnBack = IconButton(Icon.Back),
            BtnCreateNewGame = MainTile(Icon.Plus, "Create new game"),
            BtnManageActiveGame = Tile(Icon.Play, "Manage active games"),
            BtnManagePool = Tile(Icon.Players, "Manage pool"),
            BtnScoreboards = Tile(Icon.Scoreboard, "Scoreboards"),
            BtnUBDisplays = Tile(Icon.UtilityBox, "Utility box displays"),
            BtnOptions = Tile(Icon.Settings, "Options"),
            BtnManualScoring = Tile(Icon.Edit, "Manual scoring"),
            BtnClearSession = DangerTile(Icon.Trash, "Clear session").FillHeight(0),
        };
        var games = Tiles(2, 2, Space.M, view.BtnManageActiveGame, view.BtnManagePool, view.BtnScoreboards, view.BtnUBDisplays);
        var others = Tiles(2, 3, Space.M, view.BtnOptions, view.BtnManualScoring, view.BtnClearSession.Across(2, inLandscape: 1));
        return Screen<AdminSceneController>(c => c.View = view,
            ArenaHeader("Administration", view.BtnBack),
            Gap(NotificationSlot),
            Sides(Space.M, view.BtnCreateNewGame.FillHeight(1.2f), games.FillHeight(2)).FillHeight(3),
            others.FillHeight(1.3f)).With(view);
    }
}
