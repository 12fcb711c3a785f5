/*
 * Answers the tablet's questions about utility boxes and accessories, each class tied to one
 * response type by its attribute and its constructor.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerResponseType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>The utility boxes by armory colour.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_REGISTERED_UBOX_DEVICES)]
public sealed class GetRegisteredUBoxDevicesResponse() : CorranCustomerResponse(GET_REGISTERED_UBOX_DEVICES)
{
    /// <summary>
    /// One colour can have several boxes, for example two ids under one key. A colour without an
    /// entry makes the indexer throw, so use TryGetValue.
    /// </summary>
    public Dictionary<ColorTypeDto, List<int>> ArmoryColorToDeviceIds { get; init; } = [];
}

/// <summary>What a utility box shows, if it plays a role.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_UBOX_DISPLAY_DATA)]
public sealed class GetUBoxDisplayDataResponse() : CorranCustomerResponse(GET_UBOX_DISPLAY_DATA)
{
    /// <summary>
    /// Null is a regular answer for a box without a role, so test it before reading.
    /// </summary>
    public UBoxDisplayData? Data { get; init; }
}

/// <summary>The outcome of using an accessory.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(USE_ACCESSORY)]
public sealed class UseAccessoryResponse() : CorranCustomerResponse(USE_ACCESSORY)
{
    /// <summary>
    /// Left unset, it reads as the member with value 0.
    /// </summary>
    public UseAccessoryResultCode ResultCode { get; init; }
}
