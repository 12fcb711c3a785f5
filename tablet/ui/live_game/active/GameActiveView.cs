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

    /// <summary>Stands in the place of a game that can not be shown, and says why.</summary>
    public required Text TxtUnavailable { get; init; }

    /// <summary>The panel with <see cref="TxtUnavailable"/>.</summary>
    public required LayoutGroup UnavailablePanel { get; init; }

    public void ShowUnavailable(string reason)
    {
        TxtUnavailable.Value = reason;
        TabNavigatorActiveGame.SelectView(UnavailablePanel);
    }
}
