/*
 * Lets the state classes report changes without knowing who listens. They call it through
 * world.News once the new state is in place: Games.Enter moves the game before it calls
 * GameStateChanged, and Participation.Become does the same for a player. A listener can therefore
 * read the present state from the objects it is handed, while a value already replaced, such as a
 * former team, comes as an argument of its own.
 */
using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>Hears of everything that changes in the arena, at the moment it has changed.</summary>
public interface INews
{
    void GameCreated(Game game);
    void GameStateChanged(Game game);
    /// <summary>
    /// Comes when Games.Active is already null but before the players are sent back, also for a
    /// game that is ended before it started.
    /// </summary>
    void GameDecided(Game game);
    void TeamScoreChanged(Game game, Team team);
    void PlayerJoinedGame(Game game, GamePlayer player);
    void PlayerLeftGame(Game game, int playerId);
    void PlayerChanged(Game game, GamePlayer player);
    void PlayerStateChanged(Game game, GamePlayer player);
    void PlayerTeamChanged(Game game, GamePlayer player, Team oldTeam);
    void GunAttached(Game game, GamePlayer player);
    void GunDetached(Game game, GamePlayer player);
    void GameGunChanged(Game game, Gun gun);

    void PlayerJoinedPool(Waiting player);
    void PlayerLeftPool(int playerId);
    void PoolGunChanged(Waiting player, int? previousGunId);

    void GunConnectionChanged(Gun gun);
    void GunAssignmentChanged(Gun gun);
    void ArmoryAdded(Armory armory);
    void ArmoryRemoved(Armory armory);
    void ArmoryChanged(Armory armory);
    void ArmoriesReloaded(Arsenal arsenal);
    void GunsAdded(Armory armory, IReadOnlyList<Gun> guns);

    void CoinsChanged(Shop shop);
    void CoinsAdded(int coins);
    void PackageAssigned(int playerId, Package package);
    void PackageTakenAway(int playerId);
    void PackagesReset(Shop shop);
    void PackageReplaced(Package package, int oldPackageId);

    void BoxAssigned(Accessory accessory, int? boxId);
    void BoxConnectionChanged(Box box);
    void BoxChanged(Accessory accessory);
    void BoxUsed(Accessory accessory);
    void BoxReported(Accessory accessory, BoxEvent what);

    void SessionChanged();
    void StatisticUploaded();
}
