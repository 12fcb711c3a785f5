using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How far the game is, and the button that starts it.</summary>
public sealed class GameStartingView : TrvComponent
{
    public Text TxtState { get; set; } = null!;
    public SceneObject ObjLoading { get; set; } = null!;
    public Button BtnStartGame { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
}
