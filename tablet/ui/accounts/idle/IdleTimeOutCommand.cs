using Engine;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the time of an <see cref="IdleTimeOutAttribute"/>; started with the screen and the seconds.</summary>
public sealed class IdleTimeOutCommand : StateCommand
{
    private IVisitorScreen _screen = null!;
    private double _seconds, _idleSince;
    private bool _wasUsed;

    /// <summary>Loading it again would only make it blink all day.</summary>
    private bool IsFreshSignIn => _screen is LoginSceneController && !_wasUsed && UIManager.CountOpenedPopUps == 0;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (_screen, _seconds, _idleSince) = ((IVisitorScreen)args[0]!, (double)args[1]!, Clock.RealTime);
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        if (Visitor.IsActive || _screen.IsSubmitting) (_idleSince, _wasUsed) = (Clock.RealTime, true);
        if (Clock.RealTime < _idleSince + _seconds) return;

        _idleSince = Clock.RealTime;
        if (IsFreshSignIn) UIManager.CloseWarnings();
        else Visitor.Forget();
    }
}
