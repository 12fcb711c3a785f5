/*
 * Chooses a template by notification type, makes the view under the slot's host and fills in its
 * message. The table is built in OnStart, after the layout has set the three templates, and Ready
 * tells the panel that Build can be used. Showing the view is left to the slot.
 */
using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes the view that suits a notification.</summary>
public sealed class MainFloatingNotificationViewBuilder : TrvComponent
{
    private Dictionary<FloatingNotificationType, Template> _templates = [];

    public Template Info { get; set; } = null!;
    public Template Warning { get; set; } = null!;
    public Template Alert { get; set; } = null!;

    /// <summary>
    /// Until this is true the table is empty, and Build returns null for every type.
    /// </summary>
    public bool Ready { get; private set; }

    /// <summary>Null for a type that has no look.</summary>
    public MainFloatingNotificationView? Build(FloatingNotification notification, MainFloatingNotificationSlot slot)
    {
        if (!_templates.TryGetValue(notification.Type, out var template)) return null;
        var view = template.Make(slot.Host).Get<MainFloatingNotificationView>()!;
        view.Notification = notification;
        view.UpdateView();
        return view;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Several types may share a look: BattleCoinsLowRemaining appears as an alert,
        // YouGotBattleCoins as an info.
        _templates = new Dictionary<FloatingNotificationType, Template>
        {
            [FloatingNotificationType.Info] = Info,
            [FloatingNotificationType.Warning] = Warning,
            [FloatingNotificationType.Alert] = Alert,
            [FloatingNotificationType.BattleCoinsLowRemaining] = Alert,
            [FloatingNotificationType.YouGotBattleCoins] = Info,
        };
        Ready = true;
    }
}
