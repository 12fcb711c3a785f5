namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The base of the states in which the player is edited. A package that he holds is shown, and can not be changed.</summary>
public abstract class PlayerStatsPopupReadyState : PlayerStatsPopupState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (View.ViewStack.Host.Active, View.LoadingSpinner.Active, View.OkButton.Interactable) = (true, false, true);
        View.Choices.UpsellsSelectionView.Active = Player.UpsellPackageId is null;
        LoadPackage();
    }

    private void LoadPackage()
    {
        if (Player.UpsellPackageId is { } id)
            AppController.Instance.Admin.UpsellPackageService.GetUpsellPackage(id, Lifetime.Guard<UpsellPackage?>(ShowPackage));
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
