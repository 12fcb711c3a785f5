/*
 * Holds the two pages of the team assignment and their stack; the add-players page exists from the
 * start, and the layout fills it.
 */
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The parts of the team assignment screen.</summary>
public sealed class AdminUsersSceneView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public AdminUsersMainSubview MainSubview { get; set; } = null!;
    public AdminUsersAddPlayersSubview AddPlayersSubview { get; } = new();
}
