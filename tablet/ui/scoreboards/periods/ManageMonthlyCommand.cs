using System;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A month runs from the reset of its first day to that of the next month's.</summary>
public sealed class ManageMonthlyCommand : ManageWidePeriodCommand
{
    protected override ScoreboardType Type => ScoreboardType.MonthlyLeaderBoard;

    protected override DropdownLeaderBoardModel? GetDropdownModel() => Model.MonthlyDropdownLeaderBoardModel;

    protected override Period CalculatePeriod(DateTime date) => new(date + ResetOffset, date.AddMonths(1) + ResetOffset);
}
