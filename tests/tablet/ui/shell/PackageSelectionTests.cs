/*
 * Tests the list in which a player's upsell package is picked, mostly as a lone component on the
 * stage. The constructor sets the service and the event recorder before it adds the component,
 * which then asks for the packages. Service keeps the callback of that request, and Answer calls
 * it when a test wants the reply to arrive. One test opens the whole player pop-up instead and
 * lets the arena answer.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Vorbelkantis.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class PackageSelectionTests : ScriptedTest
{
    /// <summary>
    /// Package 2 has no contents and is the empty one. A has a line with a blank name and C a line
    /// with blank content, which the count of warnings further down relies on.
    /// </summary>
    private static readonly List<UpsellPackage> Packages =
        [new(1, "A", [new("Life", "+1"), new("", "+50")], 10), new(2, "B", [], 20), new(3, "C", [new("Drink", "")], 30)];

    private readonly Service _service = new();
    private readonly SelectUpsellPackageComponent _selection = TabletKit.PackageChoice();
    private readonly List<int?> _events = [];

    public PackageSelectionTests()
    {
        _selection.Service = _service;
        _selection.UpsellPackageSelected.Add(_events.Add);
        Driver.Stage.Add(Kit.Screen(_selection));
        Driver.Frames(2);
    }

    private sealed class Service : IUpsellPackageService
    {
        public Signal<UpsellPackage, int> UpsellPackageUpdated { get; } = new();
        public Signal<UpsellPackageAssignInfo> UpsellPackageAssigned { get; } = new();
        public Signal<UpsellPackageDeassignInfo> UpsellPackageDeassigned { get; } = new();
        public Signal<int> HolderReloaded { get; } = new();

        /// <summary>
        /// Stays null until the component has asked for packages, so a test that answers earlier
        /// fails with a null reference.
        /// </summary>
        public Action<List<UpsellPackage>?> Answer { get; private set; } = null!;

        public void GetUpsellPackages(Action<List<UpsellPackage>?> callback) => Answer = callback;
        public void GetUpsellPackage(int upsellPackageId, Action<UpsellPackage?> callback) { }
        public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) => new();
        public void DeassignUpsellPackage(int playerId) { }
        public int? GetAssignedPackageId(int playerId) => null;
        public void Activate() { }
        public void Deactivate() { }
    }

    private void Answer(List<UpsellPackage>? packages)
    {
        _service.Answer(packages);
        Driver.Frames(2);
    }

    /// <summary>
    /// Whoever holds 2 is offered B and keeps it selected. 9 is not in the list, so B stays hidden
    /// and the selection falls back to null.
    /// </summary>
    [Theory]
    [InlineData(null, "A C", null)]
    [InlineData(2, "A B C", 2)]
    [InlineData(9, "A C", null)]
    public void Empty_packages_are_offered_only_to_whom_has_them(int? current, string offered, int? selected)
    {
        Assert.True(Driver.Shows("Loading..."));
        _selection.SelectedPackageId = current;
        Answer(Packages);
        // A second answer must replace the rows of the first: "A C" may not become "A C A C".
        Answer(Packages);

        Assert.Equal(offered, string.Join(" ", Driver.Texts().Where(static text => text is "A" or "B" or "C")));
        Assert.Equal(selected, _selection.SelectedPackageId);
        // Dropping the unknown 9 is not a choice of the operator, so it raises no event.
        Assert.Empty(_events);
    }

    [Fact]
    public void A_player_can_go_back_to_the_empty_package_that_he_holds()
    {
        Arena.Answer(GET_UPSELL_PACKAGES, "'Packages':[{'Id':1,'Name':'Bare'},{'Id':2,'Name':'Full','Upsells':[{}]}]");
        Arena.Answer(GET_UPSELL_ASSIGNING_INFO, "'PackagesAssigningInfo':[{'PlayerId':7,'UpsellPackageId':1}]");
        OpenMenu();
        var player = new PlayerProxyWithUpsells(new GuestArenaProfileDto { Id = 7, Nickname = "Ann" });
        // The tablet now plans package 2 while the arena still has 1 for this player. "Bare" must
        // stay on offer because of what he holds there, or the tap below finds nothing.
        player.UpdateUpsellPackage(2);
        UIManager.OpenPopUp<AdminUserStatsPopUpController>(new AdminUserStatsPopUpController.Parameters(player, [], [], true));
        Tap("Bare");
    }

    [Fact]
    public void A_package_is_taken_and_given_back()
    {
        Answer(Packages);
        // The second tap of a double tap must not give the package back: only 1 is recorded, with
        // no null after it.
        DoubleTap("A");
        Driver.Tap("C");
        Assert.Equal(3, _selection.SelectedPackageId);
        // Another tap on the chosen package gives it back, which is the null in the events.
        Driver.Tap("C");
        Assert.Equal([1, 3, null], _events);
        Assert.Equal(2, Driver.Stage.FindAll<UpsellInfo>()
            .Sum(static line => (line.NameWarningView.Active ? 1 : 0) + (line.ContentWarningView.Active ? 1 : 0)));
    }

    [Fact]
    public void An_answer_that_fails_or_comes_too_late_leaves_nothing_to_choose()
    {
        Answer(null);
        Assert.False(Driver.Shows("Loading..."));
        // The kept callback outlives the component, so the answer can still arrive after the host
        // is gone. Inactive items are searched as well, so that hidden leftovers count.
        _selection.Host.Destroy();
        Driver.Frames();
        Answer(Packages);
        Assert.Empty(Driver.Stage.FindAll<SelectUpsellPackageItemRenderer>(includeInactive: true));
    }
}
