using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows how far the game is and starts it once it is ready.</summary>
public sealed class GameStartingRunState : GameStartingState
{
    private static IGameController GameController => CorranCustomer.GameController.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedGameState += OnGameStateChanged;
        GameBrowserUIManager.Instance.Activated += OnGameBrowserUIManagerActivated;
        Listen(View.BtnStartGame.Clicked, OnStartGameClicked);
        if (GameController.CurrentGame is { } game) OnGameStateChanged(game.State);
        else Controller.LoadScene<AdminSceneController>();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        GameController.ChangedGameState -= OnGameStateChanged;
        GameBrowserUIManager.Instance.Activated -= OnGameBrowserUIManagerActivated;
    }

    private void OnGameBrowserUIManagerActivated()
    {
        if (IsRunning) Controller.StateMachine.ApplyState<GameStartingInitState>();
    }

    private void OnGameStateChanged(GameStateDto state)
    {
        if (!IsRunning) return;
        var isReady = state == GameStateDto.Ready;
        View.BtnStartGame.Interactable = isReady;
        View.ObjLoading.Active = !isReady;
        View.TxtState.Value = state.ToString();
    }

    private void OnStartGameClicked()
    {
        GameController.StartGame().AddListener(new AsyncListener<ChangeGameStateResponse>(OnStartGame, () => GoOnAfter(GameSetupFaults.NoAnswer)));
        SetInteractible(false);
    }

    private void OnStartGame(ChangeGameStateResponse response)
    {
        if (response.Error is { } error)
            GoOnAfter(GameSetupFaults.Describe(error));
    }

    private void GoOnAfter(string fault)
    {
        if (!IsRunning) return;
        SetInteractible(true);
        UIManager.ShowWarningDialog(fault);
    }
}
