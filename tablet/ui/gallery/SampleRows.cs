using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;

namespace Vorbelkantis.UI.Gallery;

/// <summary>A row of the two long lists.</summary>
internal sealed class SampleRow : TrvComponent
{
    public Text Title { get; set; } = null!;
}

/// <summary>Fills the two long lists; in the one for rows of any height every third is higher.</summary>
internal sealed class SampleRows(int count) : ITrvListController, ITrvDynamicListController
{
    public const float RowHeight = 160;

    public int GetListRowCount() => count;

    public float GetListRowHeight(TrvList list) => RowHeight;

    public TrvComponent GetListRow(TrvList list, int rowIndex) => Fill(list.DequeueRow(), rowIndex);

    public TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex)
    {
        var row = Fill(list.DequeueRow(), rowIndex);
        row.High(rowIndex % 3 == 0 ? RowHeight * 1.5f : RowHeight);
        return row;
    }

    private static SampleRow Fill(TrvBehaviour? known, int index)
    {
        var row = known as SampleRow ?? TemplateFactory.CreateInstance<SampleRow>()!;
        row.Title.Value = $"Row {index + 1}";
        return row;
    }
}
