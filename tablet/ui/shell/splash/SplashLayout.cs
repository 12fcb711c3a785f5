/*
 * Lays out the splash screen; the scene and the gallery sample share Picture, so a change to it
 * shows in both.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class SplashLayout
{
    [Scene("Splash")]
    private static SceneObject Splash() => Screen<SplashSceneController>(_ => { }, Picture());

    internal static SceneObject Picture() => Middle(
        Label("Zorvex", TextStyle.DisplayM),
        Caption($"{AppConfig.ProjectName} {AppConfig.AppFullVersion}"),
        Gap(Space.L),
        Spinner());
}
