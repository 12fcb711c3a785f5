/*
 * Picks from the command line what to run, and returns 0 for success and 1 for a refusal or
 * failure. The tablet first checks its settings and chooses its folders, then registers the
 * layouts and opens the window. The gallery and the screen drawing go through WithSamples, which
 * registers the layouts and refuses when the gallery scene is not among them. Tablet and gallery
 * share Show, which owns the stage and the window.
 */
using System;
using System.Linq;
using Engine;
using Engine.Window;
using Zorvex.CorranCustomer;

namespace Vorbelkantis;

internal static class Program
{
    private const string FirstScene = "Splash", GalleryScene = "Gallery", ScreensFolder = "out/screens";
    private const string Fullscreen = "--fullscreen", Gallery = "--gallery";

    private static string Usage => $"""
        usage: vorbelkantis [--fullscreen]               the tablet; F11 fills the screen or leaves it
               vorbelkantis --help | --version
        Only in a build with samples:
               vorbelkantis --gallery                    every widget
               vorbelkantis --screens [FOLDER [WORD]]    draws every screen to PNG files
        Settings: {DeploymentSettings.FileInDataFolder}, or else the nearest file of that name above the program.
        The log goes to standard error.
        """;

    /// <summary>
    /// The order of the cases matters. --help and --version count only when they stand alone, and
    /// --screens only in first place, where its free words must be taken before the check for
    /// unknown arguments. So "--help --fullscreen" is refused with the usage, while --gallery and
    /// --fullscreen may come in either order.
    /// </summary>
    private static int Main(string[] arguments) => arguments switch
    {
        ["--help"] => Say(Usage),
        ["--version"] => Say($"{AppConfig.ProjectName} {AppConfig.AppFullVersion}"),
        ["--screens", .. var rest] => SaveScreens(rest.ElementAtOrDefault(0) ?? ScreensFolder, rest.ElementAtOrDefault(1) ?? ""),
        _ when arguments.Except([Fullscreen, Gallery]).Any() => Refuse(Usage),
        _ when arguments.Contains(Gallery) => ShowGallery(arguments.Contains(Fullscreen)),
        _ => ShowTablet(arguments.Contains(Fullscreen)),
    };

    private static int ShowTablet(bool isFullscreen)
    {
        // Comes before the settings are used below, so that faults are reported together and not
        // met halfway through the start.
        if (SettingsCheck.FindFaults(DeploymentSettings.FindFile()) is [_, ..] faults)
            return Refuse([.. faults, "settings.example.json shows every setting."]);
        // A folder from the settings replaces the usual one; only without it is the usual one
        // tested for writing here.
        if (DeploymentSettings.Current.DataFolder is { Length: > 0 } folder) Folders.PersistentData = folder;
        else if (!SettingsCheck.CanKeepData(Folders.UsualData))
            return Refuse($"The folder {Folders.UsualData} can not be written to. The setting DataFolder names another one.");
        if (DeploymentSettings.Current.AlbumFolder is { Length: > 0 } album) Folders.Pictures = album;
        AddLayouts();
        return Show(FirstScene, isFullscreen);
    }

    /// <summary>
    /// Leaves out the settings check and the choice of folders that ShowTablet makes.
    /// </summary>
    private static int ShowGallery(bool isFullscreen) => WithSamples(() => Show(GalleryScene, isFullscreen));

    /// <summary>Draws every screen that has sample data into a folder; with a word only those whose name contains it.</summary>
    private static int SaveScreens(string folder, string only) => WithSamples(() =>
    {
        // every sample starts the program, which has nothing new to say about that
        Log.Sink = static entry => { if (entry.Kind != LogKind.Information) Log.ToConsole(entry); };
        return Samples.SaveAll(typeof(Program).Assembly, folder, Console.WriteLine, only) == 0 ? 0 : 1;
    });

    private static int WithSamples(Func<int> use)
    {
        AddLayouts();
        // The layouts must be added first, as the scene names show whether the samples were built
        // in.
        return Layouts.SceneNames.Contains(GalleryScene) ? use() : Refuse("This program was built without samples and gallery.");
    }

    private static void AddLayouts()
    {
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(typeof(Program).Assembly);
    }

    private static int Show(string scene, bool isFullscreen)
    {
        // Declared before the window, so it is disposed after the window that draws it.
        using var stage = new Stage();
        try
        {
            using var window = new StageWindow(stage, AppConfig.ProjectName) { Painter = new Renderer(stage).Draw };
            if (isFullscreen) window.IsFullscreen = true;
            // The pretend cameras step in only when the device has none, and before the scene
            // loads, so that it can find them.
            if (DeploymentSettings.Current.PretendCameraFolder is { Length: > 0 } pictures && Device.Cameras.Devices.Count == 0)
                Device.Cameras = new FolderCameras(pictures);
            stage.Scenes.Load(scene);
            window.Run();
            return 0;
        }
        catch (NoDisplayException exception)
        {
            return Refuse(exception.Message);
        }
    }

    private static int Say(string text)
    {
        Console.WriteLine(text);
        return 0;
    }

    /// <summary>
    /// Writes to standard error and returns the exit code 1, so a caller can refuse and return in
    /// one step.
    /// </summary>
    private static int Refuse(params string[] lines)
    {
        foreach (var line in lines) Console.Error.WriteLine(line);
        return 1;
    }
}
