using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    /// <summary>Shares its place with the list's header during a bulk edit; its box stands over those of the rows.</summary>
    public static SceneObject SelectAllRow() =>
        Row(0, Checkbox("Select all")).Padded(new Padding(Space.Xl, 0)).Named("select all").Hidden();

    public static Button BulkEditButton() => Secondary(Icon.Edit, "Bulk edit").Large();

    public static Button DeleteButton() => Danger(Icon.Trash, "Delete").Large();

    public static Button UpsellsButton() => Secondary(Icon.Package, "Upsells").Large();

    public static Button MoveToButton() => Primary(Icon.Move, "Move to").Large();

    /// <summary>The bottom bar of a list whose changes are sent together; their progress runs along its upper edge.</summary>
    public static SceneObject ApplyBar(Slider progress, params ReadOnlySpan<SceneObject> parts)
    {
        var bar = BottomBar(parts);
        var place = progress.Hidden().Over().Rect;
        (place.AnchorMin, place.Pivot, place.SizeDelta) = (new(0, 1), new(0.5f, 1), new(0, 16));
        progress.Host.SetParent(bar);
        return bar;
    }
}
