using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What a tablet needs that serves as the display of a utility box.</summary>
public interface IUBoxDisplayEndpoint
{
    Signal<AccessoryEventContainerDto> EventOccured { get; }

    AsyncCall<Dictionary<ColorTypeDto, List<int>>> GetRegisteredUBoxDevices();
    /// <summary>Succeeds without data when the box plays no role.</summary>
    AsyncCall<UBoxDisplayData?> GetUBoxDisplayData(int deviceId);
    /// <summary>A refusal is a success with another result than Success.</summary>
    AsyncCall<UseAccessoryResultCode> UseAccessory(string accessoryId, string gameId);
    EmptyAsyncCall SimulateAccessoryInput(string accessoryId, string gameId, bool pressed);
    EmptyAsyncCall SubscribeToUBoxEvents(int deviceId);
    EmptyAsyncCall UnsubscribeFromUBoxEvents(int deviceId);
}
