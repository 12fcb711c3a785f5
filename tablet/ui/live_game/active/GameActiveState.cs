using Engine;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The base of the screen's states, each with a panel of its own. Whenever the game is another one or the link comes or
/// goes, the screen begins anew.
/// </summary>
public abstract class GameActiveState<T> : GameActiveCommand where T : Component
{
    private bool _isConnected;

    protected T Panel => View.TabNavigatorActiveGame.GetView<T>()!;

    /// <summary>Kept after its end, when the arena has dropped it.</summary>
    protected static ActiveGameInfo? CurrentGame => GameBrowserUIManager.Instance.Game;

    private static bool IsConnected => CorranClientAdapter.Instance.State == CorranClientState.Connected;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TabNavigatorActiveGame.SelectView(Panel);
        SetInteractable(true);
        GameController.ChangedGame += OnGameChanged;
        Listen(View.BtnBack.Clicked, OnBackClicked);
        _isConnected = IsConnected;
        CorranClientAdapter.Instance.StateChanged += OnCorranStateChanged;
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedGame -= OnGameChanged;
        CorranClientAdapter.Instance.StateChanged -= OnCorranStateChanged;
        base.OnReleaseResources();
    }

    protected virtual void SetInteractable(bool isInteractible) => View.BtnBack.Interactable = isInteractible;

    protected virtual void OnBackClicked() => Controller.LoadScene<AdminSceneController>();

    private void OnGameChanged(bool replaced) => BeginAnew();

    private void OnCorranStateChanged()
    {
        if (_isConnected == IsConnected) return;
        _isConnected = IsConnected;
        BeginAnew();
    }

    private void BeginAnew()
    {
        if (IsRunning) StateMachine.ApplyState<GameActiveInitState>();
    }
}
