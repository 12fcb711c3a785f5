using System.Globalization;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator reads when the arena does not do as asked.</summary>
internal static class GameSetupFaults
{
    public const string UNSUPPORTED_FIRMWARE_VERSION_ERROR_MESSAGE =
        "Unsupported firmware version for Battle Royale game mode has been detected on the guns: {0}";
    public const string UnknownGameType = "Can not create game. Unknown game type";
    public const string NoAnswer = "The arena server does not answer. Please try again";

    /// <summary>Why a game was not set up or started.</summary>
    public static string Describe(ChangeGameStateErrorDto error) =>
        error is UnsupportedFirmwareChangeGameErrorDto guns ? GetUnsupportedGunsErrorMessage(guns) : UnknownGameType;

    private static string GetUnsupportedGunsErrorMessage(UnsupportedFirmwareChangeGameErrorDto error) =>
        string.Format(CultureInfo.InvariantCulture, UNSUPPORTED_FIRMWARE_VERSION_ERROR_MESSAGE, string.Join(",", error.UnsupportedGunIds));
}
