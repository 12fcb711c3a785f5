/*
 * Answers account requests with fixed results through the helpers of StubCorranEndpoint: a player
 * counts as registered, yet asking for the profile ends in a fault.
 */
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>Knows every player.</summary>
public sealed class StubAccountsEndpoint : StubCorranEndpoint, IAccountsEndpoint
{
    public AsyncCall<GetPlayerProfileResponse> GetPlayerProfile(int playerId) => Fail<GetPlayerProfileResponse>();

    public AsyncCall<bool> GetPlayerRegistration(int playerId) => Succeed(true);

    public EmptyAsyncCall RegisterPlayer(RegisterPlayerRequest request) => Succeed();
}
