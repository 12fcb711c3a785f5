/*
 * Activates the background's scene object at the start and deactivates it at release, so that the
 * background goes when the command does.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the moving background while it runs.</summary>
public sealed class UtilityBoxDisplayStartBackgroundAnimationCommand : UtilityBoxDisplayState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var background = View.BackgroundAnimation.Host;
        background.Active = true;
        AtRelease(() => background.Active = false);
    }
}
