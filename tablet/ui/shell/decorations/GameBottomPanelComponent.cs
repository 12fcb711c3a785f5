/*
 * Gives a screen its bottom bar: Type selects a button through the navigator, and the two signals
 * pass on the buttons' clicks.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>
/// Cast to the navigator's index, so the order must stay that of the Views list in the layout.
/// </summary>
public enum DecorBottomPanelType { Back, Next }

/// <summary>A screen's bottom bar with its way back or on.</summary>
public sealed class GameBottomPanelComponent : TrvComponent
{
    public Button BackButton { get; set; } = null!;
    public Button NextButton { get; set; } = null!;
    public TabNavigator Navigator { get; set; } = null!;

    public Signal OnBackClick => BackButton.Clicked;
    public Signal OnNextClick => NextButton.Clicked;
    public DecorBottomPanelType Type { set => Navigator.SelecedIndex = (int)value; }
}
