using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for a player's PIN.</summary>
public sealed class LoginAsVelkanState : LoginWithSubViewState<VelkanLoginView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Host.Stage!.Screen.Orientation = ScreenOrientation.Portrait;
        View.LoadingFader.Active = false;
        SubView.PinPanel.ClearPinView();
        View.Back.Host.Active = true;
    }
}
