using System.Globalization;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Adds a shared part to a screen before its controller starts.</summary>
public abstract class DecorationAttribute<T> : UIControllerTriggerAttribute where T : Component
{
    public override void OnControllerStart(UIController controller)
    {
        if (((UICorranCustomerSceneController)controller).CreateUI<T>() is { } part) Prepare(part);
        FinishTrigger();
    }

    protected virtual void Prepare(T part) { }
}

/// <summary>The switch that shows the link to the arena.</summary>
public sealed class DecorCorranConnection : DecorationAttribute<ConnectToCorranComponent>;

/// <summary>The arena's battle coins.</summary>
public sealed class BattleCoinsStatusAttribute : DecorationAttribute<BattleCoinsBalanceComponent>;

/// <summary>The place for notifications.</summary>
public sealed class FloatingNotificationAttribute : DecorationAttribute<MainFloatingNotificationsPanel>;

public sealed class DecorTitle(string title = "") : DecorationAttribute<GameTitleComponent>
{
    protected override void Prepare(GameTitleComponent part) => part.Title = title.ToUpper(CultureInfo.CurrentCulture);
}

public sealed class DecorBottomPanel : DecorationAttribute<GameBottomPanelComponent>;
