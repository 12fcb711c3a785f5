using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;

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
            ShellKit.ArenaHeader("Start the game", view.BtnBack),
            Middle(loading, Gap(Space.M), state),
            BottomBar(view.BtnStartGame.FillWidth())).With(view);
    }

    [Sample("game-starting", SampleShapes.Portrait)]
    private static void ShowWaiting(StageDriver driver) => Show(driver, GameStateDto.Setup);

    [Sample("game-starting-ready", SampleShapes.Portrait)]
    private static void ShowReady(StageDriver driver) => Show(driver, GameStateDto.Ready);

    private static void Show(StageDriver driver, GameStateDto state)
    {
        SampleGames.StartForOperator(driver, state);
        driver.Show("Admin");
        driver.Frames(10);
        driver.Tap("Manage active games");
        driver.Frames(10);
    }
}
