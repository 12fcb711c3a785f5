/*
 * Makes a button for each entry in the game type's settings and keeps the renderers, to which the
 * score entry listens.
 */
using System.Collections.Generic;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The score buttons of a game type, however many it has.</summary>
public sealed class ButtonsHolder : TrvComponent
{
    public List<ButtonItemRenderer> Buttons { get; } = [];

    public bool Interactable
    {
        set
        {
            // Reaches just the buttons present now; one added later does not take over this value.
            foreach (var button in Buttons) button.Button.Interactable = value;
        }
    }

    public void Show(List<ManualScoringButton> buttons)
    {
        // Adds to the list without clearing it; the controller calls this once, when the scene
        // starts.
        foreach (var button in buttons)
        {
            var view = TabletKit.ScoreButton();
            view.Host.SetParent(Host);
            var renderer = view.Host.Add(new ButtonItemRenderer(view));
            renderer.Model = new ButtonItemModel(button.Type, button.Color, button.Score, button.Title, button.Shape, button.Sound);
            Buttons.Add(renderer);
        }
    }
}
