/*
 * Carries what the tablet asks about players: actions in a game, changes to their values, their
 * live state, and their registration and record in the arena. Requests that act on a player in
 * play inherit PlayerId from CorranCustomerPlayerRequest, and those on live state inherit the list
 * PlayersId. The registration, profile and avatar requests derive straight from
 * CorranCustomerRequest and declare PlayerId themselves, so a match on the player base class
 * passes them by. PlayerActionRequest and the subscription request serve several types, and only
 * the type given to the constructor tells a kill from a respawn, or a start from an end.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>An action on a player in his game.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(START_PLAYER_GAME), RegisterRequestType(END_PLAYER_GAME), RegisterRequestType(RESET_PLAYER_GAME),
    RegisterRequestType(RETURN_PLAYER_IN_GAME), RegisterRequestType(KILL_PLAYER), RegisterRequestType(BAN_PLAYER),
    RegisterRequestType(RESPAWN_PLAYER)]
public sealed class PlayerActionRequest(CorranCustomerRequestType type) : CorranCustomerPlayerRequest(type);

/// <summary>Changes a player's values in the game.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SET_PLAYER_DATA)]
public sealed class ChangePlayerRequest() : CorranCustomerPlayerRequest(SET_PLAYER_DATA)
{
    /// <summary>
    /// Holds the values alone; whose they are comes from the inherited PlayerId, so both must be
    /// set.
    /// </summary>
    public required PlayerPropertiesDto Properties { get; init; }
}

/// <summary>Asks for the live state of players.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_PLAYER_ENTITY_DATA)]
public sealed class GetPlayerEntityDataRequest() : CorranCustomerPlayersRequest(GET_PLAYER_ENTITY_DATA)
{
    /// <summary>
    /// One sign goes with the whole PlayersId list; players that need different signs need separate
    /// requests.
    /// </summary>
    public required GameExistenceSignDto GameExistenceSign { get; init; }
}

/// <summary>Begins or ends the notifications about players' live state.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS), RegisterRequestType(UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS)]
public sealed class PlayerChangeEventsSubscribtionRequest(CorranCustomerRequestType type)
    : CorranCustomerPlayersRequest(type);

/// <summary>Makes a player of the cloud known to the arena.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(REGISTER_PLAYER)]
public sealed class RegisterPlayerRequest() : CorranCustomerRequest(REGISTER_PLAYER)
{
    /// <summary>
    /// The caller supplies this id, and the reply is not needed to learn it.
    /// </summary>
    public required int PlayerId { get; init; }
    public required string Nickname { get; init; }
    public required string FirstName { get; init; }
    public required string LastName { get; init; }
    public required bool IsMale { get; init; }
    /// <summary>
    /// From here to OutHits the player's totals travel as plain required ints, so a player without
    /// any history needs explicit zeros: leaving one out of the initializer does not compile.
    /// </summary>
    public required int Level { get; init; }
    public required int Experience { get; init; }
    public required int Wins { get; init; }
    public required int Loses { get; init; }
    public required int Kills { get; init; }
    public required int Deaths { get; init; }
    public required int Shots { get; init; }
    public required int OutHits { get; init; }
    public required bool Membership { get; init; }
}

/// <summary>Asks for a player's record in this arena.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_PLAYER_PROFILE)]
public sealed class GetPlayerProfileRequest() : CorranCustomerRequest(GET_PLAYER_PROFILE)
{
    public required int PlayerId { get; init; }
}

/// <summary>Asks whether the arena knows a player.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_PLAYER_REGISTRATION)]
public sealed class GetPlayerRegistrationRequest() : CorranCustomerRequest(GET_PLAYER_REGISTRATION)
{
    public required int PlayerId { get; init; }
}

/// <summary>Tells that a player has a new picture.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(CHANGE_PLAYERS_AVATAR)]
public sealed class ChangePlayersAvatarRequest() : CorranCustomerRequest(CHANGE_PLAYERS_AVATAR)
{
    /// <summary>
    /// Only the id travels, not the picture, so the receiver has to get the image by another way.
    /// </summary>
    public required int PlayerId { get; init; }
}
