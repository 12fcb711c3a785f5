using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer;

/// <summary>The base of all that works for the game controller, on its object.</summary>
public abstract class GameControllerCommand : StateCommand
{
    private GameController? _controller;

    protected GameController Controller => _controller ??= Host.Get<GameController>()!;

    protected static IGamesEndpoint GamesEndpoint => CorranGateway.Instance.Games;
}
