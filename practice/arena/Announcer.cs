/*
 * Builds the message for each event that the arena reports through INews and chooses which tablets
 * get it. A method composes a payload, then ToAll, ToGame, ToBox or EntityChanged adds a filter on
 * a tablet's Subscriptions and calls the tell delegate. In PracticeArena that delegate passes over
 * tablets that are not connected, writes the line at once and queues it until the change or
 * request is done. Payloads are read from live objects, so a caller must make its change first and
 * report it afterwards.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>Turns what happens in the arena into the notifications that tell the tablets.</summary>
public sealed class Announcer(Action<string, object?, Func<Subscriptions, bool>> tell) : INews
{
    /// <summary>
    /// Goes to every connected tablet, subscribed to the game or not; changes of its state, scores
    /// and result go to its subscribers only.
    /// </summary>
    public void GameCreated(Game game) => ToAll("GAME_CREATED", new { Game = GameRecords.Game(game) });

    public void GameStateChanged(Game game) => ToGame(game, "GAME_STATE_CHANGED", new { Game = GameRecords.Game(game), GameId = game.Id });

    /// <summary>
    /// Outcome and winners are read from the game here, so they have to be settled before the call.
    /// </summary>
    public void GameDecided(Game game) => ToGame(game, "GAME_OVER_RESULTS", new
    {
        ResultType = game.Outcome,
        WinTeamIds = game.WinningTeams,
        WinPlayerIds = game.WinningPlayers,
        GameId = game.Id,
    });

    public void TeamScoreChanged(Game game, Team team) =>
        ToGame(game, "TEAM_SCORE_CHANGED", new { TeamId = team.Id, team.Score, GameId = game.Id });

    public void PlayerJoinedGame(Game game, GamePlayer player) =>
        ToGame(game, "PLAYER_ADDED_TO_GAME", new { Player = PlayerRecords.Joined(player), NewTeamId = player.Team.Id, GameId = game.Id });

    public void PlayerLeftGame(Game game, int playerId) =>
        ToGame(game, "PLAYER_REMOVED_FROM_GAME", new { PlayerId = playerId, GameId = game.Id });

    /// <summary>
    /// Two messages go out in this order: PLAYER_CHANGED to tablets that follow the game, then
    /// PLAYER_ENTITY_CHANGED to those that follow the player. A tablet that follows both gets both.
    /// </summary>
    public void PlayerChanged(Game game, GamePlayer player)
    {
        ToGame(game, "PLAYER_CHANGED", new { Player = PlayerRecords.Joined(player), GameId = game.Id });
        EntityChanged(game, player);
    }

    /// <summary>
    /// Both states come from the player, so he must already have his new state and still hold the
    /// previous one.
    /// </summary>
    public void PlayerStateChanged(Game game, GamePlayer player)
    {
        ToGame(game, "PLAYER_STATE_CHANGED",
            new { NewState = player.State, player.PreviousState, PlayerId = player.Id, GameId = game.Id });
        EntityChanged(game, player);
    }

    /// <summary>
    /// player.Team is already the new team here, so the old one has to be passed in.
    /// </summary>
    public void PlayerTeamChanged(Game game, GamePlayer player, Team oldTeam) =>
        ToGame(game, "PLAYER_TEAM_CHANGED",
            new { NewTeamId = player.Team.Id, OldTeamId = oldTeam.Id, PlayerId = player.Id, GameId = game.Id });

    public void GunAttached(Game game, GamePlayer player) =>
        ToGame(game, "GUN_ATTACHED_TO_PLAYER", new { PlayerId = player.Id, Gun = PlayerRecords.Device(player.Gun), GameId = game.Id });

    /// <summary>
    /// Reads no gun, so it works once the player's gun is gone, whereas GunAttached needs
    /// player.Gun to be set first.
    /// </summary>
    public void GunDetached(Game game, GamePlayer player) =>
        ToGame(game, "GUN_DETTACHED_FROM_PLAYER", new { PlayerId = player.Id, GameId = game.Id });

    public void GameGunChanged(Game game, Gun gun) =>
        ToGame(game, "GAME_DEVICE_STATE_CHANGED", new { DeviceId = gun.Id, NewState = gun.State, GameId = game.Id });

    public void PlayerJoinedPool(Waiting player) =>
        ToAll("PLAYER_ADDED_TO_POOL", new { Player = PlayerRecords.InPool(player), player.DeckId });

    public void PlayerLeftPool(int playerId) => ToAll("PLAYER_REMOVED_FROM_POOL", new { PlayerId = playerId });

    /// <summary>
    /// The previous gun's id comes from the caller, because the player is recorded as he is now; it
    /// may be null.
    /// </summary>
    public void PoolGunChanged(Waiting player, int? previousGunId) => ToAll("GUN_ASSIGNMENT_CHANGED_IN_POOL",
        new { Player = PlayerRecords.InPool(player), player.DeckId, PreviouslyAssignedGunId = previousGunId });

    /// <summary>
    /// The state is reduced to yes or no: a Broken gun is told as Connected = false, just like a
    /// Disconnected one. GameGunChanged sends the state itself, but only to subscribers of the
    /// game.
    /// </summary>
    public void GunConnectionChanged(Gun gun) => ToAll("EQPT_DEVICE_CONNECTION_CHANGED",
        new { Connected = gun.State == DeviceState.Connected, DeviceId = gun.Id, DeviceType = DeviceKind.Gun });

    public void GunAssignmentChanged(Gun gun) => ToAll("EQPT_DEVICE_ASSIGNMENT_CHANGED",
        new { Assigned = gun.PlayerId is not null, DeviceId = gun.Id, DeviceType = DeviceKind.Gun });

    public void ArmoryAdded(Armory armory) => ToAll("ARMORY_ADDED", new { Armory = ArmoryRecords.Armory(armory) });

    public void ArmoryRemoved(Armory armory) => ToAll("ARMORY_REMOVED", new { ArmoryId = armory.Id });

    public void ArmoryChanged(Armory armory) =>
        ToAll("ARMORY_CHANGED", new { ArmoryId = armory.Id, ArmoryName = armory.Name, ArmoryColor = armory.Colour });

    /// <summary>
    /// The Select is lazy and runs when tell writes the line, so no records are made if no tablet
    /// listens.
    /// </summary>
    public void ArmoriesReloaded(Arsenal arsenal) =>
        ToAll("ARMORIES_RELOAD", new { Armories = arsenal.Armories.Select(ArmoryRecords.Armory) });

    public void GunsAdded(Armory armory, IReadOnlyList<Gun> guns) =>
        ToAll("ITEMS_ADDED_TO_ARMORY", new { ArmoryId = armory.Id, Guns = guns.Select(ArmoryRecords.Gun) });

    public void CoinsChanged(Shop shop) => ToAll("BATTLE_COINS_BALANCE_CHANGED", new { Balance = ArmoryRecords.Balance(shop) });

    /// <summary>
    /// Carries the increase alone, while CoinsChanged carries the balance.
    /// </summary>
    public void CoinsAdded(int coins) => ToAll("BATTLE_COINS_BALANCE_ADDED", new { BattleCoinsAdded = coins });

    public void PackageAssigned(int playerId, Package package) =>
        ToAll("UPSELL_PACKAGE_ASSIGNED", new { PlayerId = playerId, UpsellPackageId = package.Id });

    public void PackageTakenAway(int playerId) => ToAll("UPSELL_PACKAGE_DEASSIGNED", new { PlayerId = playerId });

    public void PackagesReset(Shop shop) => ToAll("UPSELL_PACKAGES_RESETED", new { shop.Packages });

    /// <summary>
    /// The package goes out as it is, with no record in between, so its own properties shape the
    /// message.
    /// </summary>
    public void PackageReplaced(Package package, int oldPackageId) =>
        ToAll("UPSELL_PACKAGE_UPDATED", new { Package = package, OldPackageId = oldPackageId });

    /// <summary>
    /// Filters by game, not by box, and takes the box id from the caller because it may be null.
    /// </summary>
    public void BoxAssigned(Accessory accessory, int? boxId) => ToGame(accessory.Game, "UBOX_ASSIGNED_TO_ACCESSORY",
        new { AccessoryId = accessory.Id, DeviceId = boxId, GameId = accessory.Game.Id });

    public void BoxConnectionChanged(Box box) => ToAll("EQPT_DEVICE_CONNECTION_CHANGED",
        new { Connected = box.State == DeviceState.Connected, DeviceId = box.Id, DeviceType = DeviceKind.UBox });

    /// <summary>
    /// The box events share one message type; the name given to Subclass.Event and the EventType
    /// tell them apart.
    /// </summary>
    public void BoxChanged(Accessory accessory) => ToBox(accessory,
        Subclass.Event("AccessoryChangedEventDto", new { Dynamics = BoxRecords.Dynamics(accessory), EventType = BoxEvent.Changed }));

    public void BoxUsed(Accessory accessory) => ToBox(accessory,
        Subclass.Event("AccessoryUsedEventDto", new { RemainingUses = accessory.UsesLeft, EventType = BoxEvent.Used }));

    public void BoxReported(Accessory accessory, BoxEvent what) => ToBox(accessory,
        Subclass.Event("SimpleAccessoryEventDto", new { EventType = what }));

    public void SessionChanged() => ToAll("SESSION_CHANGED", null);

    public void StatisticUploaded() => ToAll("GAME_STATISTIC_UPLOADED", null);

    /// <summary>
    /// Filters on the player's id, so a tablet that subscribes to him but not to his game still
    /// hears of him.
    /// </summary>
    private void EntityChanged(Game game, GamePlayer player) => tell("PLAYER_ENTITY_CHANGED",
        new { PlayerEntity = PlayerRecords.Entity(game, player), PlayerId = player.Id, GameId = game.Id },
        subscriptions => subscriptions.Players.Contains(player.Id));

    /// <summary>
    /// The payload may be null, for messages whose type says it all, such as SESSION_CHANGED.
    /// </summary>
    private void ToAll(string type, object? payload) => tell(type, payload, _ => true);

    private void ToGame(Game game, string type, object payload) =>
        tell(type, payload, subscriptions => subscriptions.Games.Contains(game.Id));

    /// <summary>
    /// Tablets subscribe by box id, but the payload names the accessory and its game. If accessory
    /// 5 is on box 201, a tablet with 201 in Boxes is told of AccessoryId 5.
    /// </summary>
    private void ToBox(Accessory accessory, object what) => tell("ACCESSORY_EVENT_OCCURRED",
        new { EventContainer = new { AccessoryId = accessory.Id, GameId = accessory.Game.Id, Event = what } },
        subscriptions => subscriptions.Boxes.Contains(accessory.Box.Id));
}
