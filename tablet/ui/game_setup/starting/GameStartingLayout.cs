using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingLayout
{
    [Scene("GameStarting")]
    private static SceneObject GameStarting()
    {
        var (state, loading) = (Label("", TextStyle.DisplayL).Centered(), Spinner(320));
        var view = new GameStartingView
        {
            BtnBack = IconButton(Icon.Back),
            BtnStartGame = Primary(Icon.Play, "Start"),
            TxtState = state,
            ObjLoading = loading.Host,
        };
        view.BtnStartGame.Interactable = false;
        return Screen<GameStaringSceneController>(c => c.View = view,
            ArenaHeader("Start the game", view.BtnBack),
            Middle(loading, Gap(Space.M), state),
            BottomBar(view.BtnStartGame.FillWidth())).With(view);
    }
}
