/*
 * Wraps an UpsellPackage as the observable model that a SelectUpsellPackageItemRenderer card
 * takes.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A package to choose.</summary>
public sealed class SelectUpsellPackageItemModel(UpsellPackage package) : Observable
{
    public UpsellPackage Package { get; } = package;
}
