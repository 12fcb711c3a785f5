using System;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What one tab of the running game's players offers.</summary>
public interface IGameActivePlayerManagerStrategy
{
    /// <summary>Shows the tab's own controls.</summary>
    void UpdateView(GameActivePanelManagePlayers view);

    /// <summary>The state that the action button leads to.</summary>
    Type GetActionStateType();

    void OnUpdateModel(GameActivePanelManagePlayers view, GameUsersModel model);
}
