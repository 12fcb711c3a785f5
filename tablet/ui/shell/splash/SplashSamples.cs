/*
 * Shows the splash picture without its scene controller, so no sign-in screen loads.
 */
using Engine;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class SplashSamples
{
    [Sample("splash", SampleShapes.Portrait)]
    private static void Show(StageDriver driver) => driver.Stage.Add(Screen(SplashLayout.Picture()));
}
