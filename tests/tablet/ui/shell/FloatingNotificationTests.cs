using System;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class FloatingNotificationTests : IDisposable
{
    private readonly GameTablet _tablet = new();

    public FloatingNotificationTests() => Layouts.AddScene("Noted", () => Kit.Screen<NotedScreen>(_ => { }, Kit.Header("Arena")));

    private static IMainFloatingNotificationConsumer Consumer => AppController.Instance.Admin.MainFloatingNotificationConsumer;

    private string Shown => string.Join(", ", _tablet.Driver.Texts().Where(text => text != "Arena"));

    public void Dispose() => _tablet.Dispose();

    private void Push(FloatingNotification notification)
    {
        Consumer.Consume(notification);
        _tablet.Driver.Frames(2);
    }

    private void Close()
    {
        _tablet.Driver.Tap(_tablet.Driver.Stage.Find<ClosableFloatingNotificationView>()!.CloseButton);
        _tablet.Driver.Frames(2);
    }

    [Fact]
    public void Notifications_stay_from_screen_to_screen_until_they_are_closed()
    {
        Push(new YouGotBattleCoinsNotification("first"));
        Push(new LowBattleCoinsNotification("second"));
        _tablet.Show<NotedScreen>();
        Assert.Equal("second", Shown);

        Push(new YouGotBattleCoinsNotification("third"));
        Push(new OddNotification());
        Assert.Equal("third", Shown);
        Close();
        Assert.Equal("", Shown);
        Push(new YouGotBattleCoinsNotification("fourth"));
        Assert.Equal("fourth", Shown);
        Close();
        Assert.Equal(["first", "second", "odd"], Consumer.Notifications.Select(open => open.Message));

        _tablet.Show<NotedScreen>();
        Assert.Equal("second", Shown);
        Assert.Single(_tablet.Driver.Stage.FindAll<ClosableFloatingNotificationView>());
    }

    [UISceneName("Noted"), PublicScene, FloatingNotification]
    private sealed class NotedScreen : UICorranCustomerSceneController;

    private sealed class OddNotification() : FloatingNotification("odd")
    {
        public override FloatingNotificationType Type => (FloatingNotificationType)99;
    }
}
