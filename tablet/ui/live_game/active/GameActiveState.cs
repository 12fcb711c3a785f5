using System;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the screen's states, each with a panel of its own.</summary>
public abstract class GameActiveState<T> : GameActiveCommand where T : Component
{
    protected T Panel => View.TabNavigatorActiveGame.GetView<T>()!;

    /// <summary>Kept after its end, when the arena has dropped it.</summary>
    protected static ActiveGameInfo? CurrentGame => GameBrowserUIManager.Instance.Game;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TabNavigatorActiveGame.SelectView(Panel);
        SetInteractable(true);
        Listen(View.BtnBack.Clicked, OnBackClicked);
    }

    /// <summary>Puts something on the screen back for the next state. There is no need when the whole screen goes.</summary>
    protected void RestoreAtEnd(Action restore)
    {
        var screen = Controller;
        AtRelease(() =>
        {
            if (screen.IsAlive) restore();
        });
    }

    protected virtual void OnBackClicked() => Controller.OnBackClick();

    protected virtual void SetInteractable(bool isInteractible) => View.BtnBack.Interactable = isInteractible;
}
