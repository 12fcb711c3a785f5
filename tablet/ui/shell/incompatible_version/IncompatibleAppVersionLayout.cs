using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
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

    [Sample("incompatible-version", SampleShapes.Portrait)]
    private static void Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        UIManager.Load(typeof(IncompatibleAppVersionSceneController), new IncompatibleAppVersionSceneController.InputParams("6.2.0"));
        driver.Frames(4);
    }
}
