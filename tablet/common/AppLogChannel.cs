/*
 * Sorts the application's log messages by subject; the cloud client has its own enum.
 */
namespace Zorvex.CorranCustomer;

/// <summary>The application's log channels.</summary>
public enum AppLogChannel
{
    Exceptions, General, Configs, Test, Scene, Corran, GameController, GameBrowser, ScoreboardBrowser, Scoreboard, Admin,
    UI, Facebook, AvatarManager, Barcodes, Armory, Weapons,
}
