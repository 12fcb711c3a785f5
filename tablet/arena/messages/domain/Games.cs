using System;
using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>The state of a game.</summary>
public enum GameStateDto
{
    Unknown, Initiating, Initiated, Reinitiating, Setup, Ready, Starting, Playing, Pausing, Paused, Resuming,
    ManualEnd, Finishing, GameOver,
}

/// <summary>Which of the two games the arena remembers.</summary>
public enum GameExistenceSignDto
{
    Current, Previous,
}

/// <summary>Who won a game.</summary>
public enum GameOverResultTypeDto
{
    Draw, SinglePlayerWin, TeamsWin,
}

/// <summary>A game with all that belongs to it.</summary>
public sealed class ActiveGameDto
{
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    public string Objective { get; set; } = "";
    public List<TeamDto> Teams { get; set; } = [];
    public required GameSettingsDto Settings { get; set; }
    public GameStateDto State { get; set; }
    public required GameTimeDto Time { get; set; }
    public bool IsGameStarted { get; set; }
    public List<ManualScoringButtonDto> Buttons { get; set; } = [];
}

/// <summary>A team with its players.</summary>
public sealed class TeamDto
{
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    public ColorTypeDto Color { get; set; }
    public int MaxPlayers { get; set; }
    public List<JoinedPlayerDto> Players { get; set; } = [];
    public int Score { get; set; }
    public bool Hidden { get; set; }
}

/// <summary>How far a game had come when the server sent it, in seconds.</summary>
public sealed class GameTimeDto
{
    public double ElapsedStartDelay { get; init; }
    public double ElapsedPlayingTime { get; init; }
}

/// <summary>A moment of a game on the server's clock and on the game's own, in seconds.</summary>
public sealed class GameTimeMomentDto
{
    public DateTime SystemTime { get; init; }
    public double ElapsedPlayingTime { get; init; }
}

/// <summary>The settings of a game.</summary>
public sealed class GameSettingsDto
{
    public int Duration { get; init; }
    public int StartDelay { get; init; }
    public bool SingleWinnerEnabled { get; init; }
    public bool EnableContinuousDurationMode { get; init; }
    public int? ScoreToWin { get; init; }
    public required KingOfHillGameSettingsDto KingOfHill { get; init; }
    public required BombDefusalGameSettingsDto BombDefusal { get; init; }
    public required BattleRoyaleGameSettingsDto BattleRoyale { get; init; }
    public bool EnableAllowUpsells { get; init; }
}

/// <summary>The settings of one way to play, which a game may use or not.</summary>
public abstract class GameKindSettingsDto
{
    public bool Enabled { get; init; }
}

/// <summary>Points for holding a place.</summary>
public sealed class KingOfHillGameSettingsDto : GameKindSettingsDto
{
    public int PointsPerPing { get; init; }
}

/// <summary>Times of a bomb.</summary>
public sealed class BombDefusalGameSettingsDto : GameKindSettingsDto
{
    public int CountdownTime { get; init; }
    public int DefusalTime { get; init; }
}

/// <summary>How life drains outside the safe zone.</summary>
public sealed class BattleRoyaleGameSettingsDto : GameKindSettingsDto
{
    public bool DrainEnabled { get; init; }
    public int DrainBuffer { get; init; }
}
