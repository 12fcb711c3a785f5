using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>The arena's battle coins.</summary>
public sealed class BattleCoinsBalanceDto
{
    public int AvailableBalance { get; init; }
    public int ReservedBalance { get; init; }
}

/// <summary>A package of extras that a player can be given.</summary>
public sealed class UpsellPackageDto
{
    public int Id { get; init; }
    public string Name { get; init; } = "";
    public List<UpsellDto> Upsells { get; init; } = [];
    public int Price { get; init; } // battle coins
}

/// <summary>One item of a package.</summary>
public sealed class UpsellDto
{
    public string Name { get; init; } = "";
    public string Content { get; init; } = "";
}

/// <summary>Which package a player holds.</summary>
public sealed class UpsellPackageAssigningInfoDto
{
    public int PlayerId { get; init; }
    public int UpsellPackageId { get; init; }
}

/// <summary>The outcome of giving a player a package.</summary>
public enum UpsellPackageAssigningStatusDto
{
    Ok, PlayerIsNotExist, UpsellPackageIsNotExist, NotEnoughBattleCoins,
}
