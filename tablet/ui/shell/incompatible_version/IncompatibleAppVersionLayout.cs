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
        return Screen<IncompatibleAppVersionSceneController>(c => c.DescriptionText = description,
            Middle(Sign(Icon.Warning, 232, Theme.Warning), Gap(Space.L), description));
    }

    [Sample("incompatible-version", SampleShapes.Portrait)]
    private static void Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        UIManager.Load(typeof(IncompatibleAppVersionSceneController), new IncompatibleAppVersionSceneController.InputParams("6.2.0"));
        driver.Frames(4);
    }
}
