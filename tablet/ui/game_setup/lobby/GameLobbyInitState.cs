/*
 * Prepares the lobby each time its states begin: shows the game panel, fills the lists and passes
 * on to GameLobbyRunState. The lists come first so that the run state finds their entries in
 * place.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the lists of the lobby.</summary>
public sealed class GameLobbyInitState : GameLobbyState
{
    private const int MostLives = 100, MostHealth = 200;

    // in the order of SortingOptions
    private static readonly string[] SortingTexts =
    [
        "Sorting by Name", "Sorting by Damage", "Sorting by RPM", "Sorting by Range", "Sorting by Shot Type", "Sorting by Reload Delay",
        "Sorting by Category", "Sorting by Magazines", "Sorting by Ranked", "Sorting by Created Date", "Sorting by Clip Size",
    ];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ShowPanel(View.GamePanelBtn);
        InitDropDownMenus();
        Controller.StateMachine.ApplyState<GameLobbyRunState>();
    }

    private void InitDropDownMenus()
    {
        // Numbers starts at 1, so entry 0 is one life, entry 99 is 100 lives and entry 100 is
        // "Unlimited".
        View.LivesMenu.SetOptions([.. Numbers(MostLives), new DropdownOption("Unlimited")]);
        View.MaxHealthMenu.SetOptions(Numbers(MostHealth));
        // With "Off" in front, the entry's place equals the armor: a MaxArmor of 3 gives Off, 1,
        // 2, 3, and 0 leaves only "Off".
        View.StartingArmorMenu.SetOptions([new DropdownOption("Off"), .. Numbers(Model.MaxArmor)]);
        View.SearchParamsDropDown.SetOptions(SortingTexts.Select(static text => new DropdownOption(text)));
    }

    private static IEnumerable<DropdownOption> Numbers(int last)
    {
        for (var number = 1; number <= last; number++) yield return new DropdownOption(number.ToString(CultureInfo.InvariantCulture));
    }
}
