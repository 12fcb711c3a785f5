/*
 * Turns each BalanceAdded signal into a notification of its own while active, with no limit on how
 * many. The signal's amount goes into the text as it comes.
 */
using System.Globalization;

namespace Zorvex.CorranCustomer;

/// <summary>Tells about battle coins that the arena was given.</summary>
[FloatingNotificationGenerator]
public sealed class YouGotBattleCoinsFloatingNotificationGenerator(FloatingNotificationsProducer producer)
    : FloatingNotificationGenerator(producer)
{
    public const string MessageTemplate = "You got {0} battle coins";

    private IBattleCoinsService? _battleCoinsService;

    public override void Activate()
    {
        _battleCoinsService = AppController.Instance.Admin.BattleCoinsService;
        _battleCoinsService.BalanceAdded.Add(OnBalanceAdded);
    }

    public override void Deactivate()
    {
        // The field is null until the first Activate, so deactivating before that does nothing.
        if (_battleCoinsService is not null) _battleCoinsService.BalanceAdded.Remove(OnBalanceAdded);
    }

    private void OnBalanceAdded(int addedAmount) =>
        Push(new YouGotBattleCoinsNotification(string.Format(CultureInfo.CurrentCulture, MessageTemplate, addedAmount)));
}
