/*
 * Holds one game's settings, teams, state and results, and finds its players through the teams.
 * State changes go through Enter, which also counts the phase and passes the new state to the
 * players. Scores, outcome and winners are set from outside.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>One game from its creation to its results.</summary>
public sealed class Game(string id, GameSettings settings)
{
    public string Id { get; } = id;
    public GameSettings Settings { get; } = settings;
    public GameType Type => Settings.Type;

    /// <summary>
    /// The teams are made once, from the plans of the game's type, and numbered from 1, as in
    /// g-team-1 for a game g.
    /// </summary>
    public IReadOnlyList<Team> Teams { get; } =
    [
        .. settings.Type.Teams.Select((plan, index) =>
            new Team($"{id}-team-{index + 1}", plan.Name, plan.Colour, plan.MaxPlayers, plan.Hidden)),
    ];

    public GameState State { get; private set; } = GameState.Initiating;

    /// <summary>Grows with each change of state, so that what was planned for an earlier one can tell.</summary>
    public int Phase { get; private set; }

    public bool Started { get; set; }
    public double ElapsedStartDelay { get; set; }

    /// <summary>The playing time: stands still before the game, in a pause and after the end.</summary>
    public ArenaClock PlayTime { get; } = new();

    public Outcome Outcome { get; set; }
    public IReadOnlyList<string> WinningTeams { get; set; } = [];
    public IReadOnlyList<int> WinningPlayers { get; set; } = [];

    /// <summary>
    /// Each read builds a new list.
    /// </summary>
    public IReadOnlyList<Team> OpenTeams => [.. Teams.Where(team => !team.Hidden)];
    public IEnumerable<GamePlayer> Players => Teams.SelectMany(team => team.Players);
    public bool IsOver => State is GameState.ManualEnd or GameState.Finishing or GameState.GameOver;

    public GamePlayer? Find(int playerId) => Players.FirstOrDefault(player => player.Id == playerId);

    public Team? FindTeam(string? teamId) => Teams.FirstOrDefault(team => team.Id == teamId);

    public void Enter(GameState state)
    {
        State = state;
        // The state alone would not do, since a game can be in Playing again after a pause; the
        // phase tells the two apart.
        Phase++;
        foreach (var player in Players)
            player.Follow(state);
    }
}

public sealed class Team(string id, string name, Colour colour, int maxPlayers, bool hidden)
{
    public string Id { get; } = id;
    public string Name { get; } = name;
    public Colour Colour { get; } = colour;
    public int MaxPlayers { get; } = maxPlayers;
    public bool Hidden { get; } = hidden;
    public List<GamePlayer> Players { get; } = [];
    /// <summary>
    /// Can fall below 0, because a kill on one's own side takes points away.
    /// </summary>
    public int Score { get; set; }
}
