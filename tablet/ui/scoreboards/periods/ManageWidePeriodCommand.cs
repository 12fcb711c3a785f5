/*
 * Lets a week or month be chosen through one dropdown: the arrows only move its position, and each
 * change of position ends in OnChosen. There the position becomes a date, the subclass makes a
 * Period of that date, and ChoosePeriod stores it and loads its rows. HasPeriods must be true
 * before InitView runs, since the dropdown model is taken there as not null.
 */
using System;
using System.Linq;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A week or a month is chosen with the arrows or from a list.</summary>
public abstract class ManageWidePeriodCommand : ManagePeriodsCommand
{
    private const string InvalidPeriodErrorMessage = "Selected period is out of available range";

    private DropdownLeaderBoardModel _dropdownModel = null!;

    protected override bool HasPeriods => GetDropdownModel() is not null;

    private Dropdown Choice => View.WeeklyMonthDropdown;

    protected abstract DropdownLeaderBoardModel? GetDropdownModel();

    /// <summary>From the first day of a period.</summary>
    protected abstract Period CalculatePeriod(DateTime date);

    protected override void InitView()
    {
        base.InitView();
        _dropdownModel = GetDropdownModel()!;
        var titles = _dropdownModel.TitlesResolver;
        Choice.SetOptions(titles.GetSortedTitles().Select(static title => new DropdownOption(title)));
        Choice.Value = titles.GetIndex(_dropdownModel.SelectedDate);
        Choice.Interactable = true;
        Listen(Choice.ValueChanged, OnChosen);
        // The value was set before the listener was added, so the first period is chosen by hand.
        OnChosen(Choice.Value);
    }

    /// <summary>
    /// Newer periods have lower positions: from 2 the next one is 1, and 0 has none after it.
    /// </summary>
    protected override void NextPeriod() => TryChoose(Choice.Value - 1);

    protected override void PreviousPeriod() => TryChoose(Choice.Value + 1);

    private bool IsListed(int position) => position >= 0 && position < Choice.Options.Count;

    private void TryChoose(int position)
    {
        if (IsListed(position)) Choice.Value = position;
        else ShowWarningAndDisableStart(InvalidPeriodErrorMessage);
    }

    private void OnChosen(int position)
    {
        _dropdownModel.SelectDate(position);
        Model.OlderDate = position > 0 ? _dropdownModel.SelectedDate : null;
        ChoosePeriod(CalculatePeriod(_dropdownModel.SelectedDate));
        // The caption is read from Model.Period, so ChoosePeriod has to come first.
        Choice.Caption = GetPeriodText();
        View.NextPeriod.Interactable = IsListed(position - 1);
        View.PreviousPeriod.Interactable = IsListed(position + 1);
    }
}
