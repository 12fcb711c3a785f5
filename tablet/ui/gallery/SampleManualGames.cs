/*
 * Makes game types that are scored by buttons and scripts an arena to offer them. Make builds one
 * type with its teams and buttons, and Score and Sound build the buttons. Offer then takes
 * finished types and sets the arena's answers for them, for the registered players and for the
 * pool.
 */
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Game types that are scored by hand, for a scripted arena.</summary>
public static class SampleManualGames
{
    /// <summary>
    /// Paired with SampleRoster.Colors by position, so the order must follow that table for a name
    /// to fit its colour. The pairing also limits a game to six teams.
    /// </summary>
    private static readonly string[] TeamNames =
        ["Red Foxes", "Blue Herons", "Green Geckos", "Yellow Jackets", "Purple Owls", "Cyan Sharks"];

    /// <summary>Five minutes, with buttons for 10, for -5 and for a horn. No teams make it free-for-all.</summary>
    public static ManualScoringGameTypeDto Make(string name, int teams, int players = 2, int places = 6) => new()
    {
        Name = name,
        GameDurationEnabled = true,
        GameDuration = 300,
        TeamSettingsDto = new ManualScoringTeamSettingsDto
        {
            FreeForForAllEnabled = teams == 0,
            StartingPlayersCount = players,
            MaxPlayersCount = places,
            VelkanEnabled = true,
            AddPLayerEnabled = true,
            RemovePlayerEnabled = true,
            Teams = [.. TeamNames.Zip(SampleRoster.Colors, (team, color) =>
                new ManualScoringTeamDto { Name = team, Color = color, StartingPlayers = players, MaxPlayers = places }).Take(teams)],
        },
        ScoreSettings = new ManualScoringScoreSettingsDto
        {
            AdminEditScoreEnabled = true,
            Buttons = [Score(10, ColorTypeDto.Blue, "point"), Score(-5, ColorTypeDto.Red), Sound("Horn")],
        },
    };

    /// <summary>
    /// The score may be negative, as in the -5 button, which takes points away. The sound is
    /// optional.
    /// </summary>
    public static ManualScoringButtonDto Score(int score, ColorTypeDto color, string sound = "") =>
        new() { Type = ButtonTypeDto.Score, Score = score, ShapeDto = ButtonShapeDto.Rectangle, Color = color, Sound = sound };

    /// <summary>
    /// The sound's name is the title in lower case: "Horn" plays "horn".
    /// </summary>
    public static ManualScoringButtonDto Sound(string title) =>
        new() { Type = ButtonTypeDto.Sound, Title = title, Color = ColorTypeDto.Purple, Sound = title.ToLowerInvariant() };

    /// <summary>Also registers a dozen players, of whom two are on deck, with a third who has only just signed up.</summary>
    public static void Offer(SampleArena arena, params ManualScoringGameTypeDto[] types)
    {
        // The types are put into a new list for each request, under that request's id.
        arena.Answers[GET_MANUAL_SCORING_CONFIGURATIONS] =
            request => new GetManualScoringConfigurationsResponse { Id = request.Id, GameTypes = [.. types] };
        // Registers the roster's indices 0 to 11, made anew for each request.
        arena.Answers[GET_PLAYERS_IN_ARENA] = request => new GetPlayersInArenaResponse
        {
            Id = request.Id,
            Players = [.. Enumerable.Range(0, 12).Select(SampleRoster.MakeProfile)],
        };
        // Indices 3 and 4 are among the registered dozen, but 12 lies just past it. That is the
        // newcomer, who is in the pool and not in the arena's list.
        SampleRoster.FillPool(arena, [3, 4, 12], static _ => 1);
        arena.Accept(PLAY_MANUAL_SCORING_SOUND_REQUEST);
    }
}
