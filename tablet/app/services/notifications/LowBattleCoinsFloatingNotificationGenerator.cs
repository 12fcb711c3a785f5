/*
 * Listens to the coin service's balance while active and pushes one notification the first time
 * the available coins fall below the limit. Reserved coins do not count.
 */
using System.Globalization;

namespace Zorvex.CorranCustomer;

/// <summary>Warns once, until the application ends, that the battle coins run low.</summary>
[FloatingNotificationGenerator]
public sealed class LowBattleCoinsFloatingNotificationGenerator(FloatingNotificationsProducer producer)
    : FloatingNotificationGenerator(producer)
{
    public const string MessageFormat = "You have less than {0} battle coins";
    public const int BattleCoinsRemainingValue = 500;

    private IBattleCoinsService? _battleCoinsService;
    /// <summary>
    /// Deactivate leaves this set, so a later activation of the same generator does not warn again.
    /// </summary>
    private bool _isPushed;

    public override void Activate()
    {
        _battleCoinsService = AppController.Instance.Admin.BattleCoinsService;
        _battleCoinsService.BalanceChanged.Add(OnBalanceChanged);
    }

    public override void Deactivate()
    {
        if (_battleCoinsService is not null) _battleCoinsService.BalanceChanged.Remove(OnBalanceChanged);
    }

    private void OnBalanceChanged(IBattleCoinsBalance balance)
    {
        // The limit itself is not low: 500 available coins pass quietly, 499 push the warning, and
        // 498 after that is ignored.
        if (_isPushed || balance.AvailableBalance >= BattleCoinsRemainingValue) return;
        Push(new LowBattleCoinsNotification(string.Format(CultureInfo.CurrentCulture, MessageFormat, BattleCoinsRemainingValue)));
        _isPushed = true;
    }
}
