using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the time left of the game or, in one without a limit, the time played: the same as on every other screen.</summary>
public sealed class UtilityBoxDisplayPlayPopUpGameTimerCommand : UtilityBoxDisplayPlayPopUpState
{
    private const string kTitle = "Game time:";

    private int _gameTime = -1;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.RightInfoComponent.SetTitle(kTitle);
        View.RightInfoComponent.Show();
    }

    protected override void HandleFrame()
    {
        if (GameController.Instance.CurrentGame?.CalculateShownTime() is not { } seconds || seconds == _gameTime) return;
        _gameTime = seconds;
        View.RightInfoComponent.SetData(TimerService.GetFormattedTime(seconds));
    }
}
