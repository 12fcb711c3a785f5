using System.Collections.Generic;
using System.Globalization;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the lists of the lobby.</summary>
public sealed class GameLobbyInitState : GameLobbyState
{
    private const int MostLives = 100, MostHealth = 200;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ShowPanel(View.GamePanelBtn);
        InitDropDownMenus();
        Controller.StateMachine.ApplyState<GameLobbyRunState>();
    }

    private void InitDropDownMenus()
    {
        View.LivesMenu.SetOptions([.. Numbers(MostLives), new DropdownOption("Unlimited")]);
        View.MaxHealthMenu.SetOptions(Numbers(MostHealth));
        View.StartingArmorMenu.SetOptions([new DropdownOption("Off"), .. Numbers(Model.MaxArmor)]);
    }

    private static IEnumerable<DropdownOption> Numbers(int last)
    {
        for (var number = 1; number <= last; number++) yield return new DropdownOption(number.ToString(CultureInfo.InvariantCulture));
    }
}
