using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingLayout
{
    [Scene("GameStarting")]
    private static SceneObject GameStarting()
    {
        var (state, loading) = (Label("", TextStyle.DisplayM).Centered(), Spinner(200));
        var view = new GameStartingView
        {
            BtnBack = IconButton(Icon.Back),
            BtnStartGame = Primary(Icon.Play, "Start"),
            TxtState = state,
            ObjLoading = loading.Host,
        };
        return Screen<GameStaringSceneController>(c => c.View = view,
            ShellKit.ArenaHeader("Start the game", view.BtnBack),
            Middle(loading, state),
            BottomBar(Spacer(), view.BtnStartGame)).With(view);
    }
}
