namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>What the pop-up was opened for.</summary>
public enum ConnectToCorranPopUpStrategyType { Standard }

/// <summary>What follows once the pop-up is closed.</summary>
public interface IConnectToCorranPopUpStrategy
{
    void OnButtonBackClicked(bool ipHasChanged);
}

/// <summary>Leaves the screen as it is.</summary>
public sealed class StandardConnectToCorranPopUpStrategy : IConnectToCorranPopUpStrategy
{
    public void OnButtonBackClicked(bool ipHasChanged) { }
}
