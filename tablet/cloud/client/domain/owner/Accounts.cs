using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

public sealed record RegisterAccountRequest(string Login, string Password, string? FirstName, string? LastName, string? Email)
    : RecordWithSecret;

public enum RegisterAccountFaultCode
{
    DuplicateLogin,
}

public sealed record ConfirmRegistrationRequest(string Token) : RecordWithSecret;

public sealed record UpdateUsernameRequest(string UserName);

/// <summary>Empty texts leave the profile's own as they are.</summary>
public sealed record UpdateUserProfileRequest(string? FirstName, string? LastName, string? Phone);

public sealed class UserProfile
{
    public int UserId { get; init; }
    public string? Email { get; init; }
    public string? FirstName { get; init; }
    public string? LastName { get; init; }
    public string? Phone { get; init; }
    public PrivateUserAccountInfo? AccountInfo { get; init; }
    public int BattleCoinBalance { get; init; }
    public CorranClientConfig? ClientConfig { get; init; }
}

/// <summary>Prices and titles for the owner's own application.</summary>
public sealed class CorranClientConfig
{
    public List<BattleCoinsPackageConfig>? BattleCoinsPackages { get; init; }
    public Dictionary<int, string>? BattleCoinsTransactionTypeIdToTitle { get; init; }
    public Dictionary<MessageTemplateConditionComparisonType, string>? MessageTemplateConditionComparisonTypeToTitle { get; init; }
    public Dictionary<MessageTemplateConditionType, string>? MessageTemplateConditionTypeToTitle { get; init; }
    public int UpsellPackagePrice { get; init; }
}

public sealed class BattleCoinsPackageConfig
{
    public int BattleCoins { get; init; }
    public int Id { get; init; }
    public string? Image { get; init; }
    public decimal Price { get; init; }
}

public enum RegisterArenaFaultCode
{
    ModelInvalid,
    EmptyName,
    AlreadyExists,
    DuplicateName,
}

public enum UpdateArenaFaultCode
{
    DuplicateName,
}
