using System;
using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The period that the operator chose, with the first page that the builder loaded of it.</summary>
public sealed class DateLeaderboarScenedModel(ScoreboardType type, bool autoScrollEnabled, DateLeaderboardModel model)
    : LeaderboardModel(type, autoScrollEnabled)
{
    public DateTime EndPeriodDate { get; } = model.Period!.End;
    public string SelectedPeriodTitle { get; } = model.SelectedPeriodTitle ?? "";
    public int FetchedItemsCount { get; } = model.FetchedDataItemsCount;
    public IReadOnlyList<PeriodLeaderboardPlayerItemModel> PlayersData { get; } = model.PlayersData;

    public bool IsCurrentPeriod() => EndPeriodDate.Date >= Clock.Now.Date;
}
