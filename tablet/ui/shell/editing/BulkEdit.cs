using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;
using Zorvex.CorranCustomer.UI.PopUps.UpsellPackageSelection;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Selects players of a list, and moves or deletes them or gives them a package in one go. The screen says what each of these means
/// for one player. The selection, the listeners and the pop-ups end with the lifetime.
/// </summary>
public sealed class BulkEdit
{
    private readonly Lifetime _lifetime;

    /// <summary>The last row of each player who was selected at some time.</summary>
    private readonly Dictionary<int, PlayerProxy> _touched = [];
    private Button[] _actions = [];

    public BulkEdit(Lifetime lifetime)
    {
        _lifetime = lifetime;
        // rows out of sight are not drawn again, and would come up selected in the next bulk edit
        lifetime.AtEnd(() => Select([.. _touched.Values], null));
    }

    /// <summary>The players on the list right now; those that a search hides are never acted on.</summary>
    public required Func<IEnumerable<PlayerProxyWithUpsells>> Rows { private get; init; }

    /// <summary>Is not offered as a place to move to.</summary>
    public OnDeckUsersFilterType? ShownDeck { private get; init; }

    /// <summary>Makes the changes to all the players, and shows them afterwards.</summary>
    public required Action<Action> ChangeTogether { private get; init; }

    /// <summary>With the id of the deck.</summary>
    public required Action<PlayerProxyWithUpsells, int> Move { private get; init; }

    /// <summary>With the id of the package.</summary>
    public required Action<PlayerProxyWithUpsells, int> GivePackage { private get; init; }

    public required Action<PlayerProxyWithUpsells> Delete { private get; init; }

    /// <summary>Follows an action. A pop-up that is closed without a choice is none.</summary>
    public required Action Done { private get; init; }

    /// <summary>For a row that is about to show the player: it gets a box, ticked if it was.</summary>
    public static void MakeSelectable(PlayerProxy player)
    {
        player.IsSelected ??= false;
        player.IsExtended = false;
    }

    /// <summary>While players are selected the screen has no Back, so the back key presses Cancel.</summary>
    public static void OfferCancel(Lifetime lifetime, Button cancel, Action leave)
    {
        lifetime.Listen(cancel.Clicked, leave);
        lifetime.AtEnd(cancel.Host.Add(new BackAction(cancel.Click)).Destroy);
    }

    /// <summary>Puts the three actions on their buttons, which are usable while somebody is selected.</summary>
    public void OfferActions(Button move, Button upsells, Button delete)
    {
        _actions = [move, upsells, delete];
        _lifetime.Listen(move.Clicked, OnBtnMoveClicked);
        _lifetime.Listen(upsells.Clicked, OnBtnUpsellsClicked);
        _lifetime.Listen(delete.Clicked, OnBtnDeleteClicked);
        UpdateButtonsState();
    }

    /// <summary>Shows the select-all row in place of the list's header.</summary>
    public void OfferSelectAll(SceneObject selectAllRow, SceneObject header)
    {
        var toggle = selectAllRow.GetInChildren<Toggle>(includeInactive: true)!;
        toggle.SetWithoutNotify(false);
        _lifetime.Listen(toggle.ValueChanged, OnTglSelectAllChanged);
        (selectAllRow.Active, header.Active) = (true, false);
        _lifetime.AtEnd(() => (selectAllRow.Active, header.Active) = (false, true));
    }

    /// <summary>The box of a player's row was pressed.</summary>
    public void Flip(PlayerProxy player) => Select([player], player.IsSelected != true);

    /// <summary>For when the list has changed: the selected players may have left it.</summary>
    public void UpdateButtonsState()
    {
        if (_lifetime.HasEnded) return;
        // the arena has put a selected player elsewhere, which gives him a new row
        PlayerProxy[] moved = [.. Rows().Where(row =>
            _touched.TryGetValue(row.Id, out var last) && !ReferenceEquals(last, row) && IsSelected(last))];
        if (moved.Length > 0)
        {
            Select(moved, true);
            return;
        }

        var hasSelection = Rows().Any(IsSelected);
        foreach (var button in _actions) button.MakeInteractable(hasSelection);
    }

    private static bool IsSelected(PlayerProxy player) => player.IsSelected == true;

    private void Select(PlayerProxy[] players, bool? isSelected)
    {
        foreach (var player in players)
        {
            _touched[player.Id] = player;
            player.IsSelected = isSelected;
            player.SetChanged();
        }
        UpdateButtonsState();
    }

    private void OnTglSelectAllChanged(bool isOn) => Select([.. Rows()], isOn);

    private void OnBtnDeleteClicked() => ActOnSelected(Delete);

    private void OnBtnMoveClicked()
    {
        var decks = OnDeckExtensions.OnDeckMap.Select(static deck => deck.Value).Where(deck => deck != ShownDeck);
        _lifetime.Open<BulkEditMovePopUpController>(OnMovePopUpClosed, new BulkEditMovePopUpController.Params([.. decks]));
    }

    private void OnMovePopUpClosed(BulkEditMovePopUpController popUp)
    {
        if (popUp.Result is OnDeckUsersFilterType deck) ActOnSelected(player => Move(player, (int)deck));
    }

    private void OnBtnUpsellsClicked() => _lifetime.Open<UpsellPackageSelectionPopUpController>(OnUpsellPackageSelectionPopUpClosed);

    private void OnUpsellPackageSelectionPopUpClosed(UpsellPackageSelectionPopUpController popUp)
    {
        if (popUp.Result is int packageId) ActOnSelected(player => GivePackage(player, packageId));
    }

    private void ActOnSelected(Action<PlayerProxyWithUpsells> action)
    {
        // the action changes the list
        var players = Rows().Where(IsSelected).ToList();
        ChangeTogether(() => players.ForEach(action));
        Done();
    }
}
