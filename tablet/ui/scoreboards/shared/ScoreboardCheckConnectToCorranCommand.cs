using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says over a scoreboard when the arena is not connected.</summary>
public sealed class ScoreboardCheckConnectToCorranCommand : StateCommand
{
    private ScoreboardConnectToCorranLostPopUpController? _popUpController;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Lifetime.ListenToLink(ShowLink);
        ShowLink(ArenaLink.IsUp);
    }

    private void ShowLink(bool isUp)
    {
        if (isUp) _popUpController?.Close();
        else _popUpController = Open<ScoreboardConnectToCorranLostPopUpController>(_ => _popUpController = null);
    }
}
