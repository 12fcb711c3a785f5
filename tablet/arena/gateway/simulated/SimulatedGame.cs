/*
 * Builds a random game for StubGamesEndpoint, from the game itself down to the guns. Create picks
 * the number of teams, CreateTeam derives a team from its number, and CreatePlayer derives a
 * player and a gun from the team number and the place. Nothing is stored, so a further call yields
 * a separate game.
 */
using System.Linq;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>Makes up a game with teams, players and guns.</summary>
internal static class SimulatedGame
{
    /// <summary>
    /// Team 1 has room for 1 + 3 = 4 players, so a larger value would overfill it.
    /// </summary>
    private const int PlayersInTeam = 4;

    /// <summary>
    /// The game comes out as Playing; StubGamesEndpoint moves it to Initiated before handing it on.
    /// </summary>
    public static ActiveGameDto Create(GameTypeDto type) => new()
    {
        Id = $"{MathUtil.Random(100, 1000)}",
        Name = type.Name,
        Objective = "Test 1",
        Teams = Enumerable.Range(1, MathUtil.Random(2, 6)).Select(CreateTeam).ToList(),
        Settings = new GameSettingsDto
        {
            Duration = type.Duration,
            StartDelay = MathUtil.Random(0, 3),
            KingOfHill = new KingOfHillGameSettingsDto { Enabled = true, PointsPerPing = 2 },
            BombDefusal = new BombDefusalGameSettingsDto { CountdownTime = 1, DefusalTime = 2 },
            BattleRoyale = new BattleRoyaleGameSettingsDto { Enabled = true, DrainEnabled = true, DrainBuffer = 15 },
            EnableAllowUpsells = true,
        },
        State = GameStateDto.Playing,
        Time = new GameTimeDto(),
    };

    private static TeamDto CreateTeam(int number)
    {
        // Team numbers start at 1, so team 1 gets the colour of value 0 and team 2 that of value
        // 1.
        var color = (ColorTypeDto)(number - 1);
        return new TeamDto
        {
            Id = $"team-id-{number}",
            Name = color.ToString(),
            Color = color,
            MaxPlayers = number + 3,
            Players = Enumerable.Range(1, PlayersInTeam).Select(place => CreatePlayer(number, place)).ToList(),
        };
    }

    private static JoinedPlayerDto CreatePlayer(int team, int place)
    {
        // Stays unique within the game while places are below 10: team 2, place 3 gives 23.
        var id = team * 10 + place;
        return new JoinedPlayerDto
        {
            Profile = SimulatedPlayers.Create(id, 3, 10, 50, place % 2 == 0),
            // one player without a gun, then a gun in each state
            Gun = place == 1 ? null : new DeviceDto
            {
                Id = id,
                State = (DeviceStateDto)(place - 2),
                ArmoryColor = (ColorTypeDto)place,
            },
            State = JoinedPlayerInGameStateDto.Ready,
            PreviousState = JoinedPlayerInGameStateDto.Ready,
            IsLaunchedOnDevice = true,
            PlayerTypeName = "player",
        };
    }
}
