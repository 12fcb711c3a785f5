using System;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A package that a player holds, with its price and its extras.</summary>
public sealed class UpsellPackagePreviewRenderer : TrvComponent
{
    public Text PackageName { get; set; } = null!;
    public Text PackageCost { get; set; } = null!;
    public SceneObject UpsellsList { get; set; } = null!;
    public Func<UpsellInfo> MakeInfo { get; set; } = null!;

    /// <summary>To be called once.</summary>
    public void UpdateView(UpsellPackage package)
    {
        PackageName.Value = package.Name;
        PackageCost.Value = $"{package.Cost} BC";
        foreach (var upsell in package.Upsells)
        {
            var line = MakeInfo();
            line.Host.SetParent(UpsellsList);
            line.SetView(upsell);
        }
    }
}
