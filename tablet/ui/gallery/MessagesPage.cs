/*
 * Shows notifications, empty and loading cards, and buttons that open two kinds of pop-up. Closing
 * gives a message its way out: any of its buttons destroys it. The pop-ups are also templates, so
 * the samples can show them without a tap.
 */
using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class MessagesPage
{
    public static SceneObject Make() => Column(Space.M,
        Section("Notifications"),
        Closing(Info("You got 500 battle coins", out var info), info),
        Closing(Warning("Two guns are not connected", out var warning), warning),
        Closing(Alert("You have less than 500 battle coins", out var alert), alert),
        Section("Empty, loading and offline"),
        Grid(3, Space.M,
            Card(Empty(Icon.Players, "No players here yet")).High(400),
            Card(Loading()).High(400),
            Card(Offline("No connection to corran")).High(400)),
        Section("Pop-ups"),
        Row(Space.M, Opening("Dialog", Question), Opening("Sheet", Choice)));

    /// <summary>
    /// Returns the message itself, so it can wrap a widget inside a layout. The buttons come as a
    /// span and are read at once; the handlers hold only the message.
    /// </summary>
    private static SceneObject Closing(SceneObject message, params ReadOnlySpan<Button> buttons)
    {
        foreach (var button in buttons) button.Clicked.Add(message.Destroy);
        return message;
    }

    /// <summary>
    /// Takes the method and not a finished pop-up, because closing destroys the object and each tap
    /// needs a new one.
    /// </summary>
    private static Button Opening(string name, Func<SceneObject> popUp)
    {
        var button = Secondary(name);
        button.Clicked.Add(() => Stage.Current.Add(popUp()));
        return button;
    }

    [Template("Gallery/Dialog")]
    private static SceneObject Question()
    {
        var (cancel, ok) = (Secondary("Cancel"), Primary("Ok"));
        // The glass is part of the pop-up that Closing destroys, so it goes away together with the
        // dialog. Both buttons do the same here, as no answer is read.
        return Closing(
            PopUp(Glass(), Dialog(Title("Info"), Body("Are you sure you want to exit the admin menu?"), cancel, ok)), cancel, ok);
    }

    [Template("Gallery/Sheet")]
    private static SceneObject Choice()
    {
        var (close, cancel, assign) = (IconButton(Icon.Close), Quiet("Cancel"), Primary("Assign"));
        // Close, cancel and assign all just remove the sheet.
        return Closing(PopUp(Glass(), Sheet(Title("Choose a gun"), close, Empty(Icon.Gun, "No guns here yet"), cancel, assign)),
            close, cancel, assign);
    }

    [Sample("gallery-dialog")] private static void ShowDialog(StageDriver driver) => Show(driver, "Gallery/Dialog");
    [Sample("gallery-sheet")] private static void ShowSheet(StageDriver driver) => Show(driver, "Gallery/Sheet");

    /// <summary>
    /// Loads the gallery first, so that the pop-up has a screen behind it.
    /// </summary>
    private static void Show(StageDriver driver, string template)
    {
        driver.Show("Gallery");
        driver.ShowTemplate(template);
    }
}
