/*
 * Checks tablet messages against tables of small shape strings. Check picks the table by the
 * message's group and the shape by its type, then ProblemOfMembers compares the body with it.
 * Problem judges each value by its kind and calls back into ProblemOfMembers for records,
 * ProblemOfMap for maps and itself for lists, until Fits decides on plain values. These methods
 * return null for a match or the first problem as text; each level puts its member or key in
 * front, and Check turns the result into a ProtocolBreach.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Practice.Arena.Wire;

/// <summary>
/// Says which members a message has and what they hold: "PlayerIds:[int] DeckId:int". A question mark allows null,
/// [x] is a list, {int:x} a map, and names stand for records and enumerations.
/// </summary>
public static class Shapes
{
    /// <summary>
    /// Shared by MANAGE_PLAYERS and MANAGE_ONDECK_PLAYERS, so a change here alters both. Strings
    /// joined like this need a space at the seam, or two members run together into one.
    /// </summary>
    private const string Pool =
        "PlayersToRemoveFromPool:[int] PlayerIdAddedToDeckId:{int:int} PlayerIdMovedToDeckId:{int:int} " +
        "PlayerIdToAssignedUpsellPackageId:{int:int?} PlayerIdToAssignedGunId:{int:int?}";

    /// <summary>
    /// Keyed by message type. Id, Type and GroupType are absent because Message.Read takes them out
    /// of the body before it is checked. An empty shape means that the body must have no members at
    /// all.
    /// </summary>
    private static readonly Dictionary<string, string> Requests = new()
    {
        ["GET_IS_ADMINISTRATOR"] = "AccountId:int",
        ["AUTHORIZE_AS_ADMIN"] = "AuthCode:text",
        ["GET_ARENA_INFO"] = "",
        ["GET_PLAYER_REGISTRATION"] = "PlayerId:int",
        ["GET_PLAYER_PROFILE"] = "PlayerId:int",
        ["GET_PLAYER_ENTITY_DATA"] = "GameExistenceSign:Existence PlayersId:[int]",
        ["SET_PLAYER_DATA"] = "Properties:PlayerProperties PlayerId:int",
        ["REGISTER_PLAYER"] =
            "PlayerId:int Nickname:text FirstName:text? LastName:text? IsMale:flag Level:int Experience:int Wins:int Loses:int " +
            "Kills:int Deaths:int Shots:int OutHits:int Membership:flag",
        ["START_PLAYER_GAME"] = "PlayerId:int",
        ["END_PLAYER_GAME"] = "PlayerId:int",
        ["RESET_PLAYER_GAME"] = "PlayerId:int",
        ["RETURN_PLAYER_IN_GAME"] = "PlayerId:int",
        ["KILL_PLAYER"] = "PlayerId:int",
        ["BAN_PLAYER"] = "PlayerId:int",
        ["RESPAWN_PLAYER"] = "PlayerId:int",
        ["SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS"] = "PlayersId:[int]",
        ["UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS"] = "PlayersId:[int]",
        ["ENABLE_MEDALS"] = "EnableMedals:flag",
        ["GET_PLAYERS_IN_POOL"] = "",
        ["REMOVE_PLAYERS_FROM_POOL"] = "PlayerIds:[int]",
        ["ENTER_PLAYER_TO_ARENA"] = "PlayerId:int DeckId:int",
        ["ADD_PLAYERS_TO_POOL"] = "PlayerIds:[int] DeckId:int",
        ["MANAGE_PLAYERS"] =
            "GameId:text PlayersToRemoveFromGame:[int] PlayerIdAddedToTeamId:{int:text} PlayerIdMovedToTeamId:{int:ChangeTeam} " + Pool,
        ["MANAGE_ONDECK_PLAYERS"] = Pool,
        ["DISTRIBUTE_GUNS_IN_DECK"] = "DeckId:int ArmoryIds:[text]",
        ["CLEAR_PLAYERS_SESSION"] = "",
        ["GET_GAME_CONFIGURATIONS"] = "",
        ["GET_PLAYERS_IN_ARENA"] = "",
        ["GET_ACTIVE_GAME"] = "",
        ["CREATE_GAME"] =
            "GameTypeId:text ActiveDeckId:int? Duration:int ScoreToWinEnabled:flag ScoreToWin:int NightMode:flag KidsMode:flag " +
            "FriendlyFire:flag Lives:int MaxHealth:int StartingArmor:int AutoRespawn:flag Volume:int RankedWeapon:flag " +
            "UnlimitedAmmo:flag " +
            "PrimaryWeaponTypeId:text? SecondaryWeaponTypeId:text? MeleeWeaponTypeId:text? AbilityLeftButtonWeaponTypeId:text? " +
            "AbilityModeButtonWeaponTypeId:text? AbilityRightButtonWeaponTypeId:text? AvailableWeaponTypeIds:[text]? "
            + "ActivationButtonIndex:int",
        ["SETUP_GAME"] = "GameId:text",
        ["REINITIATE_GAME"] = "GameId:text",
        ["START_GAME"] = "GameId:text",
        ["END_GAME"] = "GameId:text",
        ["PAUSE_GAME"] = "GameId:text",
        ["UNPAUSE_GAME"] = "GameId:text",
        ["SUBSCRIBE_TO_GAME_EVENTS"] = "GameId:text",
        ["UNSUBSCRIBE_FORM_GAME_EVENTS"] = "GameId:text",
        ["ADD_PLAYER_TO_TEAM"] = "PlayerId:int TeamId:text GameId:text",
        ["CHANGE_PLAYER_TEAM"] = "PlayerId:int NewTeamId:text GameId:text",
        ["SET_MANUAL_END_GAME_RESULTS"] = "WinTeamId:text TeamIdToScore:{text:int} GameId:text",
        ["SET_MANUAL_PLAYER_END_GAME_RESULTS"] = "WinnerIds:[int] GameId:text",
        ["START_DEFERRED_GAME_FOR_PLAYERS"] = "PlayerIds:[int] GameId:text",
        ["RESET_PLAYERS_IN_GAME"] = "PlayerIds:[int] GameId:text",
        ["GET_PREVIOUS_GAME"] = "",
        ["SET_TEAMS_SCORE"] = "TeamIdToScore:{text:int} GameId:text",
        ["GET_REGISTERED_UBOX_DEVICES"] = "",
        ["GET_ACTIVE_GAME_WEAPONS"] = "GameId:text",
        ["GET_UBOX_DISPLAY_DATA"] = "DeviceId:int",
        ["SUBSCRIBE_TO_UBOX_EVENTS"] = "DeviceId:int",
        ["UNSUBSCRIBE_FROM_UBOX_EVENTS"] = "DeviceId:int",
        ["USE_ACCESSORY"] = "GameId:text AccessoryId:text",
        ["SIMULATE_ACCESSORY_INPUT"] = "Pressed:flag GameId:text AccessoryId:text",
        ["GET_BATTLE_COINS_BALANCE"] = "",
        ["ASSIGN_UPSELL_PACKAGE"] = "PlayerId:int UpsellPackageId:int",
        ["DEASSIGN_UPSELL_PACKAGE"] = "PlayerId:int",
        ["GET_UPSELL_PACKAGES"] = "",
        ["GET_UPSELL_ASSIGNING_INFO"] = "",
        ["GET_ARMORIES_INFO"] = "",
        ["MAKE_GUN_FLASH"] = "GunId:int",
        ["GET_PREVIOUS_SESSION"] = "",
        ["GET_LEADERBOARD_SUMMARY"] = "",
        ["GET_DATE_LEADERBOARD_DATA"] = "Limit:int Offset:int PeriodEnd:date LeaderboardType:Period",
        ["CHANGE_PLAYERS_AVATAR"] = "PlayerId:int",
        ["GET_MANUAL_SCORING_CONFIGURATIONS"] = "",
        ["PLAY_MANUAL_SCORING_SOUND_REQUEST"] = "SoundName:text?",
        ["SHOW_CORRAN_MEDALS"] = "GameId:text",
        ["SHOW_CORRAN_LEADERBOARD"] = "GameId:text",
        ["GET_GAME_LOBBY_SETTINGS"] = "GameTypeId:text",
        ["GET_ALL_WEAPONS"] = "",
        ["ZORVEX_BUTTON_CLICKED"] = "TeamColor:Colour? SoundName:text? Score:int ButtonType:ButtonKind",
    };

    /// <summary>
    /// What a tablet may answer to the questions of Handshake: PONG belongs to PING, and the others
    /// bear the name of their question.
    /// </summary>
    private static readonly Dictionary<string, string> Responses = new()
    {
        ["PONG"] = "",
        ["RTYPE"] = "ClientType:Client ClientVersion:text ProtocolVersion:int",
        ["CONNECTED"] = "",
        ["INCOMPATIBLE_VERSION"] = "",
    };

    /// <summary>
    /// Shapes for nested objects, written like those of messages and free to name one another, as
    /// PlayerProperties does with Loadout and AssignedGun.
    /// </summary>
    private static readonly Dictionary<string, string> Records = new()
    {
        ["ChangeTeam"] = "OldTeam:text? NewTeam:text?",
        ["PlayerProperties"] =
            "Lives:int? Health:int? Ammo:int? Magazines:int? Kills:int? Deaths:int? Streak:int? LongestStreaks:int? Score:int? " +
            "WeaponSettings:Loadout? AssignedGun:AssignedGun?",
        ["AssignedGun"] = "GunId:int?",
        ["Loadout"] =
            "PrimaryWeaponTypeId:text? SecondaryWeaponTypeId:text? MeleeWeaponTypeId:text? AvailabledWeaponTypeIds:[text] " +
            "LeftAttachmentWeaponTypeId:text? ModeAttachmentWeaponTypeId:text? RightAttachmentWeaponTypeId:text?",
    };

    /// <summary>
    /// The permitted names, compared with regard to case: "Red" is a Colour, "red" is not. A kind
    /// that is neither built in nor in Records is looked up here, so a new name in a shape needs an
    /// entry in one of the two tables.
    /// </summary>
    private static readonly Dictionary<string, string[]> Enumerations = new()
    {
        ["Existence"] = ["Current", "Previous"],
        ["Period"] = ["Daily", "Weekly", "Monthly"],
        ["Colour"] = ["Red", "Blue", "Yellow", "Green", "Purple", "Cyan", "All"],
        ["ButtonKind"] = ["Score", "Sound"],
        ["Client"] = ["CorranCustomer"],
    };

    public static IReadOnlyCollection<string> RequestTypes => Requests.Keys;

    /// <summary>Throws when a tablet's message is not what its type promises.</summary>
    public static void Check(Message message)
    {
        var shapes = message.Group switch
        {
            Message.Request => Requests,
            Message.Response => Responses,
            _ => throw new ProtocolBreach($"{message.Type}: a tablet sends no {message.Group}"),
        };
        // Looked up within the group's own table, so a PONG sent as a Request is refused.
        if (!shapes.TryGetValue(message.Type, out var members))
            throw new ProtocolBreach($"there is no {message.Group} {message.Type}");
        if (ProblemOfMembers(message.Body, members) is { } problem)
            throw new ProtocolBreach($"{message.Type}: {problem}");
    }

    private static string? ProblemOfMembers(JsonObject record, string members)
    {
        // Splits at the first colon alone, because a map has one of its own:
        // "TeamIdToScore:{text:int}" gives "TeamIdToScore" and "{text:int}". Spaces separate
        // members, so a kind must not contain any.
        var expected = members.Split(' ', System.StringSplitOptions.RemoveEmptyEntries).Select(member => member.Split(':', 2)).ToList();
        // Surplus members are looked for first, so a misspelt name is reported as unknown rather
        // than as the missing one.
        if (record.Select(member => member.Key).Except(expected.Select(member => member[0])).FirstOrDefault() is { } unknown)
            return $"{unknown} is no member";

        foreach (var member in expected)
        {
            // An explicit null counts as present. PLAY_MANUAL_SCORING_SOUND_REQUEST may send
            // SoundName as null but may not leave it out.
            if (!record.TryGetPropertyValue(member[0], out var value))
                return $"{member[0]} is missing";
            if (Problem(value, member[1]) is { } problem)
                return $"{member[0]} {problem}";
        }

        return null;
    }

    /// <summary>
    /// Follows the kind from the outside in. For PlayerIdMovedToTeamId, an entry 7 whose NewTeam is
    /// 5 yields "NewTeam is 5, not text", which grows to "PlayerIdMovedToTeamId [7] NewTeam is 5,
    /// not text" on the way back.
    /// </summary>
    private static string? Problem(JsonNode? value, string kind)
    {
        // Has to come before the brackets are looked at: "[text]?" is a list that may be null,
        // whereas the mark in "{int:int?}" stands inside and belongs to the values.
        if (kind.EndsWith('?'))
        {
            if (value is null)
                return null;
            kind = kind[..^1];
        }

        if (Records.TryGetValue(kind, out var members))
            return value is JsonObject record ? ProblemOfMembers(record, members) : "is no record";
        // Items are tested until one fails. Its position is not reported, and an empty list
        // passes.
        if (kind[0] == '[')
            return value is JsonArray list
                ? list.Select(item => Problem(item, kind[1..^1])).FirstOrDefault(problem => problem is not null)
                : "is no list";
        // The kind is split at every colon and the first two parts are used, so the values of a
        // map cannot be maps themselves; a record can take their place.
        if (kind[0] == '{')
            return value is JsonObject map ? ProblemOfMap(map, kind[1..^1].Split(':')) : "is no map";
        return Fits(value, kind) ? null : $"is {value?.ToJsonString() ?? "null"}, not {kind}";
    }

    private static string? ProblemOfMap(JsonObject map, string[] keyAndValue)
    {
        foreach (var (key, value) in map)
        {
            // JSON keys are strings, so numbers have to be parsed: "-3" passes, " 3" and "1,000"
            // do not, nor does anything beyond the range of int. Keys of other kinds are accepted
            // as they are.
            if (keyAndValue[0] == "int" && !int.TryParse(key, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _))
                return $"has the key {key}, no number";
            if (Problem(value, keyAndValue[1]) is { } problem)
                return $"[{key}] {problem}";
        }

        return null;
    }

    /// <summary>
    /// Null matches no kind here, since Problem has already let the permitted nulls through. An int
    /// must be a JSON number without a fraction and within 32 bits, so "5" in quotes and 1.5 fail.
    /// A date must match Json.DateFormat exactly, down to the three digits of milliseconds.
    /// </summary>
    private static bool Fits(JsonNode? value, string kind) => kind switch
    {
        "int" => value is JsonValue number && number.TryGetValue<int>(out _),
        "flag" => value?.GetValueKind() is JsonValueKind.True or JsonValueKind.False,
        "text" => value?.GetValueKind() is JsonValueKind.String,
        "date" => value?.GetValueKind() is JsonValueKind.String && System.DateTime.TryParseExact(
            value.GetValue<string>(), Json.DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out _),
        _ => value?.GetValueKind() is JsonValueKind.String && Enumerations[kind].Contains(value.GetValue<string>()),
    };
}
