/*
 * Shows a list of 25,000 rows whose making and filling are separate: MakeRow builds a row with
 * empty texts, and BindRow writes the texts for its current index.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class ListsPage
{
    private sealed class Row(SceneObject root, Text name, Text caption) : RowHolder(root)
    {
        public void Show(int index)
        {
            // The index counts from zero and the names from one, so index 0 reads Player 1.
            name.Value = $"Player {index + 1}";
            caption.Value = $"Number {index + 1} of the list";
        }
    }

    public static SceneObject Make()
    {
        var list = List(200);
        list.Spacing = 12;
        list.MakeRow = static _ =>
        {
            var (name, caption) = (Heading(""), Caption(""));
            return new Row(ListRow(Avatar(160), TwoLines(name, caption), IconButton(Icon.GunFlash)), name, caption);
        };
        list.BindRow = static row => ((Row)row).Show(row.ItemIndex);
        // Comes after both callbacks are set, so they are there when the list needs rows.
        list.Reset(25000);
        return Column(Space.M, Section("25,000 rows"), list);
    }
}
