using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>What a person does at a screen, and what he waits for there.</summary>
internal static class Hands
{
    public static void Await(this StageDriver driver, string text, double speed = 1) => driver.Await(() => driver.Shows(text), speed);

    public static void Await<T>(this StageDriver driver) where T : UISceneController => driver.Await(static () => UIManager.CurrentSceneController is T);

    public static void AwaitButton(this StageDriver driver, string name, double speed = 1)
    {
        driver.Await(() => driver.Shows(name) && driver.CanTap(name), speed);
        // a screen that has just come still has to find its size
        driver.Frames(2);
    }

    public static void TapWhenReady(this StageDriver driver, string button)
    {
        driver.AwaitButton(button);
        driver.Tap(button);
    }

    public static bool CanTap(this StageDriver driver, string button) => driver.Find<Button>(button).IsInteractable;

    /// <summary>Puts a text in the place of what stands in a field.</summary>
    public static void Retype(this StageDriver driver, string field, string text)
    {
        driver.Tap(field);
        driver.Press(Key.A, KeyModifiers.Control);
        driver.Press(Key.Delete);
        driver.Type(text);
    }

    /// <summary>Opens the list that shows one thing and takes another from it.</summary>
    public static void Choose(this StageDriver driver, string shown, string wanted)
    {
        driver.Await(shown);
        driver.Tap(shown);
        driver.Frames(3);
        driver.Tap(wanted);
        driver.Frames(3);
    }

    public static void CloseWarning(this StageDriver driver, string text)
    {
        // some come only after a long time without an answer
        driver.Await(text, speed: 5);
        driver.Tap("OK");
    }
}
