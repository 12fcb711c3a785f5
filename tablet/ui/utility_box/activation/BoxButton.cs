namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The button of an accessory in a game. Both may be gone by the time that it is let go.</summary>
public sealed record BoxButton(string AccessoryId, string GameId);
