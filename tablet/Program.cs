using System;
using System.Linq;
using Engine;
using Engine.Window;

namespace Vorbelkantis;

internal static class Program
{
    private const string FirstScene = "Splash", GalleryScene = "Gallery", ScreensFolder = "out/screens";

    private static int Main(string[] arguments)
    {
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(typeof(Program).Assembly);
        var isGallery = arguments.Contains("--gallery");
        if ((isGallery || arguments is ["--screens", ..]) && !Layouts.SceneNames.Contains(GalleryScene))
        {
            Console.Error.WriteLine("This program was built without samples and gallery.");
            return 1;
        }
        if (arguments is ["--screens", ..]) return SaveScreens(arguments.ElementAtOrDefault(1) ?? ScreensFolder, arguments.ElementAtOrDefault(2) ?? "");
        if (!isGallery && SettingsCheck.FindFaults(DeploymentSettings.FindFile()) is [_, ..] faults)
        {
            foreach (var fault in faults) Console.Error.WriteLine(fault);
            Console.Error.WriteLine("The README says how to set the tablet up.");
            return 1;
        }

        if (DeploymentSettings.Current.DataFolder is { Length: > 0 } folder) Folders.PersistentData = folder;
        using var stage = new Stage();
        try
        {
            using var window = new StageWindow(stage, "Vorbelkantis") { Painter = new Renderer(stage).Draw };
            stage.Scenes.Load(isGallery ? GalleryScene : FirstScene);
            window.Run();
            return 0;
        }
        catch (NoDisplayException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    /// <summary>Draws every screen that has sample data into a folder; with a word only those whose name contains it.</summary>
    private static int SaveScreens(string folder, string only)
    {
        // every sample starts the program, which has nothing new to say about that
        Log.Sink = static entry => { if (entry.Kind != LogKind.Information) Log.ToConsole(entry); };
        return Samples.SaveAll(typeof(Program).Assembly, folder, Console.WriteLine, only) == 0 ? 0 : 1;
    }
}
