using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class IncompatibleAppVersionLayout
{
    [Scene("IncompatibleAppVersion")]
    private static SceneObject IncompatibleAppVersion()
    {
        var description = Heading("Application is outdated. Please update.").Centered().Lines(6);
        var view = new IncompatibleAppVersionSceneView { DescriptionText = description };
        return Screen<IncompatibleAppVersionSceneController>(c => c.View = view,
            Middle(Sign(Icon.Warning, Measure.IconXl, Theme.Warning), Gap(Space.L), description).With(view));
    }
}
