using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The two pages of the pool screen.</summary>
public sealed class OnDeckUsersSceneView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public OnDeckUsersSceneMainSubview MainSubview { get; } = new();
    public OnDeckUsersSceneAddMoreSubview AddPlayersSubview { get; } = new();

    /// <summary>The buttons that end a page, a bulk edit or a pop-up lie where Cancel and Apply come back.</summary>
    public DoubleTapGuard DoubleTapGuard { get; set; } = null!;
}
