using System;
using System.Linq;
using Engine;
using Engine.Window;

namespace Vorbelkantis;

internal static class Program
{
    private const string FirstScene = "Splash", GalleryScene = "Gallery";

    private static int Main(string[] arguments)
    {
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(typeof(Program).Assembly);
        using var stage = new Stage();
        try
        {
            using var window = new StageWindow(stage, "Vorbelkantis");
            stage.Scenes.Load(arguments.Contains("--gallery") || !Layouts.SceneNames.Contains(FirstScene) ? GalleryScene : FirstScene);
            window.Run();
            return 0;
        }
        catch (NoDisplayException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }
}
