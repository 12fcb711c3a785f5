using System.Collections;
using Engine.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The screens before a game begin anew when the arena link comes or goes, and move on with the game.</summary>
public abstract class NewGameState<T> : UICorranCustomerCommand<T> where T : UICorranCustomerSceneController
{
    private string _standstill = "";

    protected abstract Button BtnBack { get; }

    /// <summary>The one step on from here.</summary>
    protected abstract Button BtnGoOn { get; }

    protected static IGameController GameController => CorranCustomer.GameController.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        BtnBack.Interactable = true;
        // until all is there for it
        BtnGoOn.Interactable = false;
        Listen(BtnBack.Clicked, Controller.OnBackClick);
        ListenToLink(OnCorranStateChanged);
        Listen(GameController.ChangedGameState, OnGameStateChanged);
    }

    protected abstract void Restart();

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        GoOnAfter(_standstill);
    }

    protected virtual void SetInteractible(bool on) => BtnBack.Interactable = BtnGoOn.Interactable = on;

    protected virtual void OnGameStateChanged(GameStateDto state)
    {
        if (state == GameStateDto.Initiated) Controller.LoadScene<AdminUsersSceneController>();
        else if (state == GameStateDto.Initiating) SetInteractible(false);
    }

    /// <summary>The arena has agreed, and its news of the game will end this state.</summary>
    /// <param name="standstill">What to tell when nothing comes of it.</param>
    /// <param name="seconds">How long that may take.</param>
    protected void AwaitGame(string standstill, double seconds = CorranCustomer.GameController.MostSecondsToMoveOn)
    {
        _standstill = standstill;
        ScheduleUpdate(seconds, repeat: false);
    }

    protected void OnRefused() => GoOnAfter(GameSetupFaults.UnknownGameType);

    protected void OnUnanswered() => StartRoutine(WarnOfNoAnswer());

    protected void GoOnAfter(string fault)
    {
        SetInteractible(true);
        Warn(fault);
    }

    private void OnCorranStateChanged(bool isConnected) => Restart();

    // requests fail a moment before a lost link is reported; that ends this state, and has its own warning
    private IEnumerator WarnOfNoAnswer()
    {
        yield return null;
        GoOnAfter(GameSetupFaults.NoAnswer);
    }
}
