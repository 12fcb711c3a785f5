/*
 * Merges the clicks of the deck buttons into one signal that carries the id. A press does not move
 * the choice by itself: the owner hears ButtonClicked and calls SelectTab.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A tab for each deck. The tab of the deck on show cannot be pressed.</summary>
public sealed class OnDeckTabsComponent : TrvComponent
{
    /// <summary>
    /// Built on first use and then kept; two buttons with the same id make that throw.
    /// </summary>
    private Dictionary<int, ButtonWithId>? _buttonsMap;

    public Signal<int> ButtonClicked { get; } = new();

    public ButtonWithId[] Buttons { get; set; } = [];

    /// <summary>The tabs by their ids.</summary>
    public IReadOnlyDictionary<int, ButtonWithId> ButtonsMap => _buttonsMap ??= Buttons.ToDictionary(static button => button.Id);

    public void SelectTab(int tabId)
    {
        foreach (var button in Buttons)
        {
            // The cast requires that each entry wraps a TabButton.
            var tab = (TabButton)button.Button;
            tab.IsChosen = button.Id == tabId;
            tab.Interactable = !tab.IsChosen;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var button in Buttons) Listen(button.Clicked, OnClicked);
    }

    private void OnClicked(int id) => ButtonClicked.Raise(id);
}
