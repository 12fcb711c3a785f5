using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A screen's bottom bar with its back button.</summary>
public sealed class GameBottomPanelComponent : TrvComponent
{
    public Button BackButton { get; init; } = null!;
    public Signal BackClicked => BackButton.Clicked;
}
