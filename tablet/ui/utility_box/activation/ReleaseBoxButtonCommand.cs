using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Lets go of a <see cref="BoxButton"/> that the tablet pressed. It outlives the display, and waits for the link.</summary>
public sealed class ReleaseBoxButtonCommand : StateCommand
{
    /// <summary>A refusal looks the same as a request into a dead link, until the link is found to be down.</summary>
    private const double SecondsToFindLinkDown = 30;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var button = (BoxButton)args[0]!;
        Lifetime.ListenToLink(_ => SendIfLinked(button));
        SendIfLinked(button);
    }

    protected override void OnScheduledUpdate()
    {
        if (ArenaLink.IsUp) FinishCommand(false);
    }

    private void SendIfLinked(BoxButton button)
    {
        UnscheduleUpdate();
        if (!ArenaLink.IsUp) return;
        When(CorranGateway.Instance.UBoxDisplay.SimulateAccessoryInput(button.AccessoryId, button.GameId, pressed: false),
            () => FinishCommand(true),
            () => ScheduleUpdate(SecondsToFindLinkDown, repeat: false));
    }
}
