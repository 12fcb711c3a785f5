using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The page on which players are picked for a deck.</summary>
public sealed class OnDeckUsersSceneAddMoreSubview : TrvComponent
{
    public AddPlayersComponent addPlayersComponent { get; set; } = null!;
}
