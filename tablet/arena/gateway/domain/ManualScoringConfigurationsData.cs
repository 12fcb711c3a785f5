using System.Collections.Generic;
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
    public List<ManualScoringGameType> GameTypes { get; } = new ManualScoringGameTypesBuilder().BuildGameTypes(gameTypes);
}

/// <summary>A game type scored by hand.</summary>
public sealed record ManualScoringGameType(
    string Id, string Name, string Objective, string Description, bool GameDurationEnabled, int GameDuration,
    ManualScoringTeamSettings TeamSettings, ManualScoringScoreSettings ScoreSettings);

/// <summary>Who can take part in a game scored by hand.</summary>
public sealed record ManualScoringTeamSettings(
    bool FreeForForAllEnabled, int StartingPlayersCount, int MaxPlayersCount, bool VelkanEnabled, bool AddPLayerEnabled,
    bool RemovePlayerEnabled, List<ManualScoringTeam> Teams);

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
    bool AdminEditScoreEnabled, List<ManualScoringButton> Buttons);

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

    /// <summary>A shape that is not known here must not cost the whole game.</summary>
    private static ButtonShape Convert(ButtonShapeDto shape) => shape == ButtonShapeDto.Oval ? ButtonShape.Oval : ButtonShape.Rectangle;
}
