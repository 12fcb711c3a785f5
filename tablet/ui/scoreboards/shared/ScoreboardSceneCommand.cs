using System;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states and commands of all scoreboards.</summary>
public abstract class ScoreboardSceneCommand<TController> : UICorranCustomerCommand<TController>
    where TController : ScoreboardSceneController
{
    protected static IGameController GameController => CorranCustomer.GameController.Instance;

    /// <summary>The operator's set-up.</summary>
    protected static ScoreboardModel Scoreboard => ScoreboardBrowserUIManager.Instance.Scoreboard;

    protected void ListenToBack(Button back) => Listen(back.Clicked, Controller.OnBackClick);

    /// <summary>Shows the notice for as long as the arena is not connected.</summary>
    protected ScoreboardCheckConnectToCorranCommand WatchLink() => Run<ScoreboardCheckConnectToCorranCommand>();

    /// <summary>Keeps the game's name and its clock in the top line.</summary>
    protected void ShowNameAndClock(ScoreboardView view, BaseScoreboardSceneModel model)
    {
        view.GameTitle.Value = model.Game?.Name ?? "";
        view.Timer.Model = model;
        Listen(model, () =>
        {
            if (model.IsNeedToUpdateGameTimer()) view.GameTitle.Value = model.Game!.Name;
        });
    }

    /// <summary>Any change of a player of the current game.</summary>
    protected void ListenToPlayers(Action<ActiveGamePlayerInfo> onChanged)
    {
        var games = GameController;
        Signal<ActiveGamePlayerInfo>[] news =
        [
            games.ChangedPlayer, games.PlayerAddedToGame, games.PlayerRemovedFromGame, games.PlayerTeamChanged,
            games.PlayerDeviceStateChanged, games.PlayerStateChanged, games.GunDetachedFromPlayer, games.GunAttachedToPlayer,
        ];
        foreach (var signal in news) Listen(signal, onChanged);
    }
}
