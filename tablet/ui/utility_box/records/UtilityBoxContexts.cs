using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Where a timed box stands when its display opens: seconds played since each moment, or null if it has not come.</summary>
public abstract record BaseUtilityBoxContext;

/// <summary>How far a mine is.</summary>
public sealed record UtilityBoxProximityMineContext(float? ArmingTime, float? DetonationTime, float? ArmedTime) : BaseUtilityBoxContext;

/// <summary>Who holds a domination box, with All for nobody, and since when its respawn station is off.</summary>
public sealed record UtilityBoxDominationContext(bool IsRespawnStationActive, ColorTypeDto TeamColor, float? LastDeactivationTime)
    : BaseUtilityBoxContext;

/// <summary>When a cover box was last used.</summary>
public sealed record UtilityBoxCoverContext(float? LastActivationTime) : BaseUtilityBoxContext;

/// <summary>How long a bomb has been planted, and being defused.</summary>
public sealed record UtilityBoxBombBaseContext(float? ActiveTime, float? DefusingTime) : BaseUtilityBoxContext;
