namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The base of the states in which the player is edited. A package that he holds is shown, and can not be changed.</summary>
public abstract class PlayerStatsPopupReadyState : PlayerStatsPopupState
{
    private static IUpsellPackageService Packages => AppController.Instance.Admin.UpsellPackageService;

    /// <summary>His record also shows one that he is only to get.</summary>
    private int? HeldPackageId => Packages.GetAssignedPackageId(Player.Id);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (View.ViewStack.Host.Active, View.LoadingSpinner.Active, View.OkButton.Interactable) = (true, false, true);
        View.Choices.UpsellsSelectionView.Active = HeldPackageId is null;
        LoadPackage();
    }

    private void LoadPackage()
    {
        if (HeldPackageId is { } heldId)
            Packages.GetUpsellPackage(Player.UpsellPackageId ?? heldId, Lifetime.Guard<UpsellPackage?>(ShowPackage));
    }

    private void ShowPackage(UpsellPackage? package)
    {
        if (package is null)
        {
            StartRoutine(RepeatedRequest.AfterPause(LoadPackage));
            return;
        }
        View.UpsellPackagePreviewRenderer.UpdateView(package);
        View.UpsellPackagePreviewRenderer.Host.Active = true;
    }
}
