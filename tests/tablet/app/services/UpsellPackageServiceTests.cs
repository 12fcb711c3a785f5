/*
 * Checks the upsell packages and their holders as the service keeps them from replies and
 * notifications of the arena. The constructor activates this service and writes four of its events
 * into one list, in the order they are raised. Packages are requested at the first use, so
 * LoadPages has to run before Find can give one. Assignments are read through GetAssignedPackageId
 * and do not need the packages to be loaded.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class UpsellPackageServiceTests : ServiceTest
{
    /// <summary>
    /// The null between the packages must be skipped, as the tests count 2. The second package has
    /// no upsells at all, which must not disturb the reading.
    /// </summary>
    private const string Packages = "[{'Id':1,'Name':'Start','Price':50,'Upsells':[{'Name':'Ammo','Content':'x2'}]},"
        + "null,{'Id':2,'Name':'Full','Price':90}]";

    private readonly List<string> _heard = [];
    private readonly UpsellPackageService _service;

    public UpsellPackageServiceTests()
    {
        _service = (UpsellPackageService)AppController.Instance.Admin.UpsellPackageService;
        _service.Activate();
        _service.UpsellPackageUpdated.Add((package, old) => _heard.Add($"updated {old}: {Describe(package)}"));
        _service.UpsellPackageAssigned.Add(info => _heard.Add($"assigned {info.PlayerId} {info.UpsellPackageId}"));
        _service.UpsellPackageDeassigned.Add(info => _heard.Add($"deassigned {info.PlayerId}"));
        _service.UpsellPackagesReseted.Add(packages => _heard.Add($"reset {packages.Count}"));
    }

    /// <summary>
    /// Without upsells the text would end in a space, which Trim removes: "5 Fuller 95". A missing
    /// package becomes "none".
    /// </summary>
    private static string Describe(UpsellPackage? package) => package is null
        ? "none"
        : $"{package.Id} {package.Name} {package.Cost} {string.Join(" ", package.Upsells.Select(upsell => upsell.Name + upsell.Content))}".Trim();

    private void LoadPackages()
    {
        // The call is made only for the request it causes, which the next line answers.
        _service.GetUpsellPackages(_ => { });
        Reply(GET_UPSELL_PACKAGES, $"'Packages':{Packages}");
    }

    /// <summary>
    /// Returns what the callback has set by the end of the call, so it gives null while the
    /// packages are not loaded, as for an unknown id.
    /// </summary>
    private UpsellPackage? Find(int id)
    {
        UpsellPackage? found = null;
        _service.GetUpsellPackage(id, package => found = package);
        return found;
    }

    [Fact]
    public void Packages_are_fetched_at_the_first_use_and_again_after_a_failure()
    {
        // Requests made so far are dropped, so the check at the end concerns only what this test
        // causes.
        Arena.TakeRequests();
        var answers = new List<string>();
        _service.GetUpsellPackages(packages => answers.Add($"{packages?.Count}"));
        _service.GetUpsellPackage(1, package => answers.Add(Describe(package)));
        Fail(GET_UPSELL_PACKAGES);
        Fail(GET_UPSELL_PACKAGES);
        // A failure still answers both callers: a null list is written as "" and a missing package
        // as "none".
        Assert.Equal(["", "none"], answers);

        _service.GetUpsellPackage(1, package => answers.Add(Describe(package)));
        Reply(GET_UPSELL_PACKAGES, $"'Packages':{Packages}");
        _service.GetUpsellPackages(packages => answers.Add($"{packages?.Count}"));
        _service.GetUpsellPackage(3, package => answers.Add(Describe(package)));
        Assert.Equal(["1 Start 50 Ammox2", "2", "none"], answers[2..]);
        Assert.Equal("", Arena.TakeRequests());
    }

    [Fact]
    public void A_changed_package_changes_for_those_who_hold_it()
    {
        LoadPackages();
        var held = Find(2);
        Notify("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':8,'UpsellPackageId':2");
        // The handler asks for the assignment during the event. Its 5 shows that player 8 has been
        // moved to the new id before the event is raised.
        _service.HolderReloaded.Add(player => _heard.Add($"reloaded {player} {_service.GetAssignedPackageId(player)}"));
        Notify("UPSELL_PACKAGE_UPDATED", "'OldPackageId':2,'Package':{'Id':5,'Name':'Fuller','Price':95}");
        // Id 2 has just become 5, so this update has no package to change. The event is still
        // raised, but package 6 is not added.
        Notify("UPSELL_PACKAGE_UPDATED", "'OldPackageId':2,'Package':{'Id':6,'Name':'Foreign','Price':7}");

        Assert.Equal(["assigned 8 2", "updated 2: 5 Fuller 95", "reloaded 8 5", "updated 2: 6 Foreign 7"], _heard);
        Assert.Equal("5 Fuller 95", Describe(held));
        Assert.Same(held, Find(5));
        Assert.Null(Find(6));
    }

    [Fact]
    public void Players_hold_what_the_arena_says()
    {
        // Player 7 comes twice and the later entry wins, which gives 2.
        Reply(GET_UPSELL_ASSIGNING_INFO, "'PackagesAssigningInfo':[{'PlayerId':7,'UpsellPackageId':1},{'PlayerId':7,'UpsellPackageId':2}]");
        Assert.Equal((2, null), (_service.GetAssignedPackageId(7), _service.GetAssignedPackageId(8)));

        Notify("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':8,'UpsellPackageId':1");
        Notify("UPSELL_PACKAGE_DEASSIGNED", "'PlayerId':7");
        // Player 9 holds nothing, yet the event is raised for him too.
        Notify("UPSELL_PACKAGE_DEASSIGNED", "'PlayerId':9");
        Assert.Equal((null, 1), (_service.GetAssignedPackageId(7), _service.GetAssignedPackageId(8)));

        // the new packages are known before their holders
        Notify("UPSELL_PACKAGES_RESETED", $"'Packages':{Packages}");
        Assert.Equal(["assigned 8 1", "deassigned 7", "deassigned 9", "reset 2"], _heard);
        // The reset makes the service ask for the assignments again, which is the request that
        // fails next. Player 8 keeps package 1 both while it is open and after its failure.
        Assert.Equal(1, _service.GetAssignedPackageId(8));
        Fail(GET_UPSELL_ASSIGNING_INFO);
        Assert.Equal(1, _service.GetAssignedPackageId(8));

        _service.Deactivate();
        Notify("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':8,'UpsellPackageId':1");
        // Deactivation forgets the assignments and stops the notifications, so the list stays at
        // the four entries from before.
        Assert.Null(_service.GetAssignedPackageId(8));
        Assert.Equal(4, _heard.Count);
    }

    [Fact]
    public void The_arena_says_whether_a_player_gets_a_package()
    {
        UpsellPackageAssigningStatusDto? status = null;
        _service.AssignUpsellPackage(7, 2).AddListener(new AsyncListener<UpsellPackageAssigningStatusDto>(answer => status = answer));
        Reply(ASSIGN_UPSELL_PACKAGE, "'AssigningStatus':'NotEnoughBattleCoins'");
        Assert.Equal(UpsellPackageAssigningStatusDto.NotEnoughBattleCoins, status);
        // A refusal arrives as an ordinary answer with a status and leaves the player without a
        // package.
        Assert.Null(_service.GetAssignedPackageId(7));
    }
}
