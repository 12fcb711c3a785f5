using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the screens before a game have in common: they begin anew when the arena link comes or goes, and move on with the game.</summary>
public abstract class NewGameState<T> : UICorranCustomerCommand<T> where T : UICorranCustomerSceneController
{
    private bool _isConnected;

    protected abstract Button BtnBack { get; }

    /// <summary>The one step on from here.</summary>
    protected abstract Button BtnGoOn { get; }

    protected static IGameController GameController => CorranCustomer.GameController.Instance;

    private static bool IsConnected => CorranClientAdapter.Instance.State == CorranClientState.Connected;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        BtnBack.Interactable = true;
        // until all is there for it
        BtnGoOn.Interactable = false;
        Listen(BtnBack.Clicked, Controller.OnBackClick);
        _isConnected = IsConnected;
        CorranClientAdapter.Instance.StateChanged.Add(OnCorranStateChanged);
        GameController.ChangedGameState.Add(OnChangedGameState);
    }

    protected override void OnReleaseResources()
    {
        CorranClientAdapter.Instance.StateChanged.Remove(OnCorranStateChanged);
        GameController.ChangedGameState.Remove(OnChangedGameState);
        base.OnReleaseResources();
    }

    protected abstract void Restart();

    protected void SetInteractible(bool on) => BtnBack.Interactable = BtnGoOn.Interactable = on;

    protected virtual void OnGameStateChanged(GameStateDto state)
    {
        if (state == GameStateDto.Initiated) Controller.LoadScene<AdminUsersSceneController>();
        else if (state == GameStateDto.Initiating) SetInteractible(false);
    }

    protected void OnRefused() => GoOnAfter(GameSetupFaults.UnknownGameType);

    /// <summary>A link that is lost meanwhile speaks for itself.</summary>
    protected void OnUnanswered()
    {
        if (IsConnected == _isConnected) GoOnAfter(GameSetupFaults.NoAnswer);
    }

    protected void GoOnAfter(string fault)
    {
        if (!IsRunning) return;
        SetInteractible(true);
        UIManager.ShowWarningDialog(fault);
    }

    private void OnChangedGameState(GameStateDto state)
    {
        if (IsRunning) OnGameStateChanged(state);
    }

    private void OnCorranStateChanged()
    {
        if (!IsRunning || IsConnected == _isConnected) return;
        _isConnected = IsConnected;
        Restart();
    }
}
