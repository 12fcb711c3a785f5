namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Starts what lasts as long as the screen.</summary>
public sealed class UtilityBoxDisplayInitState : UtilityBoxDisplayState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ExecuteOn<UtilityBoxDisplayExitCommand>(Host);
        ExecuteOn<UtilityBoxDisplayCheckConnectToCorranCommand>(Host);
        StartOver();
    }
}
