/*
 * Builds the application's manual scoring game types from the server's, going from game type to
 * team and score settings and on to teams and buttons. The lists are filled before BuildGameTypes
 * returns, so bad data throws there and not later in a caller's loop. The builder holds no state
 * and can be reused.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Turns the server's game types that are scored by hand into the application's, in their order.</summary>
public sealed class ManualScoringGameTypesBuilder
{
    public List<ManualScoringGameType> BuildGameTypes(IEnumerable<ManualScoringGameTypeDto> gameTypesDto) => gameTypesDto
        .Select(type => new ManualScoringGameType(
            type.Id, type.Name, type.Objective, type.Description, type.GameDurationEnabled, type.GameDuration,
            GetTeamSettings(type), GetScoreSettings(type)))
        .ToList();

    public ManualScoringTeamSettings GetTeamSettings(ManualScoringGameTypeDto gameType)
    {
        var settings = gameType.TeamSettingsDto;
        return new ManualScoringTeamSettings(
            settings.FreeForForAllEnabled, settings.StartingPlayersCount, settings.MaxPlayersCount, settings.VelkanEnabled,
            settings.AddPLayerEnabled, settings.RemovePlayerEnabled, GetTeams(settings));
    }

    public ManualScoringScoreSettings GetScoreSettings(ManualScoringGameTypeDto gameType)
    {
        var settings = gameType.ScoreSettings;
        return new ManualScoringScoreSettings(
            settings.ManualWinEnabled, settings.ScoreToWinEnabled, settings.ScoreToWin, settings.AutoSwitchEnabled,
            settings.AutoSwitchAmount, settings.AdminEditScoreEnabled, GetButtons(settings));
    }

    /// <summary>
    /// New teams are made because their names can be changed later, and a rename must not alter the
    /// server's data.
    /// </summary>
    public List<ManualScoringTeam> GetTeams(ManualScoringTeamSettingsDto teamSettingsDto) =>
        teamSettingsDto.Teams.ConvertAll(team => new ManualScoringTeam(team.Name, team.Color, team.StartingPlayers, team.MaxPlayers));

    /// <summary>
    /// The button constructor throws on an unknown type, which stops the whole build, while an
    /// unknown shape becomes a rectangle.
    /// </summary>
    public List<ManualScoringButton> GetButtons(ManualScoringScoreSettingsDto scoreSettingsDto) =>
        scoreSettingsDto.Buttons.ConvertAll(button => new ManualScoringButton(button));
}
