/*
 * Builds the gallery from one table of page names and factory methods, and holds the samples that
 * show its pages. Gallery makes the tabs and all pages at once and gives both to
 * GalleryController, which then switches between them. The samples go through Show, which loads
 * the scene and picks a page by its name; some go on to open a list, press the palette or pick a
 * picture.
 */
using System;
using System.IO;
using System.Numerics;
using System.Threading;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Every widget in every state, to look at and to try.</summary>
internal static class GalleryLayout
{
    /// <summary>
    /// One entry gives both the tab and its page, so their indexes always agree. The samples look
    /// pages up by these names.
    /// </summary>
    private static readonly (string Name, Func<SceneObject> Make)[] Pages =
    [
        ("Buttons", ButtonsPage.Make),
        ("Controls", ControlsPage.Make),
        ("Fields", FieldsPage.Make),
        ("Players", PlayersPage.Make),
        ("Alerts", MessagesPage.Make),
        ("Texts", TextsPage.Make),
        ("Icons", IconsPage.Make),
        ("Framework", FrameworkLayout.MakePage),
    ];

    [Scene("Gallery")]
    private static SceneObject Gallery()
    {
        var tabs = Array.ConvertAll(Pages, static page => Tab(page.Name));
        var pages = Array.ConvertAll(Pages, static page => page.Make());
        return Screen<GalleryController>(c => (c.Tabs, c.Pages) = (tabs, pages),
            Header("Gallery"),
            Grid(4, 8, Space.Xs, [.. tabs]),
            Layers(pages).FillHeight());
    }

    [Sample("gallery-buttons")] private static void Buttons(StageDriver driver) => Show(driver, "Buttons");
    [Sample("gallery-controls")] private static void Controls(StageDriver driver) => Show(driver, "Controls");
    [Sample("gallery-fields")] private static void Fields(StageDriver driver) => Show(driver, "Fields");
    [Sample("gallery-open-list")]
    private static void OpenList(StageDriver driver)
    {
        Show(driver, "Fields");
        // The page has just been made active, so it gets two frames before its drop-down is used.
        driver.Frames(2);
        var choice = driver.Stage.FindByName("game type")!.Get<Dropdown>()!;
        choice.Value = 7;
        choice.Open();
    }

    [Sample("gallery-pickers")]
    private static void Pickers(StageDriver driver)
    {
        Show(driver, "Fields");
        driver.Frames(2);
        var palette = driver.Stage.Find<ColorPicker>()!;
        // Scrolls the view around the palette first, because the press below is aimed at a place
        // in the world and has to hit the palette where it then stands.
        palette.Host.GetInParents<ScrollView>()!.NormalizedPosition = Vector2.One;
        driver.Frames();
        // Presses off the centre, 100 to the side and 50 along the other axis, so the chosen
        // colour is not the middle one.
        driver.PressAt(palette.Rect.WorldRect.Center + new Vector2(100, 50));
    }

    [Sample("gallery-album")]
    private static void Album(StageDriver driver)
    {
        // Makes a small album of two folders and one picture, so the picker has both kinds of
        // entries to show.
        var folder = new DirectoryInfo(Path.Combine(SampleFolder.Make(), "Pictures"));
        foreach (var name in (string[])["Birthday", "Holidays"]) folder.CreateSubdirectory(name);
        using (var picture = ColorPicker.MakePalette()) File.WriteAllBytes(
            Path.Combine(folder.FullName, "rainbow.png"), picture.EncodePng());
        // Must be set before the picker opens, or it would list another folder.
        Folders.Pictures = folder.FullName;
        Show(driver, "Fields");
        Device.FilePicker.PickPicture();
        // the folder and the small pictures are read on other threads
        for (var i = 0; i < 50; i++)
        {
            // Fifty rounds of 5 ms give the readers at least a quarter of a second, and the frames
            // between them let finished results appear.
            Thread.Sleep(5);
            driver.Frames();
        }
        // Removed only after the wait, while nothing should still be reading from it.
        folder.Delete(recursive: true);
    }

    [Sample("gallery-players")] private static void Players(StageDriver driver) => Show(driver, "Players");
    [Sample("gallery-alerts")] private static void Alerts(StageDriver driver) => Show(driver, "Alerts");
    [Sample("gallery-texts")] private static void Texts(StageDriver driver) => Show(driver, "Texts");
    [Sample("gallery-icons")] private static void Icons(StageDriver driver) => Show(driver, "Icons");

    /// <summary>
    /// The name must be one from Pages. For any other, FindIndex gives -1, which matches no page.
    /// </summary>
    private static void Show(StageDriver driver, string page)
    {
        driver.Show("Gallery");
        driver.Stage.Find<GalleryController>()!.Show(Array.FindIndex(Pages, p => p.Name == page));
    }
}
