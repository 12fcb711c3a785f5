namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>The tablet is connected.</summary>
public sealed class ConnectToCorranOnlineState : ConnectToCorranHasConnectionState;
