/*
 * Defines the named values that the arena's code shares for colours, states, devices, weapons and
 * results.
 */
namespace Practice.Arena.State;

// The members travel by name, so they are spelled as the tablets know them.

public enum Colour { Red, Blue, Yellow, Green, Purple, Cyan, All }

/// <summary>
/// Playing time moves only in Playing, as Battle.Advance passes over a game in any other state.
/// </summary>
public enum GameState
{
    Unknown, Initiating, Initiated, Reinitiating, Setup, Ready, Starting, Playing,
    Pausing, Paused, Resuming, ManualEnd, Finishing, GameOver,
}

public enum PlayerState
{
    Unknown, Initiated, Setup, Ready, Starting, Playing, Pausing, Paused, Resuming, Ending, Ended,
    Finishing, GameOver, Banning, DeferredSetup, DeferredReady, DeferredStarting, Disconnected, Restoring,
}

/// <summary>
/// Only Connected counts as working; Accessory.IsLive and Arsenal.FreeGuns treat Disconnected and
/// Broken alike.
/// </summary>
public enum DeviceState { Disconnected, Connected, Broken }

public enum DeviceKind { Gun, UBox }

public enum Outcome { Draw, SinglePlayerWin, TeamsWin }

public enum ShotType { Semi, Burst, Auto, Charge, Laser }

public enum MeleeActivation { Auto, Hit, Button }

public enum MeleeDirection { Front, Back, Left, Right, All }

public enum ButtonKind { Score, Sound }

public enum ButtonShape { Oval, Rectangle }

public enum CategoryKind { Custom, Premium }

public enum PackageAssignment { Ok, PlayerIsNotExist, UpsellPackageIsNotExist, NotEnoughBattleCoins }
