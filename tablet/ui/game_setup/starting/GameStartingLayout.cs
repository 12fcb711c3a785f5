using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingLayout
{
    [Scene("GameStarting")]
    private static SceneObject GameStarting()
    {
        var view = new GameStartingView();
        return Screen<GameStaringSceneController>(c => c.View = view,
            ArenaHeader("Start the game", view.BtnBack = IconButton(Icon.Back)),
            Middle(
                view.ObjLoading = Spinner(320),
                Gap(Space.M),
                view.TxtState = Label("", TextStyle.DisplayL).Centered()),
            BottomBar(view.BtnStartGame = Primary(Icon.Play, "Start").FillWidth().Disabled())).With(view);
    }
}
