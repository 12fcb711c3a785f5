namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Says that the game is paused.</summary>
public sealed class UtilityBoxDisplayPausePopUpController : UtilityBoxPopUpController
{
    protected override bool HasGlass => true;
}
