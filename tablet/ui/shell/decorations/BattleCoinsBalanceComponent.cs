/*
 * Shows the arena's coins and keeps them up to date. OnStart subscribes to the service and then
 * shows the balance it already has, so the display does not wait for the next change. Both ways
 * end in Show, which hides the content while the balance is null.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Shows the arena's battle coins.</summary>
public sealed class BattleCoinsBalanceComponent : TrvComponent
{
    public const string BalanceFormat = "Balance: {0}{1}";

    public Text Text { get; set; } = null!;

    /// <summary>Hidden while no balance is known.</summary>
    public SceneObject Content { get; set; } = null!;

    private static IBattleCoinsService Service => AppController.Instance.Admin.BattleCoinsService;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Service.BalanceChanged, Show);
        Show(Service.Balance);
    }

    private void Show(IBattleCoinsBalance? balance)
    {
        Content.Active = balance is not null;
        if (balance is null) return;
        // 500 available with 20 reserved reads "Balance: 500(20)"; with nothing reserved the
        // brackets are left out and it reads "Balance: 500".
        var reserved = balance.ReservedBalance > 0 ? $"({balance.ReservedBalance})" : "";
        Text.Value = string.Format(CultureInfo.InvariantCulture, BalanceFormat, balance.AvailableBalance, reserved);
    }
}
