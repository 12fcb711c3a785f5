namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The base of the pop-up's states.</summary>
public abstract class PlayerStatsPopupState : PlayerStatsPopupCommand;
