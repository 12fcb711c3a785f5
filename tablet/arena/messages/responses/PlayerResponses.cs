/*
 * Carries the arena server's answers about players: registration, profile, live state, the waiting
 * pool and the outcome of bulk changes. Each class is plain data with init-only properties, filled
 * while the answer is built. Collections start empty, and numbers and flags start at 0 and false.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerResponseType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Whether the arena knows a player.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PLAYER_REGISTRATION)]
public sealed class GetPlayerRegistrationResponse() : CorranCustomerResponse(GET_PLAYER_REGISTRATION)
{
    public bool Registered { get; init; }
}

/// <summary>A player's record in this arena.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PLAYER_PROFILE)]
public sealed class GetPlayerProfileResponse() : CorranCustomerResponse(GET_PLAYER_PROFILE)
{
    /// <summary>
    /// An unset number can't be told from a real 0, so a profile without data looks like that of a
    /// beginner.
    /// </summary>
    public int Level { get; init; }
    public int Experience { get; init; }
    public int MaxExperience { get; init; }
    public int Wins { get; init; }
    public int Loses { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Accuracy { get; init; }
    public bool Membership { get; init; }
}

/// <summary>The live state of players.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PLAYER_ENTITY_DATA)]
public sealed class GetPlayerEntityDataResponse() : CorranCustomerResponse(GET_PLAYER_ENTITY_DATA)
{
    public List<PlayerGameEntityDto> Players { get; init; } = [];
}

/// <summary>The waiting players by deck.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PLAYERS_IN_POOL)]
public sealed class GetPlayersInPoolResponse() : CorranCustomerResponse(GET_PLAYERS_IN_POOL)
{
    /// <summary>
    /// A deck without an entry makes the indexer throw, so look decks up with TryGetValue.
    /// </summary>
    public Dictionary<int, List<PlayerInPoolDto>> Players { get; init; } = [];
}

/// <summary>How many of the changes to players were refused.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(MANAGE_PLAYERS), RegisterResponseType(MANAGE_ONDECK_PLAYERS)]
public sealed class ManagePlayersResponse() : CorranCustomerResponse(MANAGE_PLAYERS)
{
    /// <summary>
    /// Includes the refusals counted in the next property, so don't add the two: 5 here and 2 there
    /// means 5 refusals, 3 of them for other reasons.
    /// </summary>
    public int FailedPlayersToChangeUpsellAssignment { get; init; }
    public int FailedAssignmentNotEnoughBattleCoins { get; init; } // of these, for want of coins
}
