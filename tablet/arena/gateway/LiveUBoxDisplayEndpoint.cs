/*
 * Asks the server about box displays and accessories and passes accessory events on through one
 * signal. Queries unwrap the part of the response that callers need, and operations succeed only
 * on a result code of Success. Events come through the base class's listener, but a box has to be
 * subscribed with the server to ask for its events.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server and passes the events of every subscribed box on.</summary>
public sealed class LiveUBoxDisplayEndpoint : LiveCorranEndpoint, IUBoxDisplayEndpoint
{
    /// <summary>
    /// Carries no filter by device, so a listener that shows one box must pick out its own events.
    /// </summary>
    public Signal<AccessoryEventContainerDto> EventOccured { get; } = new();

    public AsyncCall<Dictionary<ColorTypeDto, List<int>>> GetRegisteredUBoxDevices() =>
        AsyncRequest(
            new EmptyOutRequest(GET_REGISTERED_UBOX_DEVICES),
            (GetRegisteredUBoxDevicesResponse response) => response.ArmoryColorToDeviceIds);

    /// <summary>
    /// Null data still counts as success, so callers must be ready for it.
    /// </summary>
    public AsyncCall<UBoxDisplayData?> GetUBoxDisplayData(int deviceId) =>
        AsyncRequest(
            new GetUBoxDisplayDataRequest { DeviceId = deviceId },
            (GetUBoxDisplayDataResponse response) => response.Data);

    /// <summary>
    /// The result code is the value of a successful call, so a failed use does not end as a
    /// refusal; callers must check the code.
    /// </summary>
    public AsyncCall<UseAccessoryResultCode> UseAccessory(string accessoryId, string gameId) =>
        AsyncRequest(
            new UseAccessoryRequest { GameId = gameId, AccessoryId = accessoryId },
            (UseAccessoryResponse response) => response.ResultCode);

    public EmptyAsyncCall SimulateAccessoryInput(string accessoryId, string gameId, bool pressed) =>
        AsyncOperationRequest(new SimulateAccessoryInputRequest
        {
            GameId = gameId,
            AccessoryId = accessoryId,
            Pressed = pressed,
        });

    public EmptyAsyncCall SubscribeToUBoxEvents(int deviceId) =>
        AsyncOperationRequest(new UBoxEventsSubscriptionRequest(SUBSCRIBE_TO_UBOX_EVENTS) { DeviceId = deviceId });

    public EmptyAsyncCall UnsubscribeFromUBoxEvents(int deviceId) =>
        AsyncOperationRequest(new UBoxEventsSubscriptionRequest(UNSUBSCRIBE_FROM_UBOX_EVENTS) { DeviceId = deviceId });

    protected override void OnNotificationReceived(CorranCutomerNotification notification)
    {
        if (notification is AccessoryEventOccurredNotification occurred) EventOccured.Raise(occurred.EventContainer);
    }
}
