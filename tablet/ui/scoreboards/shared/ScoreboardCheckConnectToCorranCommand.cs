using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says over a scoreboard when the arena is not connected.</summary>
public sealed class ScoreboardCheckConnectToCorranCommand : StateCommand
{
    private ScoreboardConnectToCorranLostPopUpController? _popUpController;

    /// <summary>Also at the start, if the link is down then.</summary>
    public Signal OnConnectionLost { get; } = new();

    /// <summary>The link is back after a loss.</summary>
    public Signal OnConnected { get; } = new();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Lifetime.ListenToLink(ShowLink);
        if (!ArenaLink.IsUp) ShowLink(isUp: false);
    }

    private void ShowLink(bool isUp)
    {
        (isUp ? OnConnected : OnConnectionLost).Raise();
        // a listener may have ended the state that this belongs to
        if (!IsRunning) return;
        if (isUp) _popUpController?.Close();
        else _popUpController = Open<ScoreboardConnectToCorranLostPopUpController>(_ => _popUpController = null);
    }
}
