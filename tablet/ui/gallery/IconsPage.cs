/*
 * Shows each icon of Icon.All above its name, so a new icon there appears here by itself.
 */
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class IconsPage
{
    public static SceneObject Make() => Scroll(Space.M, Grid(6, 9, Space.Xs,
        [.. Icon.All.Select(static icon => Column(Space.Xs, Kit.Row(0, Sign(icon, Measure.IconL)), Caption(icon.Name)))]));
}
