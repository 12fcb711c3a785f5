namespace Zorvex.CorranCustomer;

public enum QrCodeActionType
{
    TokenAuthentification,
}

/// <summary>What a player's code asks the tablet to do.</summary>
public abstract class QrCodeAction
{
    public QrCodeActionType ActionType { get; init; }
}

/// <summary>Signs the player in.</summary>
public sealed class VelkanAuthorizationQrCodeAction : QrCodeAction
{
    public VelkanAuthorizationQrCodeActionData? Data { get; init; }
}

public sealed class VelkanAuthorizationQrCodeActionData
{
    /// <summary>Good for one sign-in.</summary>
    public string? Token { get; init; }
}
