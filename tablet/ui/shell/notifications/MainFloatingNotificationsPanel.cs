/*
 * Subscribes to the notification consumer and shows what is open, first the notifications already
 * there and then each new one as it comes. The builder makes the view, and the slot shows it and
 * reports when it is closed. The order of _nextSlots decides which slot is used next, and room on
 * the screen is fitted after every change.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the open notifications between the screen's header and its content.</summary>
public sealed class MainFloatingNotificationsPanel : TrvComponent, IFloatingNotificationsSubscriber
{
    public const int AvailableSlotsCount = 1;

    /// <summary>
    /// The slot to use next stands first: a slot just used goes to the end, a released one to the
    /// front.
    /// </summary>
    private readonly List<MainFloatingNotificationSlot> _nextSlots = [];
    private IMainFloatingNotificationConsumer? _consumer;

    public IReadOnlyList<MainFloatingNotificationSlot> Slots { get; set; } = [];
    public MainFloatingNotificationViewBuilder ViewBuilder { get; set; } = null!;

    public void Consume(FloatingNotification notification)
    {
        // what comes earlier is shown with the other open ones
        if (ViewBuilder.Ready) Show(notification);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _nextSlots.AddRange(Slots.Take(AvailableSlotsCount));
        _nextSlots.ForEach(slot => Listen(slot.Released, OnReleased));
        _consumer = AppController.Instance.Admin.MainFloatingNotificationConsumer;
        _consumer.AddSubscriber(this);
        StartRoutine(ShowNotifications(_consumer.Notifications));
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _consumer?.RemoveSubscriber(this);
    }

    private IEnumerator ShowNotifications(List<FloatingNotification> notifications)
    {
        while (!ViewBuilder.Ready) yield return null;
        foreach (var notification in notifications) Show(notification);
    }

    /// <summary>
    /// With a single slot the newest wins: if A and then B arrive, B's view replaces A's, while A
    /// stays open in the consumer. A type without a template leaves the slot's present view in
    /// place.
    /// </summary>
    private void Show(FloatingNotification notification)
    {
        var slot = _nextSlots[0];
        _nextSlots.RemoveAt(0);
        _nextSlots.Add(slot);
        slot.Host.MoveToBack();
        if (ViewBuilder.Build(notification, slot) is { } view) slot.Show(view);
        FitRoom();
    }

    private void OnReleased(MainFloatingNotificationSlot slot)
    {
        _nextSlots.Remove(slot);
        _nextSlots.Insert(0, slot);
        slot.Host.MoveToFront();
        FitRoom();
    }

    /// <summary>
    /// A slot drops its view before it raises Released, so a closed notification no longer counts
    /// here.
    /// </summary>
    private void FitRoom() => NotificationRoom.Open(Host.Parent!, Slots.Any(static slot => slot.IsTaken));
}
