namespace Trevano.UI.Controls;

/// <summary>Says what a <see cref="TrvList"/> shows.</summary>
public interface ITrvListController
{
    /// <summary>The filled row of an index: <see cref="TrvList.DequeueRow"/> may give one to use again, else make one.</summary>
    TrvComponent GetListRow(TrvList list, int rowIndex);

    float GetListRowHeight(TrvList list);

    int GetListRowCount();
}
