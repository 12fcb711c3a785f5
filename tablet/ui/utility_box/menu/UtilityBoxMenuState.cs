namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the box menu's states.</summary>
public abstract class UtilityBoxMenuState : UtilityBoxMenuCommand;
