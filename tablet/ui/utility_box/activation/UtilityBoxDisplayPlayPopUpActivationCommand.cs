namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the commands that show how a box is used. Its first argument is the activation settings.</summary>
public abstract class UtilityBoxDisplayPlayPopUpActivationCommand<TSettings> : UtilityBoxDisplayPlayPopUpState
    where TSettings : class, IActivationSettings
{
    protected TSettings Settings { get; private set; } = null!;

    protected sealed override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [TSettings settings, ..])
        {
            FinishCommand(false);
            return;
        }

        Settings = settings;
        Listen(Controller.OnPause, OnGamePaused);
        Follow(args);
    }

    /// <summary>Shows the figures as they stand, and begins to follow them.</summary>
    protected abstract void Follow(object?[] args);

    protected virtual void OnGamePaused(bool paused) { }
}
