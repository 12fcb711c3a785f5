/*
 * The builder sets the notification and calls UpdateView; the slot then listens to Closed and
 * calls Show, and a subclass reports its end through FireClosed.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows one notification.</summary>
public abstract class MainFloatingNotificationView : TrvComponent
{
    public Signal Closed { get; } = new();

    public FloatingNotification Notification { get; set; } = null!;
    public Text MessageText { get; set; } = null!;

    public abstract void Show();
    public abstract void Hide();
    public virtual void UpdateView() => MessageText.Value = Notification.Message;

    protected void FireClosed() => Closed.Raise();
}
