/*
 * Shows sample screens one after another and puts a notification on each, to check that the layout
 * makes room for it and returns to its former state. The places of the tappable controls are noted
 * before the notification comes, and compared again after it is closed.
 */
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class NotificationRoomTests : ScriptedTest
{
    [Theory]
    [InlineData("admin-without-game")]
    [InlineData("on-deck")]
    [InlineData("manage-players")]
    [InlineData("team-assignment")]
    [InlineData("game-lobby-players")]
    [InlineData("game-lobby-guns")]
    public void A_notification_covers_no_control_pushes_no_bar_off_the_screen_and_gives_its_room_back(string sample)
    {
        Samples.Show(typeof(DeploymentSettings).Assembly, sample, Driver);
        Settle();
        var controls = Driver.FindTappableControls();
        var places = controls.ConvertAll(static control => control.Rect.WorldRect);

        AppController.Instance.Admin.MainFloatingNotificationConsumer.Consume(new LowBattleCoinsNotification("few coins"));
        Settle();
        var notification = Driver.Stage.Find<ClosableFloatingNotificationView>()!;
        // The places are read again here, because the controls may have moved to make room.
        var covered = controls.FindAll(control => control.Rect.WorldRect.Overlaps(notification.Rect.WorldRect));
        Assert.Empty(covered.ConvertAll(static control => control.Host.Name));
        // The bar has to stay at the lower edge, within half a unit. A sample without such a bar
        // counts as 0 and passes.
        Assert.Equal(0, Driver.Stage.FindByName("bottom bar")?.Rect.WorldRect.Y ?? 0, tolerance: 0.5);

        Tap(notification.CloseButton);
        Assert.Equal(places, controls.ConvertAll(static control => control.Rect.WorldRect));
    }
}
