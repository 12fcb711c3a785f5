/*
 * Builds the notification panel and the templates for its views. The panel has one slot, and the
 * same slot and builder objects are both attached as components and handed to the panel, which
 * drives them. Views are made later, when the builder calls a template with the slot's host as
 * parent.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class FloatingNotificationsLayout
{
    internal static readonly Template InfoView = new(() => View(Info("", out var close), close));
    internal static readonly Template WarningView = new(() => View(Warning("", out var close), close));
    internal static readonly Template AlertView = new(() => View(Alert("", out var close), close));

    [Template("Zorvex/CorranCustomer/UI/MainFloatingNotificationsPanel")]
    private static SceneObject Panel()
    {
        var slot = new MainFloatingNotificationSlot();
        var builder = new MainFloatingNotificationViewBuilder { Info = InfoView, Warning = WarningView, Alert = AlertView };
        return Place(slot).With(builder).With(new MainFloatingNotificationsPanel { Slots = [slot], ViewBuilder = builder });
    }

    /// <summary>
    /// The slot's object starts hidden and takes part in the layout only after the slot's Show
    /// activates it.
    /// </summary>
    internal static SceneObject Place(MainFloatingNotificationSlot slot) =>
        Column(Space.S, Layers().With(slot).Hidden()).Over(Space.Xl, Measure.Header + Space.M, Space.Xl);

    private static SceneObject View(SceneObject notification, Button close) => notification.With(new ClosableFloatingNotificationView
    {
        MessageText = notification.GetInChildren<Text>()!,
        CloseButton = close,
    });
}
