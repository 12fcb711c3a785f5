using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator reads when the arena does not do as asked.</summary>
internal static class GameSetupFaults
{
    public const string UnknownGameType = "Can not create game. Unknown game type";
    public const string NoAnswer = "The arena server does not answer. Please try again";

    /// <summary>Why a game was not set up or started.</summary>
    public static string Describe(ChangeGameStateErrorDto error) => error is UnsupportedFirmwareChangeGameErrorDto guns
        ? $"Unsupported firmware version for Battle Royale game mode has been detected on the guns: {string.Join(",", guns.UnsupportedGunIds)}"
        : UnknownGameType;
}
