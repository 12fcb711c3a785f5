/*
 * Holds the arena server's answers about the arena itself, its players, weapons, packages and
 * leaderboards. Each class passes its constant to CorranCustomerResponse and repeats it in its
 * attribute, and the two must stay the same. The bare names here belong to
 * CorranCustomerResponseType, not to the request enum that uses the same names, and the producer
 * is Corran instead of CorranCustomer. Most values have defaults, so a value left unset reads as
 * empty, zero, false or null and raises no error.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerResponseType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Whether a cloud account may run this arena.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_IS_ADMINISTRATOR)]
public sealed class GetIsAdministratorResponse() : CorranCustomerResponse(GET_IS_ADMINISTRATOR)
{
    /// <summary>
    /// False when left unset, so an answer that does not say otherwise counts as a refusal.
    /// </summary>
    public bool Confirmed { get; init; }
}

/// <summary>Which arena this is.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_ARENA_INFO)]
public sealed class GetArenaInfoResponse() : CorranCustomerResponse(GET_ARENA_INFO)
{
    public int ArenaId { get; init; }
    public string Name { get; init; } = "";
}

/// <summary>All players the arena knows.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PLAYERS_IN_ARENA)]
public sealed class GetPlayersInArenaResponse() : CorranCustomerResponse(GET_PLAYERS_IN_ARENA)
{
    public List<PlayerArenaProfileDto> Players { get; init; } = [];
}

/// <summary>The players of the last session.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PREVIOUS_SESSION)]
public sealed class GetPreviousSessionResponse() : CorranCustomerResponse(GET_PREVIOUS_SESSION)
{
    public List<JoinedPlayerDto> Players { get; init; } = [];
}

/// <summary>The arena's armories.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_ARMORIES_INFO)]
public sealed class GetArmoriesInfoResponse() : CorranCustomerResponse(GET_ARMORIES_INFO)
{
    public List<ArmoryInfoDto> ArmoryInfos { get; init; } = [];
}

/// <summary>All weapon types of the arena.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_ALL_WEAPONS)]
public sealed class GetAllWeaponsResponse() : CorranCustomerResponse(GET_ALL_WEAPONS)
{
    /// <summary>
    /// The three lists are kept apart because ability weapons share RegularWeaponTypeDto with
    /// regular ones: once merged, the element's class no longer tells which list it came from.
    /// </summary>
    public List<RegularWeaponTypeDto> RegularWeaponTypes { get; init; } = [];
    public List<MeleeWeaponTypeDto> MeleeWeaponTypes { get; init; } = [];
    public List<RegularWeaponTypeDto> AbilityWeaponTypes { get; init; } = [];
}

/// <summary>The arena's battle coins.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_BATTLE_COINS_BALANCE)]
public sealed class GetBattleCoinsBalanceResponse() : CorranCustomerResponse(GET_BATTLE_COINS_BALANCE)
{
    /// <summary>
    /// Required, unlike the lists in the other answers: there is no empty balance to fall back on,
    /// so whoever builds this answer must supply one.
    /// </summary>
    public required BattleCoinsBalanceDto Balance { get; init; }
}

/// <summary>The packages on offer.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_UPSELL_PACKAGES)]
public sealed class GetUpsellPackagesResponse() : CorranCustomerResponse(GET_UPSELL_PACKAGES)
{
    public List<UpsellPackageDto> Packages { get; init; } = [];
}

/// <summary>Which players hold which package.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_UPSELL_ASSIGNING_INFO)]
public sealed class GetUpsellPackagesAssigningInfoResponse() : CorranCustomerResponse(GET_UPSELL_ASSIGNING_INFO)
{
    public List<UpsellPackageAssigningInfoDto> PackagesAssigningInfo { get; init; } = [];
}

/// <summary>The outcome of giving a player a package.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(ASSIGN_UPSELL_PACKAGE)]
public sealed class AssignUpsellPackageResponse() : CorranCustomerResponse(ASSIGN_UPSELL_PACKAGE)
{
    /// <summary>
    /// Left unset, this is the enum member whose value is 0, so set it for every outcome.
    /// </summary>
    public UpsellPackageAssigningStatusDto AssigningStatus { get; init; }
}

/// <summary>When the periods of the leaderboards began and when they renew.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_LEADERBOARD_SUMMARY)]
public sealed class LoadArenaLeaderboardSummaryResponse() : CorranCustomerResponse(GET_LEADERBOARD_SUMMARY)
{
    /// <summary>
    /// For example, 90 means 01:30 universal time; convert before showing it as local time.
    /// </summary>
    public int RenewalTime { get; init; } // minutes after midnight, universal time
    /// <summary>
    /// Keys are of the response's own enum, while GetArenaDateLeaderboardDataRequest takes
    /// DateLeaderboardRequestTypeDto and a PeriodEnd, so neither key nor start can be passed on
    /// unchanged. Look a period up with TryGetValue, since the dictionary starts empty.
    /// </summary>
    public Dictionary<DateLeaderboardResponseTypeDto, DateTime> LeaderboardTypeToPeriodStartAt { get; init; } = [];
    public string? Error { get; init; }
}

/// <summary>Rows of a period's leaderboard.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_DATE_LEADERBOARD_DATA)]
public sealed class GetArenaDateLeaderboardDataResponse() : CorranCustomerResponse(GET_DATE_LEADERBOARD_DATA)
{
    /// <summary>
    /// Holds rows for the Limit and Offset of the request: a Limit of 20 with an Offset of 40 asks
    /// for rows 41 to 60.
    /// </summary>
    public List<DateLeaderboardPlayerDataDto> PlayersData { get; init; } = [];
    /// <summary>
    /// Null unless set. Read it before the rows, because an empty PlayersData looks the same
    /// whether there are no rows or the list was never filled.
    /// </summary>
    public string? Error { get; init; }
}
