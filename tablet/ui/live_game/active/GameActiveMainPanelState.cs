namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states that show clock and teams.</summary>
public abstract class GameActiveMainPanelState : GameActiveState<GameActivePanelView>;
