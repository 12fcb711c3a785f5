using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The application works: the arena link is open, the settings are saved as they change.</summary>
public sealed class AppReadyState : AppState, IObserver
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model!.AddObserver(this);
        Controller.StateMachine.Execute<DetectCorranStateChangedCommand>(this);
        Controller.StateMachine.Execute<ShowConnectionToCorranLostPopupCommand>(this);
    }

    public void OnObjectChanged(Observable observable) => Controller.Model!.TrySave();

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Controller.Model?.RemoveObserver(this);
    }
}
