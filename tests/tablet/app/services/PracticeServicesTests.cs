/*
 * Leads the admin services through one long scenario against the practice arena: filling, changes
 * told by the arena, assigning a package, and a lost connection. Arena.Tell changes something on
 * the arena's side, and Await holds the test until the services show it. The steps build on each
 * other, since the balance noted before the first coins is the base of the later sums.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>The services and the practice arena, each with its own reading of the protocol.</summary>
public sealed class PracticeServicesTests : PracticeTest
{
    private static AdminController Admin => AppController.Instance.Admin;

    [Fact]
    public void All_services_fill_from_the_arena_and_follow_it()
    {
        StartApplication();
        Admin.Activate();
        // The services fill independently of each other, so the wait covers all three before
        // anything is read from them.
        Await(() => Admin.ArmoriesService.Armories.Any() && Admin.WeaponsService.GetAllMeleeWeapons() is not null
            && Admin.BattleCoinsService.Balance!.AvailableBalance > 0);
        var players = Admin.ArenaPlayersService.GetAllPlayers();
        Await(() => players.Status == GetPlayersResultStatus.Loaded);

        var gun = Admin.ArmoriesService.Armories.SelectMany(armory => armory.Guns).First(gun => gun.Connected);
        // The wait reads the gun picked before the change, so it ends only if the service updates
        // that very object.
        Arena.Tell($"gun {gun.Id} Disconnected");
        Await(() => !gun.Connected);

        var before = Admin.BattleCoinsService.Balance!.AvailableBalance;
        Arena.Tell("coins 700");
        Await(() => Admin.BattleCoinsService.Balance.AvailableBalance == before + 700);
        Assert.Contains(Admin.MainFloatingNotificationConsumer.Notifications, open => open.Message == "You got 700 battle coins");

        List<UpsellPackage>? packages = null;
        Admin.UpsellPackageService.GetUpsellPackages(loaded => packages = loaded);
        Await(() => packages is not null);
        var (player, package) = (players.Players![0].Id, packages!.MinBy(package => package.Cost)!.Id);
        UpsellPackageAssigningStatusDto? status = null;
        Admin.UpsellPackageService.AssignUpsellPackage(player, package)
            .AddListener(new AsyncListener<UpsellPackageAssigningStatusDto>(answer => status = answer));
        // The answer to the request and the stored assignment are separate results, so both are
        // waited for.
        Await(() => status is not null && Admin.UpsellPackageService.GetAssignedPackageId(player) == package);
        Assert.Equal(UpsellPackageAssigningStatusDto.Ok, status);
        Admin.UpsellPackageService.DeassignUpsellPackage(player);
        Await(() => Admin.UpsellPackageService.GetAssignedPackageId(player) is null);

        var reloads = 0;
        Admin.ArmoriesService.Reloaded.Add(() => reloads++);
        Arena.Tell("down");
        Await(() => !AppModel.Instance.CorranConnection.IsOnline);
        // These coins come while the connection is down. The sum of 700 and 300 above the first
        // balance therefore shows that the balance is caught up after the return. A second reload
        // before that would keep the condition false.
        Arena.Tell("coins 300");
        Arena.Tell("up");
        Await(() => reloads == 1 && Admin.BattleCoinsService.Balance.AvailableBalance == before + 1000);
        AssertNoBreaches();
    }
}
