using System.Collections.Generic;
using System.Linq;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What a scoring button does.</summary>
public enum ButtonType
{
    Score, Sound,
}

/// <summary>How a scoring button looks.</summary>
public enum ButtonShape
{
    Oval, Rectangle,
}

/// <summary>The game types scored by hand.</summary>
public sealed class ManualScoringConfigurationsData(IEnumerable<ManualScoringGameTypeDto> gameTypes)
{
    public List<ManualScoringGameType> GameTypes { get; } =
        gameTypes.Select(type => new ManualScoringGameType(type)).ToList();
}

/// <summary>A game type scored by hand.</summary>
public sealed record ManualScoringGameType(
    string Id, string Name, string Objective, string Description, bool GameDurationEnabled, int GameDuration,
    ManualScoringTeamSettings TeamSettings, ManualScoringScoreSettings ScoreSettings)
{
    public ManualScoringGameType(ManualScoringGameTypeDto type) : this(
        type.Id, type.Name, type.Objective, type.Description, type.GameDurationEnabled, type.GameDuration,
        new ManualScoringTeamSettings(type.TeamSettingsDto), new ManualScoringScoreSettings(type.ScoreSettings))
    {
    }
}

/// <summary>Who can take part in a game scored by hand.</summary>
public sealed record ManualScoringTeamSettings(
    bool FreeForForAllEnabled, int StartingPlayersCount, int MaxPlayersCount, bool VelkanEnabled, bool AddPLayerEnabled,
    bool RemovePlayerEnabled, List<ManualScoringTeam> Teams)
{
    public ManualScoringTeamSettings(ManualScoringTeamSettingsDto settings) : this(
        settings.FreeForForAllEnabled, settings.StartingPlayersCount, settings.MaxPlayersCount, settings.VelkanEnabled,
        settings.AddPLayerEnabled, settings.RemovePlayerEnabled,
        settings.Teams
            .Select(team => new ManualScoringTeam(team.Name, team.Color, team.StartingPlayers, team.MaxPlayers))
            .ToList())
    {
    }
}

/// <summary>A team of a game scored by hand, which the operator may rename.</summary>
public sealed class ManualScoringTeam(string name, ColorTypeDto color, int startingPlayers, int maxPlayers)
{
    public string Name { get; set; } = name;
    public ColorTypeDto Color { get; } = color;
    public int StartingPlayers { get; } = startingPlayers;
    public int MaxPlayers { get; } = maxPlayers;
}

/// <summary>How a game scored by hand is won.</summary>
public sealed record ManualScoringScoreSettings(
    bool ManualWinEnabled, bool ScoreToWinEnabled, int ScoreToWin, bool AutoSwitchEnabled, int AutoSwitchAmount,
    bool AdminEditScoreEnabled, List<ManualScoringButton> Buttons)
{
    public ManualScoringScoreSettings(ManualScoringScoreSettingsDto settings) : this(
        settings.ManualWinEnabled, settings.ScoreToWinEnabled, settings.ScoreToWin, settings.AutoSwitchEnabled,
        settings.AutoSwitchAmount, settings.AdminEditScoreEnabled,
        settings.Buttons.Select(button => new ManualScoringButton(button)).ToList())
    {
    }
}

/// <summary>A button of a game scored by hand.</summary>
public sealed record ManualScoringButton(
    ButtonType Type, int Score, string Title, ButtonShape Shape, ColorTypeDto Color, string Sound)
{
    public ManualScoringButton(ManualScoringButtonDto button) : this(
        Convert(button.Type), button.Score, button.Title, Convert(button.ShapeDto), button.Color, button.Sound)
    {
    }

    private static ButtonType Convert(ButtonTypeDto type) => type switch
    {
        ButtonTypeDto.Score => ButtonType.Score,
        ButtonTypeDto.Sound => ButtonType.Sound,
        _ => throw new UnexpectedEnumValueException<ButtonTypeDto>(type),
    };

    private static ButtonShape Convert(ButtonShapeDto shape) => shape switch
    {
        ButtonShapeDto.Oval => ButtonShape.Oval,
        ButtonShapeDto.Rectangle => ButtonShape.Rectangle,
        _ => throw new UnexpectedEnumValueException<ButtonShapeDto>(shape),
    };
}
