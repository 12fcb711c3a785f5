using System;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

// What the arena does to a player is subscribed here and not in the states, since it can happen between two of them.
public sealed partial class GameActiveSceneController
{
    /// <summary>A list with pending changes that an outage has interrupted, until they are made again on a new one.</summary>
    public GameUsersModel? InterruptedUsers { get; set; }

    private static IUpsellPackageService UpsellPackageService => AppController.Instance.Admin.UpsellPackageService;

    private GameUsersModel? Users => Model?.UsersModel;

    /// <summary>For a state that ends with its request: the screen waits for the answer in its place.</summary>
    public void Request(Func<EmptyAsyncCall> send, string fault)
    {
        if (Game.CurrentGame is null) Warn(NoGame);
        else When(send(), null, () => Warn(fault));
    }

    private void FollowPlayers()
    {
        var pool = Host.AddChildComponent<PlayersPoolEventController>();
        Listen(pool.PlayerAddedToPool, OnPlayerAddedToPool);
        Listen(pool.PlayerRemovedFromPool, playerId => Users?.RemovePlayerFromPool(playerId, isDirty: false));
        Listen(pool.GunAssignmentChanged, playerId => Users?.ForgetGunAssignment(playerId));
        Listen(Game.GunAttachedToPlayer, OnGunChanged);
        Listen(Game.GunDetachedFromPlayer, OnGunChanged);
        Listen(Game.PlayerTeamChanged, OnPlayerTeamChanged);
        Listen(Game.PlayerAddedToGame, OnPlayerTeamChanged);
        Listen(UpsellPackageService.UpsellPackageAssigned, OnPackageAssigned);
        Listen(UpsellPackageService.UpsellPackageDeassigned, OnPackageDeassigned);
        Host.AddChildComponent<GunPromiseWatcher>().Watch(() => Users);
        AtRelease(() => Model?.UsersModel = null);
    }

    /// <summary>Changes that are on their way are not lost; their answer tells how they fared.</summary>
    private void KeepChangesThatStillApply()
    {
        if (Users is { Result.IsEmpty: false, Progress: null }) InterruptedUsers = Users;
        if (InterruptedUsers is null || InterruptedUsers.AppliesTo(RoutedGame)) return;
        InterruptedUsers = null;
        Warn(PendingChanges.ChangesLost);
    }

    private void OnPlayerTeamChanged(ActiveGamePlayerInfo player) =>
        Users?.ChangePlayerTeam(player.Id, player.TeamId, player.TeamId, isDirty: false);

    private void OnPlayerAddedToPool(int playerId, int deckId) => Users?.AddPlayerToPool(playerId, deckId, isDirty: false);

    private void OnGunChanged(ActiveGamePlayerInfo player) => Users?.ForgetGunAssignment(player.Id);

    private void OnPackageAssigned(UpsellPackageAssignInfo info) =>
        Users?.ChangeUpsellAssignment(info.PlayerId, info.UpsellPackageId, isDirty: false);

    private void OnPackageDeassigned(UpsellPackageDeassignInfo info) => Users?.ChangeUpsellAssignment(info.PlayerId, null, isDirty: false);
}
