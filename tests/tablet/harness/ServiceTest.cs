using Trevano.UI;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests;

/// <summary>For what lies below the screens: the application has started, and every request waits for the test's reply.</summary>
public abstract class ServiceTest : ScriptedTest
{
    protected ServiceTest()
    {
        StartApplication();
        Arena.HoldAll();
        Arena.TakeRequests();
    }

    protected static GameController Controller => (GameController)GameController.Instance;

    /// <summary>Replies to a request for the active or the previous game.</summary>
    protected void Reply(CorranCustomerRequestType type, ActiveGameDto? game)
    {
        Arena.Reply(type, type == GET_PREVIOUS_GAME
            ? new GetPreviousGameResponse { Id = "", Game = game }
            : new GetActiveGameResponse { Id = "", Game = game });
        Settle();
    }

    /// <summary>Follows a game from a screen that shows it.</summary>
    protected ActiveGameInfo Follow(ActiveGameDto game)
    {
        Show<FollowedScreen>();
        Controller.Activate();
        Settle();
        Reply(GET_PREVIOUS_GAME, game: null);
        Reply(GET_ACTIVE_GAME, game);
        Reply(GET_ACTIVE_GAME, game);
        Arena.TakeRequests();
        return Controller.CurrentGame!;
    }

    /// <summary>Shows a screen of the test's own.</summary>
    protected void Show<T>() where T : UISceneController, new()
    {
        AddEmptyScreen<T>();
        UIManager.Load(typeof(T));
        Settle();
    }
}
