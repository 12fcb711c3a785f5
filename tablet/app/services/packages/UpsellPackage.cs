using System.Collections.Generic;
using Zorvex.CorranCustomer.UpsellPackages;

namespace Zorvex.CorranCustomer;

/// <summary>A package of extras for battle coins.</summary>
public sealed class UpsellPackage(int id, string name, List<Upsell> upsells, int cost)
{
    public int Id = id;

    public string Name { get; private set; } = name;
    public List<Upsell> Upsells { get; private set; } = upsells;
    public int Cost { get; private set; } = cost;

    /// <summary>Screens that hold the package see the new values.</summary>
    public void Update(int id, string name, List<Upsell> upsells, int cost) => (Id, Name, Upsells, Cost) = (id, name, upsells, cost);
}
