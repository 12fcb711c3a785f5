/*
 * Checks how the battle coins service turns what the arena says into a balance, into events and
 * into floating messages for the admin. The constructor activates the admin and writes both events
 * of the service into one list of strings, so a test compares their content and order together.
 * The tests play the arena through Reply, Fail and Notify, then read that list, the balance object
 * or the messages shown.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class BattleCoinsTests : ServiceTest
{
    private readonly List<string> _heard = [];

    public BattleCoinsTests()
    {
        Admin.Activate();
        Admin.BattleCoinsService.BalanceChanged.Add(balance => _heard.Add($"{balance.AvailableBalance}({balance.ReservedBalance})"));
        Admin.BattleCoinsService.BalanceAdded.Add(coins => _heard.Add($"+{coins}"));
    }

    private static AdminController Admin => AppController.Instance.Admin;

    private static IEnumerable<string> Notifications => Admin.MainFloatingNotificationConsumer.Notifications.Select(open => open.Message);

    /// <summary>
    /// The reserved balance is 3 in each of these notifications, which tells them apart from the
    /// reply with 20.
    /// </summary>
    private void Change(int available) =>
        Notify("BATTLE_COINS_BALANCE_CHANGED", $"'Balance':{{'AvailableBalance':{available},'ReservedBalance':3}}");

    [Fact]
    public void The_balance_follows_the_arena_in_one_object()
    {
        // The object is taken before the first answer and read again at the end, so replacing it
        // on a change would leave zeros here.
        var balance = Admin.BattleCoinsService.Balance!;
        Assert.Equal((0, 0), (balance.AvailableBalance, balance.ReservedBalance));
        Reply(GET_BATTLE_COINS_BALANCE, "'Balance':{'AvailableBalance':1000,'ReservedBalance':20}");
        Change(1200);
        Notify("BATTLE_COINS_BALANCE_ADDED", "'BattleCoinsAdded':50");
        Assert.Equal(["1000(20)", "1200(3)", "+50"], _heard);
        Assert.Equal((1200, 3), (balance.AvailableBalance, balance.ReservedBalance));
    }

    [Fact]
    public void A_balance_that_does_not_come_is_asked_for_again()
    {
        Fail(GET_BATTLE_COINS_BALANCE);
        Driver.Seconds(RepeatedRequest.SecondsOfPause);
        Reply(GET_BATTLE_COINS_BALANCE, "'Balance':{'AvailableBalance':1000,'ReservedBalance':20}");
        Assert.Equal(["1000(20)"], _heard);
    }

    [Fact]
    public void Nothing_arrives_once_the_service_is_off()
    {
        Admin.Deactivate();
        Reply(GET_BATTLE_COINS_BALANCE, "'Balance':{'AvailableBalance':1000}");
        Change(100);
        Assert.Empty(_heard);
        Assert.Null(Admin.BattleCoinsService.Balance);
        Assert.Empty(Notifications);
    }

    [Fact]
    public void Low_coins_are_told_once_and_new_coins_every_time()
    {
        Change(500);
        Assert.Empty(Notifications);
        // 500 is not yet less than 500 and stays silent; 450 brings the message. Neither 300, nor
        // the fall from 800 to 100, nor 90 after a new activation brings it again.
        foreach (var balance in new[] { 450, 300, 800, 100 }) Change(balance);
        Admin.Deactivate();
        Admin.Activate();
        Change(90);
        for (var i = 0; i < 2; i++) Notify("BATTLE_COINS_BALANCE_ADDED", "'BattleCoinsAdded':25");
        Assert.Equal(["You have less than 500 battle coins", "You got 25 battle coins", "You got 25 battle coins"], Notifications);
    }
}
