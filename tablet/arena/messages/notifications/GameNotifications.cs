using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerNotificationType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>A game was created.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GAME_CREATED)]
public sealed class GameCreatedNotification() : CorranCutomerNotification(GAME_CREATED)
{
    public required ActiveGameDto Game { get; init; }
}

/// <summary>A game changed its state.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GAME_STATE_CHANGED)]
public sealed class GameStateChangedNotification() : GameNotification(GAME_STATE_CHANGED)
{
    [SetsRequiredMembers]
    public GameStateChangedNotification(ActiveGameDto game) : this()
    {
        Game = game;
        GameId = game.Id;
    }

    public required ActiveGameDto Game { get; init; }
}

/// <summary>A game is over; says who won.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GAME_OVER_RESULTS)]
public sealed class GameOverResultsNotification() : GameNotification(GAME_OVER_RESULTS)
{
    public GameOverResultTypeDto ResultType { get; init; }
    public List<string> WinTeamIds { get; init; } = [];
    public List<int> WinPlayerIds { get; init; } = [];
}

/// <summary>A team has a new score.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(TEAM_SCORE_CHANGED)]
public sealed class TeamScoreChangedNotification() : GameNotification(TEAM_SCORE_CHANGED)
{
    public string TeamId { get; init; } = "";
    public int Score { get; init; }
}

/// <summary>A player joined a team.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_ADDED_TO_GAME)]
public sealed class PlayerAddedToGameNotification() : GameNotification(PLAYER_ADDED_TO_GAME)
{
    public required JoinedPlayerDto Player { get; init; }
    public string NewTeamId { get; init; } = "";
}

/// <summary>A player left a game.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_REMOVED_FROM_GAME)]
public sealed class PlayerRemovedFromGameNotification() : PlayerNotification(PLAYER_REMOVED_FROM_GAME);

/// <summary>A player of a game took a gun.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GUN_ATTACHED_TO_PLAYER)]
public sealed class GunAttachedToPlayerNotification() : GameNotification(GUN_ATTACHED_TO_PLAYER)
{
    public int PlayerId { get; init; }
    public required DeviceDto Gun { get; init; }
}

/// <summary>A player of a game gave his gun back.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GUN_DETTACHED_FROM_PLAYER)]
public sealed class GunDetachedFromPlayerNotification() : GameNotification(GUN_DETTACHED_FROM_PLAYER)
{
    public int PlayerId { get; init; }
}

/// <summary>A device of a game changed its state.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GAME_DEVICE_STATE_CHANGED)]
public sealed class GameDeviceStateChangedNotification() : GameNotification(GAME_DEVICE_STATE_CHANGED)
{
    public int DeviceId { get; init; }
    public DeviceStateDto NewState { get; init; }
}

/// <summary>A player of a game changed his state.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_STATE_CHANGED)]
public sealed class PlayerStateChangedNotification() : PlayerNotification(PLAYER_STATE_CHANGED)
{
    public JoinedPlayerInGameStateDto NewState { get; init; }
    public JoinedPlayerInGameStateDto PreviousState { get; init; }
}

/// <summary>A player changed his team.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_TEAM_CHANGED)]
public sealed class PlayerTeamChangedNotification() : PlayerNotification(PLAYER_TEAM_CHANGED)
{
    public string NewTeamId { get; init; } = "";
    public string OldTeamId { get; init; } = "";
}

/// <summary>A player of a game has new data.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_CHANGED)]
public sealed class PlayerChangedNotification() : GameNotification(PLAYER_CHANGED)
{
    public required JoinedPlayerDto Player { get; init; }
}

/// <summary>A player's live state changed.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_ENTITY_CHANGED)]
public sealed class PlayerEntityChangedNotification() : PlayerNotification(PLAYER_ENTITY_CHANGED)
{
    public required PlayerGameEntityDto PlayerEntity { get; init; }
}

/// <summary>Something happened to an accessory.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ACCESSORY_EVENT_OCCURRED)]
public sealed class AccessoryEventOccurredNotification() : CorranCutomerNotification(ACCESSORY_EVENT_OCCURRED)
{
    public required AccessoryEventContainerDto EventContainer { get; init; }
}

/// <summary>An accessory got another utility box, or none.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(UBOX_ASSIGNED_TO_ACCESSORY)]
public sealed class UtilityBoxDeviceAssignedToAccessoryNotification() : GameNotification(UBOX_ASSIGNED_TO_ACCESSORY)
{
    public string AccessoryId { get; init; } = "";
    public int? DeviceId { get; init; }
}

/// <summary>The last session has other players.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(SESSION_CHANGED)]
public sealed class GameSessionChangedNotification() : CorranCutomerNotification(SESSION_CHANGED);

/// <summary>The cloud has the statistics of the last game.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GAME_STATISTIC_UPLOADED)]
public sealed class GameStatisticUploadedNotification() : CorranCutomerNotification(GAME_STATISTIC_UPLOADED);
