using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows how far the game is and starts it once it is ready.</summary>
public sealed class GameStartingRunState : GameStartingState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameBrowserUIManager.Instance.Activated, Restart);
        Listen(View.BtnStartGame.Clicked, OnStartGameClicked);
        if (GameController.CurrentGame is { } game) OnGameStateChanged(game.State);
        else Controller.LoadScene<AdminSceneController>();
    }

    protected override void OnGameStateChanged(GameStateDto state)
    {
        var isReady = state == GameStateDto.Ready;
        View.BtnStartGame.Interactable = isReady;
        View.ObjLoading.Active = !isReady;
        View.TxtState.Value = state.ToString();
    }

    private void OnStartGameClicked()
    {
        When(GameController.StartGame(), OnStartGame, OnUnanswered);
        SetInteractible(false);
    }

    private void OnStartGame(ChangeGameStateResponse response)
    {
        if (response.Error is { } error) GoOnAfter(GameSetupFaults.Describe(error));
    }
}
