using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class MessagesPage
{
    public static SceneObject Make() => Column(Space.M,
        Section("Notifications"),
        Info("You got 500 battle coins", out _),
        Warning("Two guns are not connected", out _),
        Alert("You have less than 500 battle coins", out _),
        Section("Empty, loading and offline"),
        Grid(3, Space.M,
            Card(Empty(Icon.Players, "No players here yet")).High(400),
            Card(Loading()).High(400),
            Card(Offline("No connection to corran")).High(400)));

    [Template("Gallery/Dialog")]
    private static SceneObject Question() => PopUp(
        Glass(),
        Dialog(Title("Info"), Body("Are you sure you want to exit the admin menu?"), Secondary("Cancel"), Primary("Ok")));

    [Template("Gallery/Sheet")]
    private static SceneObject Choice() => PopUp(
        Glass(),
        Sheet(Title("Choose a gun"), IconButton(Icon.Close), Empty(Icon.Gun, "No guns here yet"), Quiet("Cancel"), Primary("Assign")));

    [Sample("gallery-dialog")] private static void ShowDialog(StageDriver driver) => Show(driver, "Gallery/Dialog");
    [Sample("gallery-sheet")] private static void ShowSheet(StageDriver driver) => Show(driver, "Gallery/Sheet");

    private static void Show(StageDriver driver, string template)
    {
        driver.Show("Gallery");
        driver.ShowTemplate(template);
    }
}
