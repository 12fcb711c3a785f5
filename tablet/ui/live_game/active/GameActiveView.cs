using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The frame around the panels of the running game.</summary>
public sealed class GameActiveView : TrvComponent
{
    public SceneObject Header { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Text TxtTittle { get; set; } = null!;
    public TabNavigator TabNavigatorActiveGame { get; set; } = null!;

    /// <summary>Stands in the place of a game that can not be shown or steered, and says why.</summary>
    public LayoutGroup UnavailablePanel { get; set; } = null!;

    public void ShowUnavailable(Sprite sign, string reason)
    {
        TxtTittle.Value = GameActiveRunState.ActiveGame;
        UnavailablePanel.Host.GetInChildren<Image>()!.Sprite = sign;
        UnavailablePanel.Host.GetInChildren<Text>()!.Value = reason;
        TabNavigatorActiveGame.SelectView(UnavailablePanel);
    }
}
