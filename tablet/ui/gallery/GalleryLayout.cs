using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Every widget in every state, to look at and to try.</summary>
internal static class GalleryLayout
{
    private static readonly (string Name, Func<SceneObject> Make)[] Pages =
    [
        ("Buttons", ButtonsPage.Make), ("Controls", ControlsPage.Make), ("Fields", FieldsPage.Make), ("Lists", ListsPage.Make),
        ("Alerts", MessagesPage.Make), ("Texts", TextsPage.Make), ("Icons", IconsPage.Make), ("Framework", FrameworkLayout.MakePage),
    ];

    [Scene("Gallery")]
    private static SceneObject Gallery()
    {
        var tabs = Array.ConvertAll(Pages, static page => Tab(page.Name));
        var pages = Array.ConvertAll(Pages, static page => page.Make());
        return Screen<GalleryController>(c => (c.Tabs, c.Pages) = (tabs, pages),
            Header("Gallery"),
            Tabs([.. tabs]),
            Layers(pages).FillHeight());
    }

    [Sample("gallery-buttons")] private static void Buttons(StageDriver driver) => Show(driver, 0);
    [Sample("gallery-controls")] private static void Controls(StageDriver driver) => Show(driver, 1);
    [Sample("gallery-fields")] private static void Fields(StageDriver driver) => Show(driver, 2);
    [Sample("gallery-open-list")]
    private static void OpenList(StageDriver driver)
    {
        Show(driver, 2);
        driver.Frames(2);
        var choice = driver.Stage.FindByName("game type")!.Get<Dropdown>()!;
        choice.Value = 7;
        choice.Open();
    }

    [Sample("gallery-lists")] private static void Lists(StageDriver driver) => Show(driver, 3);
    [Sample("gallery-messages")] private static void Messages(StageDriver driver) => Show(driver, 4);
    [Sample("gallery-texts")] private static void Texts(StageDriver driver) => Show(driver, 5);
    [Sample("gallery-icons")] private static void Icons(StageDriver driver) => Show(driver, 6);

    private static void Show(StageDriver driver, int page)
    {
        driver.Show("Gallery");
        driver.Stage.Find<GalleryController>()!.Show(page);
    }
}
