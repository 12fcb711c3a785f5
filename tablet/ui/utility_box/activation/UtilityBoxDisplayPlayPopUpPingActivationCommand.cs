using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Counts down to a box's next ping, from its first one on.</summary>
public sealed class UtilityBoxDisplayPlayPopUpPingActivationCommand : UtilityBoxDisplayPlayPopUpActivationCommand<PingActivationSettings>
{
    private Countdown _pingTimer = null!;

    protected override void Follow(object?[] args)
    {
        View.LeftInfoComponent.SetTitle("Ping speed timer:");
        _pingTimer = CreateCountdown(View.LeftInfoComponent.SetData);
        // a second more, as the clock shows only the whole seconds that are left
        Listen(Host.AddChildComponent<PingActivationEventController>().OnPing, () => StartTimer(Settings.PingSpeedTimer + 1));
        if (Settings.LeftTimeForNextPing is { } left) StartTimer(left);
    }

    private void StartTimer(int seconds)
    {
        View.LeftInfoComponent.Show();
        _pingTimer.Begin(seconds);
    }
}
