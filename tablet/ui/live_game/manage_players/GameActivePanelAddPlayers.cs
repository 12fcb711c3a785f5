using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The arena's register among the panels of the running game.</summary>
public sealed class GameActivePanelAddPlayers : TrvComponent
{
    public AddPlayersComponent AddPlayersComponent { get; set; } = null!;
}
