using System;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>Shows the link to the arena server, and lets staff connect, cancel and disconnect.</summary>
public sealed class ConnectToCorranPopUpController : UICorranCustomerPopUpController, IStateMachineContainer
{
    private IConnectToCorranPopUpStrategy? _connectToCorranStrategy;

    public ConnectToCorranPopUpController() => StateMachine = new StateMachine(this);

    /// <summary>The one action there is at the moment.</summary>
    public ExtendedButton BtnConnect { get; set; } = null!;
    public InputField InptIp { get; set; } = null!;
    public Text TxtIncompatibleVersion { get; set; } = null!;

    /// <summary>Shown while the link comes up.</summary>
    public SceneObject Progress { get; set; } = null!;

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    /// <summary>The address that was shown when the link was last waited for.</summary>
    public string CurrentIp { get; set; } = "";
    public bool IpHasChanged { get; set; }

    public void Next(StateCommand previousState) { }

    public override void Close()
    {
        base.Close();
        _connectToCorranStrategy?.OnButtonBackClicked(IpHasChanged);
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _connectToCorranStrategy = (ConnectToCorranPopUpStrategyType)args[0]! switch
        {
            ConnectToCorranPopUpStrategyType.Standard => new StandardConnectToCorranPopUpStrategy(),
            var unknown => throw new ArgumentOutOfRangeException(nameof(args), unknown, "There is no such strategy"),
        };
        StateMachine.ApplyState<ConnectToCorranProcessingState>();
    }
}
