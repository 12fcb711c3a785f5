using System;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A week runs from the reset of one Monday to that of the next.</summary>
public sealed class ManageWeeklyCommand : ManageWidePeriodCommand
{
    protected override ScoreboardType Type => ScoreboardType.WeeklyLeaderBoard;

    protected override DropdownLeaderBoardModel? GetDropdownModel() => Model.WeeklyDropdownLeaderBoardModel;

    protected override Period CalculatePeriod(DateTime date) => new(date + ResetOffset, date.EndOfWeek(DayOfWeek.Monday) + ResetOffset);
}
