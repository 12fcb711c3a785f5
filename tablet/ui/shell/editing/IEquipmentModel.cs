namespace Zorvex.CorranCustomer.UI;

/// <summary>The model of a screen on which guns are promised to players.</summary>
public interface IEquipmentModel
{
    EquipmentPlan Equipment { get; }

    /// <summary>There while the changes are on their way to the arena.</summary>
    ProgressInfo? Progress { get; }

    void SetChangedAndCommit();
}
