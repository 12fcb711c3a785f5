using Trevano.Core;
using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows one utility box, for days on end and with nobody to attend it.</summary>
[UISceneName("UtilityBoxDisplay")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class UtilityBoxDisplaySceneController : UILandscapeSceneController
{
    /// <summary>The box's id at the arena.</summary>
    public sealed record InitParams(int UtilityBoxId);

    /// <summary>That of the display on show, for its pop-ups; null when there is none.</summary>
    public static UtilityBoxEventController EventController { get; private set; } = null!;

    public UtilityBoxDisplaySceneView View { get; set; } = null!;
    public UtilityBoxDisplaySceneModel Model { get; private set; } = null!;
    public IUtilityBoxDisplayAnimationController AnimationController { get; private set; } = null!;

    public void Exit() => LoadScene<UtilityBoxMenuSceneController>();

    /// <summary>Players stand at this screen: only the corner gesture leaves it.</summary>
    public override void GotoBack() { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [InitParams box])
        {
            Exit();
            return;
        }

        var events = EventController = Host.AddChildComponent<UtilityBoxEventController>();
        AtRelease(() =>
        {
            if (EventController == events) EventController = null!;
        });
        events.Model = Model = new UtilityBoxDisplaySceneModel(box.UtilityBoxId);
        AnimationController = Host.AddChildComponent<UtilityBoxDisplayAnimationController>();
        StateMachine.ApplyState<UtilityBoxDisplayInitState>();
    }
}
