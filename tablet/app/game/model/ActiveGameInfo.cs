using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>One game of the arena, as its record had it and as later notifications changed it. Hidden teams are left out.</summary>
public sealed class ActiveGameInfo
{
    public ActiveGameInfo(ActiveGameDto game, double synchronizationTime)
    {
        var settings = game.Settings;
        var teams = (game.Teams ?? []).Where(team => !team.Hidden).ToList();
        GameId = game.Id;
        Name = game.Name;
        Objective = game.Objective;
        Teams = teams.ConvertAll(team => new ActiveGameTeamInfo(team));
        Players = teams.SelectMany(team => team.Players ?? [], (team, player) => new ActiveGamePlayerInfo(this, player, team.Id)).ToList();
        State = game.State;
        TimeInfo = new ActiveGameTimeInfo(game, synchronizationTime);
        SingleWinnerEnabled = settings.SingleWinnerEnabled;
        EnableContinuousDurationMode = settings.EnableContinuousDurationMode;
        KingOfHill = new KingOfHillGameSettings(settings.KingOfHill.Enabled, settings.KingOfHill.PointsPerPing);
        BombDefusal = new BombDefusalGameSettings(
            settings.BombDefusal.Enabled, settings.BombDefusal.CountdownTime, settings.BombDefusal.DefusalTime);
        BattleRoyale = new BattleRoyaleGameSettings(
            settings.BattleRoyale.Enabled, settings.BattleRoyale.DrainEnabled, settings.BattleRoyale.DrainBuffer);
        EnableAllowUpsells = settings.EnableAllowUpsells;
        Buttons = (game.Buttons ?? []).ConvertAll(button => new ManualScoringButton(button));
        IsGameStarted = game.IsGameStarted;
        ScoreToWin = settings.ScoreToWin;
    }

    public string GameId { get; }
    public string Name { get; }
    public string Objective { get; }
    public List<ActiveGameTeamInfo> Teams { get; }
    public List<ActiveGamePlayerInfo> Players { get; }
    public GameStateDto State { get; set; }
    public ActiveGameTimeInfo TimeInfo { get; }

    /// <summary>Known once the game is over, unless single players won it. Empty after a draw.</summary>
    public List<string>? WinTeamIds { get; set; }

    /// <summary>Known once the game is over and single players won it.</summary>
    public List<int>? WinPlayerIds { get; set; }

    /// <summary>The arena has told how the game ended. It does so once, and no record of the game repeats it.</summary>
    public bool HasResult => WinTeamIds is not null || WinPlayerIds is not null;
    public bool SingleWinnerEnabled { get; }
    public bool EnableContinuousDurationMode { get; }
    public KingOfHillGameSettings KingOfHill { get; }
    public BombDefusalGameSettings BombDefusal { get; }
    public BattleRoyaleGameSettings BattleRoyale { get; }
    public bool EnableAllowUpsells { get; }
    public List<ManualScoringButton> Buttons { get; }
    public bool IsGameStarted { get; }
    public int? ScoreToWin { get; }

    public ActiveGamePlayerInfo? FindPlayer(int playerId) => Players.Find(player => player.Id == playerId);

    public ActiveGameTeamInfo? FindTeam(string teamId) => Teams.Find(team => team.Id == teamId);

    /// <summary>Whether a screen that shows the other picture has nothing to learn from this one.</summary>
    internal bool LooksLike(ActiveGameInfo other) => State == other.State && ListFigures().SetEquals(other.ListFigures());

    /// <summary>Takes over the result from another picture of the same game.</summary>
    internal void KeepResultOf(ActiveGameInfo? other)
    {
        if (other is { HasResult: true } && other.GameId == GameId) (WinTeamIds, WinPlayerIds) = (other.WinTeamIds, other.WinPlayerIds);
    }

    private HashSet<object> ListFigures() =>
    [
        .. Teams.Select(static team => (team.Id, team.Score)),
        .. Players.Where(static player => !player.HasLeft).Select(static player => (
            player.Id, player.TeamId, player.CurrentState, player.IsLaunchedOnDevice, player.Gun?.Id, player.Gun?.State,
            player.PlayerSessions.Count, player.Score, player.Kills, player.Deaths)),
    ];
}
