using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.Velkan;

/// <summary>The header is a complete "Authorization" value of the caller's; it is no part of the body.</summary>
public abstract record ChangeBattleCoinsBalanceRequest(string Header, int UserId, int Amount) : RecordWithSecret;

public sealed record IncreaseBattleCoinsBalanceRequest(string Header, int UserId, int Amount)
    : ChangeBattleCoinsBalanceRequest(Header, UserId, Amount);

public sealed record ReduceBattleCoinsBalanceRequest(string Header, int UserId, int Amount)
    : ChangeBattleCoinsBalanceRequest(Header, UserId, Amount);
