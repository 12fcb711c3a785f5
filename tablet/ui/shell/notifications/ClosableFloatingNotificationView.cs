/*
 * Takes its notification out of the shared consumer when closed, and then lets the slot know.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A notification that the operator closes for good.</summary>
public sealed class ClosableFloatingNotificationView : MainFloatingNotificationView
{
    public Button CloseButton { get; set; } = null!;

    public override void Show() => Host.Active = true;

    /// <summary>
    /// Raising Closed comes last, because the slot answers it by destroying this view's host.
    /// </summary>
    public override void Hide()
    {
        AppController.Instance.Admin.MainFloatingNotificationConsumer.RemoveNotification(Notification);
        Host.Active = false;
        FireClosed();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(CloseButton.Clicked, Hide);
    }
}
