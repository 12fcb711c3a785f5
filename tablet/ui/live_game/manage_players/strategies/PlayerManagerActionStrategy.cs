using System;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A tab whose action works on selected players, and so needs a list that is not empty.</summary>
public abstract class PlayerManagerActionStrategy<TState>(Sprite sign, string action, bool isDeck = false)
    : IGameActivePlayerManagerStrategy where TState : GameActiveManagePlayersSelectingState
{
    public void UpdateView(GameActivePanelManagePlayers view)
    {
        view.ShowAction(sign, action);
        view.ShowDeckControls(isDeck);
    }

    public Type GetActionStateType() => typeof(TState);

    public void OnUpdateModel(GameActivePanelManagePlayers view, GameUsersModel model) =>
        view.BtnAction.MakeInteractable(model.UsersProxy.Count > 0);
}
