/*
 * Answers requests about utility boxes as if none were registered, through the helpers of
 * StubCorranEndpoint; subscribing succeeds, but no event is raised here.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>An arena without utility boxes.</summary>
public sealed class StubUBoxDisplayEndpoint : StubCorranEndpoint, IUBoxDisplayEndpoint
{
    public Signal<AccessoryEventContainerDto> EventOccured { get; } = new();

    public AsyncCall<Dictionary<ColorTypeDto, List<int>>> GetRegisteredUBoxDevices() =>
        Succeed(new Dictionary<ColorTypeDto, List<int>>());

    /// <summary>
    /// Having no data is a success with null, not a fault. The type is spelled out because it can't
    /// be inferred from null.
    /// </summary>
    public AsyncCall<UBoxDisplayData?> GetUBoxDisplayData(int deviceId) => Succeed<UBoxDisplayData?>(null);

    /// <summary>
    /// The call itself succeeds and carries Fault as its result code, so callers must check the
    /// code too.
    /// </summary>
    public AsyncCall<UseAccessoryResultCode> UseAccessory(string accessoryId, string gameId) =>
        Succeed(UseAccessoryResultCode.Fault);

    public EmptyAsyncCall SimulateAccessoryInput(string accessoryId, string gameId, bool pressed) => Succeed();

    public EmptyAsyncCall SubscribeToUBoxEvents(int deviceId) => Succeed();

    public EmptyAsyncCall UnsubscribeFromUBoxEvents(int deviceId) => Succeed();
}
