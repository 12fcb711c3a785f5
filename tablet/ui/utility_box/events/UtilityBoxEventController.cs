using System;
using System.Collections.Generic;
using Engine;
using Trevano;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Subscribes to the box's events, keeps its latest state, and passes on what concerns it in the current game.</summary>
public sealed class UtilityBoxEventController : TrvComponentWithModel<UtilityBoxDisplaySceneModel>
{
    private RepeatedRequest? _subscription;
    private List<AccessoryEventContainerDto>? _heldEvents;

    public Signal<AccessoryEventContainerDto> EventOccured { get; } = new();

    public int UtilityBoxDeviceId { get; private set; }

    /// <summary>Null while the controller is not registered.</summary>
    public AccessoryDynamicsDto? Dynamics { get; private set; }

    public string AccessoryId => Model?.DisplayData?.Accessory?.Id ?? "";

    private static IUBoxDisplayEndpoint Boxes => CorranGateway.Instance.UBoxDisplay;

    /// <summary>Begins anew with the accessory of the model's display data.</summary>
    /// <param name="onSubscribed">The arena reports every event from then on, or is too slow to confirm it in time.</param>
    public void Register(Action onSubscribed)
    {
        Unregister();
        TakeDynamics();
        _subscription = RepeatedRequest.Send(
            () => Boxes.SubscribeToUBoxEvents(UtilityBoxDeviceId),
            onSubscribed,
            () =>
            {
                Logger.LogWarning(AppLogChannel.General, $"Unable to subscribe to utility box {UtilityBoxDeviceId}");
                onSubscribed();
            });
    }

    /// <summary>The model has newer display data of the same accessory.</summary>
    public void TakeDynamics() => Dynamics = Model!.DisplayData!.Accessory.Dynamics;

    /// <summary>What is known of the box no longer holds.</summary>
    public void Unregister()
    {
        if (Dynamics is null) return;
        Dynamics = null;
        _subscription?.Dispose();
        // a program that ends takes its subscriptions along
        if (Stage.IsRunning) Boxes.UnsubscribeFromUBoxEvents(UtilityBoxDeviceId);
    }

    /// <summary>Keeps events back until <see cref="PassHeldEvents"/>, for listeners that need some frames to start.</summary>
    public void HoldEvents() => _heldEvents ??= [];

    public void PassHeldEvents()
    {
        var held = _heldEvents;
        _heldEvents = null;
        held?.ForEach(OnEvent);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Boxes.EventOccured, OnEvent);
        AtRelease(Unregister);
    }

    protected override void OnModelChanged(UtilityBoxDisplaySceneModel model) => UtilityBoxDeviceId = model.UtilityBoxDeviceId;

    private void OnEvent(AccessoryEventContainerDto container)
    {
        if (_heldEvents is not null)
        {
            _heldEvents.Add(container);
            return;
        }

        if (Dynamics is null || GameController.Instance is not { HasActiveGame: true, CurrentGame: { } game }) return;
        if (container.GameId != game.GameId || container.AccessoryId != AccessoryId) return;

        // in the model too: a box may change many times before its display opens
        if (container.Event is AccessoryChangedEventDto changed) Model!.DisplayData!.Accessory.Dynamics = Dynamics = changed.Dynamics;
        EventOccured.Raise(container);
    }
}
