namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator reads when the arena does not do as asked.</summary>
internal static class GameSetupFaults
{
    public const string UnknownGameType = "Can not create game. Unknown game type";
    public const string NoAnswer = "The arena server does not answer. Please try again";
}
