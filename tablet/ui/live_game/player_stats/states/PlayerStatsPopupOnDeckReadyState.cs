namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The operator chooses deck, package and gun of a waiting player. Only OK tells them to the opener.</summary>
public sealed class PlayerStatsPopupOnDeckReadyState : PlayerStatsPopupReadyState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.OkButton.Clicked, ProceedInactivePlayer);
    }

    private void ProceedInactivePlayer()
    {
        View.Choices.Report(Controller.OnDeckTabSelected, Controller.OnUpsellPackageChanged, Controller.OnGunAssignmentChanged);
        Controller.Close();
    }
}
