using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Asks what a utility box shows.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_UBOX_DISPLAY_DATA)]
public sealed class GetUBoxDisplayDataRequest() : CorranCustomerRequest(GET_UBOX_DISPLAY_DATA)
{
    public required int DeviceId { get; init; }
}

/// <summary>Begins or ends the notifications about a utility box.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SUBSCRIBE_TO_UBOX_EVENTS), RegisterRequestType(UNSUBSCRIBE_FROM_UBOX_EVENTS)]
public sealed class UBoxEventsSubscriptionRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    public required int DeviceId { get; init; }
}

/// <summary>Uses an accessory from its display.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(USE_ACCESSORY)]
public sealed class UseAccessoryRequest() : AccessoryGameRequest(USE_ACCESSORY);

/// <summary>Passes on that the on-screen button of a box is pressed or released.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SIMULATE_ACCESSORY_INPUT)]
public sealed class SimulateAccessoryInputRequest() : AccessoryGameRequest(SIMULATE_ACCESSORY_INPUT)
{
    public required bool Pressed { get; init; }
}
