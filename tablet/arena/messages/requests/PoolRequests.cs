using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Puts players on a deck.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ADD_PLAYERS_TO_POOL)]
public sealed class AddPlayersToPoolRequest() : CorranCustomerRequest(ADD_PLAYERS_TO_POOL)
{
    public required List<int> PlayerIds { get; init; }
    public required int DeckId { get; init; }
}

/// <summary>Sends waiting players away.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(REMOVE_PLAYERS_FROM_POOL)]
public sealed class RemovePlayersFromPoolRequest() : CorranCustomerRequest(REMOVE_PLAYERS_FROM_POOL)
{
    public required List<int> PlayerIds { get; init; }
}

/// <summary>Lets a player who signed in wait on a deck.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ENTER_PLAYER_TO_ARENA)]
public sealed class EnterPlayerToArenaRequest() : CorranCustomerRequest(ENTER_PLAYER_TO_ARENA)
{
    public required int PlayerId { get; init; }
    public required int DeckId { get; init; }
}

/// <summary>Hands the guns of armories to the players of a deck.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(DISTRIBUTE_GUNS_IN_DECK)]
public sealed class DistributeGunsInDeckRequest() : CorranCustomerRequest(DISTRIBUTE_GUNS_IN_DECK)
{
    public required int DeckId { get; init; }
    public required List<string> ArmoryIds { get; init; }
}

/// <summary>Several changes to waiting players at once.</summary>
public abstract class BaseManagePlayersRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    public required List<int> PlayersToRemoveFromPool { get; init; }
    public required Dictionary<int, int> PlayerIdAddedToDeckId { get; init; }
    public required Dictionary<int, int> PlayerIdMovedToDeckId { get; init; }
    public required Dictionary<int, int?> PlayerIdToAssignedUpsellPackageId { get; init; } // null takes it away
    public required Dictionary<int, int?> PlayerIdToAssignedGunId { get; init; } // null takes it away
}

/// <summary>Several changes to the players of a game and of the pool at once.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(MANAGE_PLAYERS)]
public sealed class ManagePlayersRequest() : BaseManagePlayersRequest(MANAGE_PLAYERS)
{
    public required string GameId { get; init; }
    public required List<int> PlayersToRemoveFromGame { get; init; }
    public required Dictionary<int, string> PlayerIdAddedToTeamId { get; init; }
    public required Dictionary<int, ChangeTeamPropertiesDto> PlayerIdMovedToTeamId { get; init; }
}

/// <summary>Several changes to the players of the pool at once.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(MANAGE_ONDECK_PLAYERS)]
public sealed class ManageOnDeckPlayersRequest() : BaseManagePlayersRequest(MANAGE_ONDECK_PLAYERS);
