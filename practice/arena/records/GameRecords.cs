/*
 * Builds the records of games, game types, categories and score buttons from state objects. Game
 * is the main entry: it nests the teams, whose players come from PlayerRecords.Joined, and the
 * settings, which mix values chosen for this game with rules fixed by its type. GameWithChoices
 * serializes that same record and adds to it, so a change to Game shows up in both.
 */
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena.Records;

/// <summary>Games as the tablets read them.</summary>
public static class GameRecords
{
    public static object? Game(Game? game) => game is null ? null : new
    {
        game.Id,
        game.Type.Name,
        game.Type.Objective,
        Teams = game.Teams.Select(Team),
        Settings = Settings(game.Settings),
        game.State,
        Time = new { game.ElapsedStartDelay, ElapsedPlayingTime = game.PlayTime.Now },
        IsGameStarted = game.Started,
        Buttons = game.Type.Buttons.Select(Button),
    };

    /// <summary>The record with what was chosen for the game but is never told back to a tablet.</summary>
    public static JsonNode? GameWithChoices(Game? game)
    {
        if (game is null)
            return null;

        // Going through a JsonNode allows properties to be added to a finished record. The node
        // cannot be null, because a missing game has already returned above.
        var record = JsonSerializer.SerializeToNode(Game(game), Json.Options)!;
        // Names set through the indexer are written exactly as given; a naming policy in
        // Json.Options would not touch them. The options still govern what is inside the loadout.
        record["Loadout"] = JsonSerializer.SerializeToNode(game.Settings.Loadout, Json.Options);
        record["ActivationButtonIndex"] = game.Settings.ActivationButtonIndex;
        return record;
    }

    public static object Type(GameType type) => new
    {
        type.Id,
        type.Name,
        type.Duration,
        EnableContinuousDurationMode = type.Continuous,
        BattleRoyaleModeEnabled = type.BattleRoyale,
    };

    public static object Category(GameCategory category) => new
    {
        category.Id,
        category.Name,
        GameIDs = category.GameTypeIds,
        GameCategorySpecificationType = category.Kind,
    };

    /// <summary>
    /// ManualScoring uses this for its buttons too, so a change here also reaches the games scored
    /// by hand.
    /// </summary>
    public static object Button(ScoreButton button) => new
    {
        Type = button.Kind,
        button.Score,
        button.Title,
        ShapeDto = button.Shape,
        Color = button.Colour,
        button.Sound,
    };

    private static object Team(Team team) => new
    {
        team.Id,
        team.Name,
        Color = team.Colour,
        team.MaxPlayers,
        Players = team.Players.Select(PlayerRecords.Joined),
        team.Score,
        team.Hidden,
    };

    /// <summary>
    /// King of the hill has no flag of its own: it is enabled when the type gives more than 0
    /// points per ping. The bomb times are told even when BombDefusal is off, so a reader has to
    /// look at Enabled first.
    /// </summary>
    private static object Settings(GameSettings settings) => new
    {
        settings.Duration,
        settings.StartDelay,
        SingleWinnerEnabled = settings.Type.SingleWinner,
        EnableContinuousDurationMode = settings.Type.Continuous,
        settings.ScoreToWin,
        KingOfHill = new { settings.Type.PointsPerPing, Enabled = settings.Type.PointsPerPing > 0 },
        BombDefusal = new
        {
            CountdownTime = Accessory.BombCountdown,
            DefusalTime = Accessory.BombDefusalTime,
            Enabled = settings.Type.BombDefusal,
        },
        BattleRoyale = new { DrainEnabled = false, DrainBuffer = 0, Enabled = settings.Type.BattleRoyale },
        EnableAllowUpsells = settings.Type.AllowsUpsells,
    };
}
