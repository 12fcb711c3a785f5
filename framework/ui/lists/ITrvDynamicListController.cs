using Trevano.Core;

namespace Trevano.UI.Controls;

/// <summary>Says what a <see cref="TrvDynamicList"/> shows.</summary>
public interface ITrvDynamicListController
{
    /// <summary>The filled row of an index: <see cref="TrvDynamicList.DequeueRow"/> may give one to use again, else make one.</summary>
    TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex);

    int GetListRowCount();
}
