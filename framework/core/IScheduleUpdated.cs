namespace Trevano.Core;

/// <summary>Something the <see cref="ScheduleUpdateManager"/> can call.</summary>
public interface IScheduleUpdated;
