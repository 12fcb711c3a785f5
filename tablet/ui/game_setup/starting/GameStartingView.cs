using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How far the game is, and the button that starts it.</summary>
public sealed class GameStartingView : TrvComponent
{
    public required Text TxtState { get; init; }
    public required SceneObject ObjLoading { get; init; }
    public required Button BtnStartGame { get; init; }
    public required Button BtnBack { get; init; }
}
