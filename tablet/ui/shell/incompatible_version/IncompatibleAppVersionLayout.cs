/*
 * Builds the screen of an outdated application, a warning sign above a heading whose text the
 * scene controller replaces with one naming the lowest compatible version once it gets its input.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class IncompatibleAppVersionLayout
{
    [Scene("IncompatibleAppVersion")]
    private static SceneObject IncompatibleAppVersion()
    {
        var view = new IncompatibleAppVersionSceneView();
        return Screen<IncompatibleAppVersionSceneController>(c => c.View = view,
            Middle(
                Sign(Icon.Warning, Measure.IconXl, Theme.Warning),
                Gap(Space.L),
                view.DescriptionText = Heading("Application is outdated. Please update.").Centered().Lines(6))).With(view);
    }
}
