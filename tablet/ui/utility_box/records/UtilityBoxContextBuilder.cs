/*
 * Chooses the context record by the mode together with the type of the reported context. The play
 * controller calls it while it puts a box together, catches the exception and then goes on without
 * a context. The current time must be in played seconds, the same clock as the reported moments.
 */
using System;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Turns the moments that the arena reports of a timed box into the time that has been played since.</summary>
public static class UtilityBoxContextBuilder
{
    /// <exception cref="InvalidCastException">The mode needs a context, and this one is missing or of another kind.</exception>
    public static BaseUtilityBoxContext? Build(
        AccessorySpecificationDto specification,
        AccessoryContextDto? accessoryContext,
        double currentGameTime,
        GameTimeMomentDto? lastUsedAt,
        ColorTypeDto teamColor)
    {
        // The arms are tried from the top, so the throwing one must stay below the three that
        // match a context: it gets only what they let through, null included. Cover ignores the
        // context and needs just the last use.
        return (specification.Mode, accessoryContext) switch
        {
            (AccessoryModeDto.Domination, AccessoryDominationContextDto box) =>
                new UtilityBoxDominationContext(box.IsRespawnStationActive, teamColor, Since(box.RespawnStationDeactivatedAt)),
            (AccessoryModeDto.ProximityMine, AccessoryProximityMineContextDto mine) =>
                new UtilityBoxProximityMineContext(Since(mine.ArmingStartedAt), Since(mine.DetonatingStartedAt), Since(mine.ArmedAt)),
            (AccessoryModeDto.BombBase, AccessoryBomBaseContextDto bomb) =>
                new UtilityBoxBombBaseContext(Since(bomb.ArmedAt), Since(bomb.DefusingStartedAt)),
            (AccessoryModeDto.Cover, _) => new UtilityBoxCoverContext(Since(lastUsedAt)),
            (AccessoryModeDto.Domination or AccessoryModeDto.ProximityMine or AccessoryModeDto.BombBase, _) =>
                throw new InvalidCastException($"A {specification.Mode} box came without its context"),
            _ => null,
        };

        // A moment that is missing makes the whole result null and not 0, which would mean that it
        // came just now. At 95.5 seconds played, a moment at 90 gives 5.5.
        float? Since(GameTimeMomentDto? moment) => (float?)(currentGameTime - moment?.ElapsedPlayingTime);
    }
}
