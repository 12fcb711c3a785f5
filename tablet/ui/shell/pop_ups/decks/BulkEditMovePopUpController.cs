using System;
using System.Collections.Generic;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;

/// <summary>Asks for the deck that the chosen players go to. Its result is that deck, or null.</summary>
public sealed class BulkEditMovePopUpController : UIPopUpController
{
    private OnDeckUsersFilterType? _result;

    /// <summary>Their ids are decks.</summary>
    public IReadOnlyList<ButtonWithId> MoveToDeckButtons { get; set; } = [];

    public override object? Result => _result;

    public sealed class Params(params OnDeckUsersFilterType[] availableOnDecks)
    {
        public OnDeckUsersFilterType[] AvailableOnDecks { get; } = availableOnDecks;
    }

    /// <summary>Closes without a choice.</summary>
    public void Terminate() => Close();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var decks = ((Params)args[0]!).AvailableOnDecks;
        foreach (var button in MoveToDeckButtons)
        {
            button.Host.Active = Array.IndexOf(decks, (OnDeckUsersFilterType)button.Id) >= 0;
            Listen(button.Clicked, OnDeckClicked);
        }
    }

    private void OnDeckClicked(int deckId)
    {
        _result = (OnDeckUsersFilterType)deckId;
        Close();
    }
}
