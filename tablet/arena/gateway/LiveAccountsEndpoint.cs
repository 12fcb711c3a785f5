/*
 * Sends account requests through the helpers of LiveCorranEndpoint. The profile call hands over
 * the whole response, the registration call takes one flag from it, and registering a player
 * yields no value.
 */
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server.</summary>
public sealed class LiveAccountsEndpoint : LiveCorranEndpoint, IAccountsEndpoint
{
    public AsyncCall<GetPlayerProfileResponse> GetPlayerProfile(int playerId) =>
        AsyncRequest<GetPlayerProfileResponse>(new GetPlayerProfileRequest { PlayerId = playerId });

    /// <summary>
    /// The lambda's explicit parameter type tells the compiler which response to expect.
    /// </summary>
    public AsyncCall<bool> GetPlayerRegistration(int playerId) =>
        AsyncRequest(
            new GetPlayerRegistrationRequest { PlayerId = playerId },
            (GetPlayerRegistrationResponse response) => response.Registered);

    public EmptyAsyncCall RegisterPlayer(RegisterPlayerRequest request) => EmptyAsyncRequest(request);
}
