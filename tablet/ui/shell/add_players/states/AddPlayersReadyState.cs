/*
 * Runs the panel once loading has ended. Each change of the search text or the order starts a
 * search, whose result goes into the model and from there to both lists. Ticks by hand, Select all
 * and the number of guests all end in IsSelected on the row models, which is what
 * Controller.AddPlayers hands to the owner. If the register is missing, loading is tried again
 * after a pause.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The operator searches the register and ticks players.</summary>
public sealed class AddPlayersReadyState : AddPlayersState
{
    private static readonly PlayerKind[] Kinds = [PlayerKind.Velkan, PlayerKind.Guest];

    /// <summary>
    /// Holds the running search, so that a newer one or the end of this state can drop it.
    /// </summary>
    private readonly Lifetime _search = new();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(_search.End);
        Listen(View.AddButton.Clicked, Controller.AddPlayers);
        Listen(View.SearchSortControl.SortMenu.ValueChanged, UpdatePlayersList);
        Listen(View.SearchSortControl.SearchInput.ValueChanged, UpdatePlayersList);
        Listen(View.SelectCountButton.Clicked, OnSelectCount);
        Listen(View.CountInputField.Submitted, OnSelectCount);
        foreach (var kind in Kinds)
        {
            Listen(View.SelectAllOf(kind).ValueChanged, isOn => OnSelectionStateChanged(kind, isOn));
            Listen(View.ListOf(kind).PlayerChoosed, () => OnPlayerSelectionChanged(kind));
        }
        foreach (var (index, tab) in View.TabBtnsFilterUsers.Index()) Listen(tab.Clicked, () => UpdateView((PlayerKindFilterType)index));
        // Opens the tab kept in the model, which may come from an interrupted use.
        UpdateView(Model.PlayerKindFilterType);
        ShowRegister();
    }

    private void ShowRegister()
    {
        UpdatePlayersList();
        // Each further load ends in ShowRegister again, so the attempts go on until one clears
        // LacksRegister.
        if (Model.LacksRegister) StartRoutine(RepeatedRequest.AfterPause(() => Run<AddPlayersLoadLiveModelsCommand>(_ => ShowRegister())));
    }

    private void UpdateView(PlayerKindFilterType tab) => View.ShowTab(Model.PlayerKindFilterType = tab);

    /// <summary>The rows stay until the result is there: emptied at each letter, the list would flicker.</summary>
    private void UpdatePlayersList()
    {
        var control = View.SearchSortControl;
        var search = new PlayerModelSortAndFilterCommand.Params(
            control.SearchInput.Value, (PlayersSortType)control.SortMenu.Value, Model.AllPlayerModels);
        // Cleared before the new search starts; otherwise an older one that finishes late could
        // overwrite the newer result.
        _search.Clear();
        _search.Own(ExecuteOn<PlayerModelSortAndFilterCommand>(Host, search), OnDataProcessed, OnDataProcessed);
    }

    private void OnDataProcessed(PlayerModelSortAndFilterCommand search)
    {
        // A search without Items counts as one that found nobody.
        Model.TakeSearchResult(search.Items ?? []);
        // not before the first result: select all and the number of guests would find nobody to tick
        View.ShowLists();
        foreach (var kind in Kinds)
        {
            View.ListOf(kind).UpdateList(Model.FilteredPlayerModels(kind));
            View.SelectAllOf(kind).SetWithoutNotify(AreAllTicked(kind));
        }
    }

    /// <summary>
    /// Reaches only the rows of the latest search: if it found 4 of 50 guests, those 4 change and
    /// the ticks of the other 46 stay.
    /// </summary>
    private void OnSelectionStateChanged(PlayerKind kind, bool isOn) => Tick(kind, Model.FilteredPlayerModels(kind), isOn);

    private void OnSelectCount()
    {
        // An empty field does nothing.
        if (!int.TryParse(View.CountInputField.Value, CultureInfo.InvariantCulture, out var count)) return;
        var unticked = Model.FilteredPlayerModels(PlayerKind.Guest).Where(static guest => !guest.IsSelected);
        // Counts on top of the ticks already there: with 10 guests found, 3 of them ticked, and 5
        // entered, 8 are ticked afterwards. If fewer are left, all of them are taken.
        Tick(PlayerKind.Guest, unticked.Take(count), isOn: true);
    }

    private void Tick(PlayerKind kind, IEnumerable<AddPlayersListItemModel> rows, bool isOn)
    {
        foreach (var row in rows) row.IsSelected = isOn;
        // IsSelected is a plain property that tells nobody of a change, so the rows on show have
        // to be refreshed.
        View.ListOf(kind).List.Refresh();
        OnPlayerSelectionChanged(kind);
    }

    /// <summary>Only the next search turns Select all off: by hand that unticks the whole tab.</summary>
    private void OnPlayerSelectionChanged(PlayerKind kind)
    {
        if (AreAllTicked(kind)) View.SelectAllOf(kind).SetWithoutNotify(true);
    }

    /// <summary>
    /// An empty list counts as not all ticked; TrueForAll alone would say true and turn Select all
    /// on over no players.
    /// </summary>
    private bool AreAllTicked(PlayerKind kind) =>
        Model.FilteredPlayerModels(kind) is [_, ..] found && found.TrueForAll(static row => row.IsSelected);
}
