using System.Globalization;
using QueryTools;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows how far the game is and starts it once it is ready.</summary>
public sealed class GameStartingRunState : GameStartingState
{
    private const string UNSUPPORTED_FIRMWARE_VERSION_ERROR_MESSAGE =
        "Unsupported firmware version for Battle Royale game mode has been detected on the guns: {0}";

    private static IGameController GameController => CorranCustomer.GameController.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedGameState += OnGameStateChanged;
        GameBrowserUIManager.Instance.Activated += OnGameBrowserUIManagerActivated;
        View.BtnStartGame.Clicked.Add(OnStartGameClicked);
        if (GameController.CurrentGame is { } game) OnGameStateChanged(game.State);
        else Controller.LoadScene<AdminSceneController>();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        GameController.ChangedGameState -= OnGameStateChanged;
        GameBrowserUIManager.Instance.Activated -= OnGameBrowserUIManagerActivated;
        View.BtnStartGame.Clicked.Remove(OnStartGameClicked);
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
            GoOnAfter(error is UnsupportedFirmwareChangeGameErrorDto guns ? GetUnsupportedGunsErrorMessage(guns) : GameSetupFaults.UnknownGameType);
    }

    private void GoOnAfter(string fault)
    {
        if (!IsRunning) return;
        SetInteractible(true);
        UIManager.ShowWarningDialog(fault);
    }

    private static string GetUnsupportedGunsErrorMessage(UnsupportedFirmwareChangeGameErrorDto error) =>
        string.Format(CultureInfo.InvariantCulture, UNSUPPORTED_FIRMWARE_VERSION_ERROR_MESSAGE, string.Join(",", error.UnsupportedGunIds));
}
