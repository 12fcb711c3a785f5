using System;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players who are playing; they are only dealt with one by one.</summary>
public sealed class PlayerManagerInGameStrategy : IGameActivePlayerManagerStrategy
{
    public void UpdateView(GameActivePanelManagePlayers view)
    {
        view.BtnAction.Host.Active = false;
        view.ShowDeckControls(false);
    }

    public Type GetActionStateType() => throw new NotSupportedException("The players in the game have no common action");

    public void OnUpdateModel(GameActivePanelManagePlayers view, GameUsersModel model) { }
}
