/*
 * Creates both pages itself and holds the stack that shows them; a state brings up a page through
 * ViewStack.SelectedView.
 */
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The two pages of the pool screen.</summary>
public sealed class OnDeckUsersSceneView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public OnDeckUsersSceneMainSubview MainSubview { get; } = new();
    public OnDeckUsersSceneAddMoreSubview AddPlayersSubview { get; } = new();
}
