using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>What a scoring button does.</summary>
public enum ButtonTypeDto
{
    Score, Sound,
}

/// <summary>How a scoring button looks.</summary>
public enum ButtonShapeDto
{
    Oval, Rectangle,
}

/// <summary>A game type scored by hand.</summary>
public sealed class ManualScoringGameTypeDto
{
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    public string Objective { get; set; } = "";
    public string Description { get; set; } = "";
    public bool GameDurationEnabled { get; set; }
    public int GameDuration { get; set; }
    public required ManualScoringTeamSettingsDto TeamSettingsDto { get; set; }
    public required ManualScoringScoreSettingsDto ScoreSettings { get; set; }
}

/// <summary>Who can take part in a game scored by hand.</summary>
public sealed class ManualScoringTeamSettingsDto
{
    public bool FreeForForAllEnabled { get; set; }
    public int StartingPlayersCount { get; set; }
    public int MaxPlayersCount { get; set; }
    public bool VelkanEnabled { get; set; }
    public bool AddPLayerEnabled { get; set; }
    public bool RemovePlayerEnabled { get; set; }
    public List<ManualScoringTeamDto> Teams { get; set; } = [];
}

/// <summary>A team of a game scored by hand.</summary>
public sealed class ManualScoringTeamDto
{
    public string Name { get; set; } = "";
    public ColorTypeDto Color { get; set; }
    public int StartingPlayers { get; set; }
    public int MaxPlayers { get; set; }
}

/// <summary>How a game scored by hand is won.</summary>
public sealed class ManualScoringScoreSettingsDto
{
    public bool ManualWinEnabled { get; set; }
    public bool ScoreToWinEnabled { get; set; }
    public int ScoreToWin { get; set; }
    public bool AutoSwitchEnabled { get; set; }
    public int AutoSwitchAmount { get; set; }
    public bool AdminEditScoreEnabled { get; set; }
    public List<ManualScoringButtonDto> Buttons { get; set; } = [];
}

/// <summary>A button of a game scored by hand.</summary>
public sealed class ManualScoringButtonDto
{
    public ButtonTypeDto Type { get; set; }
    public int Score { get; set; }
    public string Title { get; set; } = "";
    public ButtonShapeDto ShapeDto { get; set; }
    public ColorTypeDto Color { get; set; }
    public string Sound { get; set; } = "";
}
