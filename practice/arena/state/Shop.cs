using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Something extra that a player can be given for battle coins.</summary>
public sealed record Package(int Id, string Name, IReadOnlyList<Upsell> Upsells, int Price);

public sealed record Upsell(string Name, string Content);

/// <summary>The arena's battle coins and the packages bought with them.</summary>
public sealed class Shop(INews news)
{
    private readonly List<Package> _packages =
    [
        new(1, "Rookie", [new("Extra lives", "+5 lives")], 50),
        new(2, "Veteran", [new("Extra lives", "+10 lives"), new("Armor", "+50 armor")], 120),
        new(3, "Legend", [new("Weapon", "Minigun"), new("Armor", "+100 armor"), new("Streak reward", "UAV")], 300),
    ];

    private readonly SortedDictionary<int, Package> _held = [];

    public int Available { get; private set; } = 1200;
    public int Reserved { get; private set; }
    public IReadOnlyList<Package> Packages => _packages;
    public IReadOnlyDictionary<int, Package> Held => _held;

    public void AddCoins(int coins)
    {
        Available += coins;
        news.CoinsAdded(coins);
        news.CoinsChanged(this);
    }

    /// <summary>Reserves the price until the player has played; the price of an earlier package is given back.</summary>
    public PackageAssignment Assign(int playerId, int packageId)
    {
        if (_packages.Find(package => package.Id == packageId) is not { } package)
            return PackageAssignment.UpsellPackageIsNotExist;

        var earlier = _held.GetValueOrDefault(playerId);
        if (earlier == package)
            return PackageAssignment.Ok;

        var given = earlier?.Price ?? 0;
        if (Available + given < package.Price)
            return PackageAssignment.NotEnoughBattleCoins;

        Move(package.Price - given);
        _held[playerId] = package;
        news.PackageAssigned(playerId, package);
        news.CoinsChanged(this);
        return PackageAssignment.Ok;
    }

    public void TakeAway(int playerId)
    {
        if (!_held.Remove(playerId, out var package))
            return;

        Move(-package.Price);
        news.PackageTakenAway(playerId);
        news.CoinsChanged(this);
    }

    /// <summary>The players have had what they were given.</summary>
    public void Consume(IEnumerable<int> playerIds)
    {
        var consumed = playerIds.Where(_held.ContainsKey).ToList();
        foreach (var playerId in consumed)
        {
            Reserved -= _held[playerId].Price;
            _held.Remove(playerId);
            news.PackageTakenAway(playerId);
        }

        if (consumed.Count > 0)
            news.CoinsChanged(this);
    }

    /// <summary>The packages are offered anew and nobody holds one any more.</summary>
    public void Reset()
    {
        Move(-Reserved);
        _held.Clear();
        news.PackagesReset(this);
        news.CoinsChanged(this);
    }

    /// <summary>An edited package gets a new id; whoever holds the old one holds the new one.</summary>
    public void Reprice(int packageId, int price)
    {
        var index = _packages.FindIndex(package => package.Id == packageId);
        if (index < 0)
            return;

        var old = _packages[index];
        var package = _packages[index] = old with { Id = _packages.Max(other => other.Id) + 1, Price = price };
        foreach (var playerId in _held.Where(held => held.Value == old).Select(held => held.Key).ToList())
        {
            Move(price - old.Price);
            _held[playerId] = package;
        }

        news.PackageReplaced(package, packageId);
    }

    private void Move(int coins)
    {
        Available -= coins;
        Reserved += coins;
    }
}
