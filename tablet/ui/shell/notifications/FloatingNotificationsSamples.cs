/*
 * Shows single notifications in the gallery on a bare screen, without the panel, the builder or
 * the consumer. Each sample hands a template and a message to the shared Show, which does by hand
 * what the panel and builder do otherwise.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.FloatingNotificationsLayout;

namespace Zorvex.CorranCustomer.UI;

internal static class FloatingNotificationsSamples
{
    [Sample("notification-alert")]
    private static void ShowAlert(StageDriver driver) => Show(driver, AlertView, "You have less than 500 battle coins");

    [Sample("notification-info")]
    private static void ShowInfo(StageDriver driver) => Show(driver, InfoView, "You got 250 battle coins");

    /// <summary>Needs no arena and no settings.</summary>
    private static void Show(StageDriver driver, Template template, string message)
    {
        Layouts.AddScene("Notifications", () => Screen(Header("Arena"), Empty(Icon.Play, "The screen's own content")));
        driver.Show("Notifications");
        var slot = new MainFloatingNotificationSlot();
        Place(slot).SetParent(driver.Stage.Find<Canvas>()!.Host);
        var view = template.Make(slot.Host).Get<MainFloatingNotificationView>()!;
        // The text is set directly because this view has no Notification, which UpdateView would
        // read.
        view.MessageText.Value = message;
        slot.Show(view);
    }
}
