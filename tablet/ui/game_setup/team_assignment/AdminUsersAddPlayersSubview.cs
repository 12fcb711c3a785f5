using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The page on which players are picked for the roster.</summary>
public sealed class AdminUsersAddPlayersSubview : TrvComponent
{
    public AddPlayersComponent AddPlayersComponent { get; set; } = null!;
}
