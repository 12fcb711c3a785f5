using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The card of a package: its name, its price and what it contains.</summary>
public sealed class SelectUpsellPackageItemRenderer : TrvComponentWithModel<SelectUpsellPackageItemModel>
{
    public ToggleButton Toggle { get; set; } = null!;
    public Text PackageName { get; set; } = null!;
    public Text PackageCost { get; set; } = null!;
    public Func<UpsellInfo> MakeInfo { get; set; } = null!;

    /// <summary>Holds a line for each extra; the card is as high as they need.</summary>
    public SceneObject UpsellsList { get; set; } = null!;

    public UpsellPackage? Package => Model?.Package;
    public bool IsSelected => Toggle.IsOn;

    protected override void OnModelChanged(SelectUpsellPackageItemModel model)
    {
        PackageName.Value = model.Package.Name;
        PackageCost.Value = model.Package.Cost.ToString(CultureInfo.InvariantCulture);
        foreach (var line in UpsellsList.Children) line.Destroy();
        foreach (var upsell in model.Package.Upsells)
        {
            var line = MakeInfo();
            line.Host.SetParent(UpsellsList);
            line.SetView(upsell);
        }
    }
}
