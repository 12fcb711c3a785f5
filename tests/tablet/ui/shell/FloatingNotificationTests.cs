/*
 * Sends notifications to the consumer of the operator and reads which one the screen shows. The
 * consumer keeps the open ones in a list that outlives the screens, while a screen shows one at a
 * time. NotedScreen is a bare screen marked for such notifications, and its scene is registered in
 * the constructor before a test can show it.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class FloatingNotificationTests : ServiceTest
{
    public FloatingNotificationTests() => Layouts.AddScene("Noted", () => Kit.Screen<NotedScreen>(_ => { }, Kit.Header("Arena")));

    private static IMainFloatingNotificationConsumer Consumer => AppController.Instance.Admin.MainFloatingNotificationConsumer;

    /// <summary>
    /// The header text "Arena" is left out, so an empty string means no notification is on show,
    /// and two at once would appear with a comma.
    /// </summary>
    private string Shown => string.Join(", ", Driver.Texts().Where(text => text != "Arena"));

    private void Push(FloatingNotification notification)
    {
        Consumer.Consume(notification);
        Settle();
    }

    private void Close()
    {
        Tap(Driver.Stage.Find<ClosableFloatingNotificationView>()!.CloseButton);
    }

    [Fact]
    public void Notifications_stay_from_screen_to_screen_until_they_are_closed()
    {
        Push(new YouGotBattleCoinsNotification("first"));
        Push(new LowBattleCoinsNotification("second"));
        Show<NotedScreen>();
        Assert.Equal("second", Shown);

        Push(new YouGotBattleCoinsNotification("third"));
        // This kind is kept in the list but not shown, so "third" stays on the screen.
        Push(new OddNotification());
        Assert.Equal("third", Shown);
        // Closing removes only the one on show, and no older one moves up on the same screen.
        // After "fourth" is closed too, the list still holds first, second and odd.
        Close();
        Assert.Equal("", Shown);
        Push(new YouGotBattleCoinsNotification("fourth"));
        Assert.Equal("fourth", Shown);
        Close();
        Assert.Equal(["first", "second", "odd"], Consumer.Notifications.Select(open => open.Message));

        // A new screen takes the newest it can show: "odd" is passed over and "second" appears, in
        // a single view.
        Show<NotedScreen>();
        Assert.Equal("second", Shown);
        Assert.Single(Driver.Stage.FindAll<ClosableFloatingNotificationView>());
    }

    /// <summary>
    /// Goes through the types of the assembly by reflection, so a visitor screen added later is
    /// covered too. Only attributes set on the type itself count, not inherited ones.
    /// </summary>
    [Fact]
    public void A_visitor_neither_sees_nor_closes_what_is_meant_for_the_operator() => Assert.DoesNotContain(
        typeof(IVisitorScreen).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(IVisitorScreen))),
        static screen => screen.IsDefined(typeof(BattleCoinsStatusAttribute), false)
            || screen.IsDefined(typeof(FloatingNotificationAttribute), false));

    [UISceneName("Noted"), PublicScene, FloatingNotification]
    private sealed class NotedScreen : UICorranCustomerSceneController;

    /// <summary>
    /// The cast gives a type number that the tablet has no look for, to test a notification that
    /// can be stored but not shown.
    /// </summary>
    private sealed class OddNotification() : FloatingNotification("odd")
    {
        public override FloatingNotificationType Type => (FloatingNotificationType)99;
    }
}
