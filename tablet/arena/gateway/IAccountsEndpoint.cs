/*
 * Lets callers fetch a player's arena profile, ask whether a player is registered and register
 * one, with each outcome delivered asynchronously.
 */
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>The arena's own record of its players.</summary>
public interface IAccountsEndpoint
{
    AsyncCall<GetPlayerProfileResponse> GetPlayerProfile(int playerId);
    AsyncCall<bool> GetPlayerRegistration(int playerId);
    EmptyAsyncCall RegisterPlayer(RegisterPlayerRequest request);
}
