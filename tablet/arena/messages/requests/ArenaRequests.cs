using System;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Asks whether a cloud account may run this arena.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_IS_ADMINISTRATOR)]
public sealed class GetIsAdministratorRequest() : CorranCustomerRequest(GET_IS_ADMINISTRATOR)
{
    public required int AccountId { get; init; }
}

/// <summary>Signs an operator in while the cloud is out of reach.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(AUTHORIZE_AS_ADMIN)]
public sealed class AuthorizeAsAdministratorRequest() : CorranCustomerRequest(AUTHORIZE_AS_ADMIN)
{
    public required string AuthCode { get; init; } // the enciphered credentials: never to be logged
}

/// <summary>Lets a gun show itself.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(MAKE_GUN_FLASH)]
public sealed class MakeSelectedGunFlashRequest() : CorranCustomerRequest(MAKE_GUN_FLASH)
{
    public required int GunId { get; init; }
}

/// <summary>Gives a player a package.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ASSIGN_UPSELL_PACKAGE)]
public sealed class AssignUpsellPackageRequest() : CorranCustomerRequest(ASSIGN_UPSELL_PACKAGE)
{
    public required int PlayerId { get; init; }
    public required int UpsellPackageId { get; init; }
}

/// <summary>Takes a player's package away.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(DEASSIGN_UPSELL_PACKAGE)]
public sealed class DeassignUpsellPackageRequest() : CorranCustomerRequest(DEASSIGN_UPSELL_PACKAGE)
{
    public required int PlayerId { get; init; }
}

/// <summary>Asks for the periods of the leaderboards.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_LEADERBOARD_SUMMARY)]
public sealed class LoadArenaLeaderboardSummaryRequest() : CorranCustomerRequest(GET_LEADERBOARD_SUMMARY);

/// <summary>Asks for rows of a period's leaderboard.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_DATE_LEADERBOARD_DATA)]
public sealed class GetArenaDateLeaderboardDataRequest() : CorranCustomerRequest(GET_DATE_LEADERBOARD_DATA)
{
    public required int Limit { get; init; }
    public required int Offset { get; init; } // rows to skip
    public required DateTime PeriodEnd { get; init; }
    public required DateLeaderboardRequestTypeDto LeaderboardType { get; init; }
}
