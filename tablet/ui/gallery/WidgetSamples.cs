/*
 * Puts shared widgets on a stage, filled with names that are too long, missing or empty. The
 * methods marked with Sample are the entry points, and the mark gives the sample its name and, for
 * some, its shape. Those for teams lead through Players, and like People they end in Show, which
 * adds a screen to the stage and lets it settle. Packages goes another way: it opens a real pop-up
 * over the Gallery scene and feeds it from SamplePackages instead of an arena.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.PopUps.UpsellPackageSelection;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

/// <summary>The widgets that the operator's screens share, with awkward data.</summary>
internal static class WidgetSamples
{
    [Sample("players-2-teams", SampleShapes.Portrait)]
    private static void TwoTeams(StageDriver driver) =>
        Players(driver, 2, isSelecting: true);
    [Sample("players-3-teams")] private static void ThreeTeams(StageDriver driver) => Players(driver, 3);
    [Sample("players-6-teams")] private static void SixTeams(StageDriver driver) => Players(driver, 6);
    /// <summary>
    /// Zero teams stands for players on deck, who are in no team yet.
    /// </summary>
    [Sample("players-on-deck", SampleShapes.Portrait)] private static void OnDeck(StageDriver driver) => Players(driver, 0);

    [Sample("people", SampleShapes.Portrait)]
    private static void People(StageDriver driver)
    {
        // Two gun cards, since noGun is left without service and id to show the empty state beside
        // the filled one.
        var (player, friend, gun, noGun) = (TabletKit.PlayerCard(), TabletKit.SocialProfile(), TabletKit.GunCard(), TabletKit.GunCard());
        player.Model = new PlayerProfileModel
        {
            NickName = "nightjar the Unreasonably Long-Named",
            PlayerName = "kim Larsen",
            Level = 12,
            Experience = 1250
        };
        // Only the name is filled in; the other two texts are empty, so the card has to do without
        // them.
        friend.Model = new FacebookUser("Somebody from the social network", "", "");
        (gun.ArmoriesService, gun.GunId) = (new SampleArmories(), 17);
        Show(driver, Header("People"), player, Card(friend), Card(Row(Space.Xxl, gun, noGun)),
            Card(Row(Space.M, TabletKit.PictureSwitch(), Turned(isOn: true), Turned(isOn: false))));

        static SceneObject Turned(bool isOn)
        {
            var item = TabletKit.PictureSwitch();
            (item.isOn, item.Interactable) = (true, isOn);
            return item;
        }
    }

    [Sample("pop-up-packages")]
    private static void Packages(StageDriver driver)
    {
        driver.Show("Gallery");
        var packages = UIManager.OpenPopUp<UpsellPackageSelectionPopUpController>().SelectionComponent;
        packages.Service = new SamplePackages();
        // Package 2 is the one with the overlong name and the incomplete upsells, so the selected
        // look is tried on the hardest case.
        packages.SelectedPackageId = 2;
        driver.Settle();
    }

    private static void Players(StageDriver driver, int teams, bool isSelecting = false)
    {
        var decks = TabletKit.DeckTabs();
        decks.SelectTab(2);
        // A null part stands for a row that is left out; Show accepts it, so the order of the
        // others need not change. The list gets 300 players whatever the number of teams.
        Show(driver, Header("Players"), decks, TabletKit.SearchAndOrder("Nickname", "First name", "Last name"),
            isSelecting ? TabletKit.AllOrNone() : null, SamplePlayers.Header(teams), SamplePlayers.List(teams, 300, isSelecting));
    }

    private static void Show(StageDriver driver, params ReadOnlySpan<SceneObject?> parts)
    {
        driver.Stage.Add(Screen(parts));
        driver.Settle();
    }

    /// <summary>
    /// Answers on the spot and keeps no state: nothing here raises the signals, and assigning or
    /// removing a package changes nothing.
    /// </summary>
    private sealed class SamplePackages : IUpsellPackageService
    {
        public Signal<UpsellPackage, int> UpsellPackageUpdated { get; } = new();
        public Signal<UpsellPackageAssignInfo> UpsellPackageAssigned { get; } = new();
        public Signal<UpsellPackageDeassignInfo> UpsellPackageDeassigned { get; } = new();
        public Signal<int> HolderReloaded { get; } = new();

        /// <summary>
        /// The callback runs before this method returns, so the list is there as soon as it is
        /// asked for. It holds an upsell without a name and one without content.
        /// </summary>
        public void GetUpsellPackages(Action<List<UpsellPackage>?> callback) => callback(
        [
            new(1, "Starter", [new("Extra life", "One more life in each game"), new("Armor", "+50")], 150),
            new(2, "Champion of the whole arena and of all its neighbours",
            [
                new("Weapons of every rank from the first to the last",
                    "All ranked weapons of the arena, with unlimited ammunition in every game of the day"),
                new("", "Content without a name"),
                new("Name without content", ""),
            ], 1200),
            new(3, "Birthday", [new("Badge", "Golden"), new("Drink", "One free drink at the bar")], 90),
        ]);

        /// <summary>
        /// Gives null for any id, even for 1 to 3, which the list above contains.
        /// </summary>
        public void GetUpsellPackage(int upsellPackageId, Action<UpsellPackage?> callback) => callback(null);
        /// <summary>
        /// The call is handed out new and nothing here completes it, so no result comes from this
        /// class.
        /// </summary>
        public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) => new();
        public void DeassignUpsellPackage(int playerId) { }
        /// <summary>
        /// No player counts as a holder, whatever was assigned before.
        /// </summary>
        public int? GetAssignedPackageId(int playerId) => null;
        public void Activate() { }
        public void Deactivate() { }
    }
}
