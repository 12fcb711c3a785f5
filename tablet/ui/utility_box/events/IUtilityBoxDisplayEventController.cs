using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What the display of every kind of box is told.</summary>
public interface IUtilityBoxDisplayEventController
{
    Signal<bool> GamePaused { get; }

    /// <summary>A text for the player.</summary>
    Signal<string> Error { get; }
}

/// <summary>What happens to a mine.</summary>
public interface IUtilityBoxDisplayProximityEventController : IUtilityBoxDisplayEventController
{
    Signal Changed { get; }
    Signal Arming { get; }
    Signal Armed { get; }
    Signal Detonating { get; }
    Signal Detonated { get; }
}

/// <summary>What happens to a flag base.</summary>
public interface IUtilityBoxDisplayFlagBaseEventController : IUtilityBoxDisplayEventController
{
    /// <summary>Tells how many flags were brought.</summary>
    Signal<int> FlagCaptured { get; }
}

/// <summary>What happens to a domination box.</summary>
public interface IUtilityBoxDisplayDominationEventController : IUtilityBoxDisplayEventController
{
    /// <summary>Tells the holder, and whether the respawn station is on.</summary>
    Signal<ColorTypeDto, bool> ValueChanged { get; }
}

/// <summary>What happens to a cover box.</summary>
public interface IUtilityBoxDisplayCoverEventController : IUtilityBoxDisplayEventController
{
    Signal Activated { get; }
}

/// <summary>What happens to a bomb base.</summary>
public interface IUtilityBoxDisplayBombBaseEventController : IUtilityBoxDisplayEventController
{
    Signal Activated { get; }
    Signal Defusing { get; }

    /// <summary>False when the defusing was given up.</summary>
    Signal<bool> Defused { get; }

    Signal Exploded { get; }
}
