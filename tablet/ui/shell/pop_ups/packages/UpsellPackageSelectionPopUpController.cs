/*
 * Lets a package be picked and then applied. A pick only switches the Apply button; the id is
 * stored when Apply is pressed, so closing in another way leaves the result null.
 */
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.UpsellPackageSelection;

/// <summary>Asks for a package of extras. Its result is the id of the package, or null.</summary>
public sealed class UpsellPackageSelectionPopUpController : UIPopUpController
{
    private int? _selectedUpsellPackageId;

    public Button ApplyButton { get; set; } = null!;
    public SelectUpsellPackageComponent SelectionComponent { get; set; } = null!;

    public override object? Result => _selectedUpsellPackageId;

    /// <summary>Closes without a choice.</summary>
    public void Terminate() => Close();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ApplyButton.Interactable = false;
        Listen(ApplyButton.Clicked, OnApply);
        Listen(SelectionComponent.UpsellPackageSelected, OnUpsellPackageSelected);
    }

    /// <summary>
    /// A null id means that no package is selected, which locks Apply again.
    /// </summary>
    private void OnUpsellPackageSelected(int? upsellPackageId) => ApplyButton.Interactable = upsellPackageId is not null;

    private void OnApply()
    {
        // Stored before Close, so that Result is complete by the time the pop-up goes.
        _selectedUpsellPackageId = SelectionComponent.SelectedPackageId;
        Close();
    }
}
