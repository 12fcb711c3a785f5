using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class FloatingNotificationsLayout
{
    private static readonly Template InfoView = new(() => View(Info("", out var close), close));
    private static readonly Template WarningView = new(() => View(Warning("", out var close), close));
    private static readonly Template AlertView = new(() => View(Alert("", out var close), close));

    [Template("Zorvex/CorranCustomer/UI/MainFloatingNotificationsPanel")]
    private static SceneObject Panel()
    {
        var slot = new MainFloatingNotificationSlot();
        var builder = new MainFloatingNotificationViewBuilder { Info = InfoView, Warning = WarningView, Alert = AlertView };
        return Place(slot).With(builder).With(new MainFloatingNotificationsPanel { Slots = [slot], ViewBuilder = builder });
    }

    private static SceneObject Place(MainFloatingNotificationSlot slot) =>
        Column(Space.S, Layers().With(slot).Hidden()).Over(Space.Xl, Measure.Header + Space.M, Space.Xl);

    private static SceneObject View(SceneObject notification, Button close) => notification.With(new ClosableFloatingNotificationView
    {
        MessageText = notification.GetInChildren<Text>()!,
        CloseButton = close,
    });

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
        view.MessageText.Value = message;
        slot.Show(view);
    }
}
