using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>A state of the whole application.</summary>
public abstract class AppState : StateCommand
{
    protected static AppController Controller => AppController.Instance;
}
