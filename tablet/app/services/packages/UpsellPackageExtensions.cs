/*
 * Copies arena records into new local objects, nested upsells included, so a later change to a
 * local package leaves the record alone. The record's Price becomes the package's Cost.
 */
using System.Collections.Generic;
using Zorvex.CorranCustomer.UpsellPackages;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Makes the application's packages from the arena's records.</summary>
public static class UpsellPackageExtensions
{
    public static UpsellPackage ToLocal(this UpsellPackageDto package) =>
        new(package.Id, package.Name, package.Upsells.ToLocal(), package.Price);

    public static List<Upsell> ToLocal(this List<UpsellDto> upsells) =>
        upsells.ConvertAll(upsell => new Upsell(upsell.Name, upsell.Content));
}
