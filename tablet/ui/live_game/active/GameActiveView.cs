using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The frame around the panels of the running game.</summary>
public sealed class GameActiveView : TrvComponent
{
    public required Button BtnBack { get; init; }
    public required Text TxtTittle { get; init; }
    public required TabNavigator TabNavigatorActiveGame { get; init; }

    /// <summary>Stands in the place of a game that can not be shown or steered, and says why.</summary>
    public required LayoutGroup UnavailablePanel { get; init; }

    public void ShowUnavailable(Sprite sign, string reason)
    {
        UnavailablePanel.Host.GetInChildren<Image>()!.Sprite = sign;
        UnavailablePanel.Host.GetInChildren<Text>()!.Value = reason;
        TabNavigatorActiveGame.SelectView(UnavailablePanel);
    }
}
