using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The base of a screen's states and commands, which stand on the screen's own object.</summary>
public abstract class UICorranCustomerCommand<T> : StateCommand where T : Component
{
    private T? _controller;

    protected T Controller => _controller.OrNull() ?? (_controller = Host.Get<T>())!;
}
