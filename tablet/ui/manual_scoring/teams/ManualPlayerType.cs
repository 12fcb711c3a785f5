namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Whether a player of a game scored by hand has an account.</summary>
public enum ManualPlayerType
{
    Velkan, Guest,
}
