/*
 * Maps a request type to the body of its refusal through one ordered switch, where null means that
 * the request gets no answer. The shapes differ from request to request, so an arm builds its own
 * anonymous object instead of sharing one error record.
 */
namespace Practice.Arena.Answers;

/// <summary>How the arena says no; requests that know no refusal are left without an answer.</summary>
public static class Refusals
{
    private const string Unknown = "Unknown";

    /// <summary>
    /// The arms are tried from top to bottom and case matters. GET_IS_ADMINISTRATOR therefore gets
    /// its own body, while a GET_ type not named above ends in null. A type that matches nothing
    /// falls through to AnswerBook.Operation(false).
    /// </summary>
    public static object? Of(string type) => type switch
    {
        "CREATE_GAME" => new { Game = (object?)null, Error = new { Type = Unknown } },
        "SETUP_GAME" or "START_GAME" => new { Error = new { Type = Unknown } },
        "GET_GAME_LOBBY_SETTINGS" => new { AvailableWeaponTypeIds = System.Array.Empty<string>(), Error = new { Type = Unknown } },
        "GET_LEADERBOARD_SUMMARY" or "GET_DATE_LEADERBOARD_DATA" => new { Error = "The leaderboard is not available" },
        "GET_IS_ADMINISTRATOR" => new { Confirmed = false },
        "GET_PLAYER_REGISTRATION" => new { Registered = false },
        "ASSIGN_UPSELL_PACKAGE" => new { AssigningStatus = "NotEnoughBattleCoins" },
        "MANAGE_PLAYERS" or "MANAGE_ONDECK_PLAYERS" =>
            new { FailedPlayersToChangeUpsellAssignment = 2, FailedAssignmentNotEnoughBattleCoins = 1 },
        "USE_ACCESSORY" => new { ResultCode = "Fault" },
        "REGISTER_PLAYER" or "CLEAR_PLAYERS_SESSION" or "PLAY_MANUAL_SCORING_SOUND_REQUEST" => null,
        "SHOW_CORRAN_MEDALS" or "SHOW_CORRAN_LEADERBOARD" or "ZORVEX_BUTTON_CLICKED" or "CHANGE_PLAYERS_AVATAR" => null,
        _ when type.StartsWith("GET_", System.StringComparison.Ordinal) => null,
        _ => AnswerBook.Operation(false),
    };
}
