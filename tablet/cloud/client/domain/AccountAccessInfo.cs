namespace Zorvex.Network.Cloud;

public enum AccountType
{
    Admin,

    /// <summary>A player.</summary>
    Velkan,

    /// <summary>An arena's owner or administrator.</summary>
    BusinessOwner,
}

/// <summary>Who has signed in.</summary>
public sealed class AccountAccessInfo
{
    public int Id { get; init; }
    public AccountType Type { get; init; }
}
