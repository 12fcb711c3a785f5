namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Numbers the guests of one game, across its teams.</summary>
public sealed class GuestPlayersNamesCreator
{
    private int _next = 1;

    public string GetNewName() => $"Player {_next++}";

    public void Reset() => _next = 1;
}
