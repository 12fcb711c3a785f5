/*
 * Makes players, guns, armories and upsell packages out of a plain index, and scripts a
 * SampleArena to answer with them. A player's Id is the index plus 1, in profiles and package
 * holders alike, so the two match without a shared table. GunOf does the same for guns: armories
 * and waiting players both take their gun ids from it. Equip builds its replies anew for each
 * request, while FillPool builds the pool once and hands out the same lists from then on.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Made-up players of a scripted arena, counted from 0, with their guns and packages.</summary>
public static class SampleRoster
{
    /// <summary>
    /// GunOf deals indexes out to the six colours in turn, in blocks of ids 90 apart: 0 gives 1, 1
    /// gives 91, 5 gives 451, 6 gives 2 and 59 gives 460. Ids stay unique below index 540, which
    /// would give 91 again.
    /// </summary>
    private const int GunsInArmory = 10, GunsInUse = 14, GunsBetweenArmories = 90;

    public static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Green, ColorTypeDto.Yellow, ColorTypeDto.Purple, ColorTypeDto.Cyan];

    /// <summary>Gives the arena an armory of every colour and three packages, and half of its players a package.</summary>
    public static void Equip(SampleArena arena, int players)
    {
        arena.Answers[GET_ARMORIES_INFO] =
            request => new GetArmoriesInfoResponse { Id = request.Id, ArmoryInfos = [.. Colors.Select(MakeArmory)] };
        // Holders come in pairs, indexes 0, 1, 4, 5 and so on, so it is exactly half only when
        // players is a multiple of 4: of 10 players 6 hold a package.
        arena.Answers[GET_UPSELL_ASSIGNING_INFO] = request => new GetUpsellPackagesAssigningInfoResponse
        {
            Id = request.Id,
            PackagesAssigningInfo = [.. Enumerable.Range(0, players).Where(static index => index % 4 < 2).Select(MakeHolder)],
        };
        arena.Answers[GET_UPSELL_PACKAGES] = request => new GetUpsellPackagesResponse { Id = request.Id, Packages = MakePackages() };
    }

    /// <summary>
    /// Sorts the players into decks by deckOf. With players 0 to 3 and index % 2, deck 0 gets 0 and
    /// 2, deck 1 gets 1 and 3. A deck that nobody falls into has no key at all, rather than an
    /// empty list.
    /// </summary>
    public static void FillPool(SampleArena arena, IEnumerable<int> players, Func<int, int> deckOf)
    {
        var pool = players.GroupBy(deckOf, MakeWaiting).ToDictionary(static deck => deck.Key, static deck => deck.ToList());
        arena.Answers[GET_PLAYERS_IN_POOL] = request => new GetPlayersInPoolResponse { Id = request.Id, Players = pool };
    }

    /// <summary>
    /// Once the nicknames run out they start again with the index added, which tells the repeats
    /// apart. Level stays within 1 to 30 and Experience below MaxExperience; index 6 has level 13
    /// and 422 points. Indexes 8, 20 and 32 get the long last name.
    /// </summary>
    public static VelkanArenaProfileDto MakeProfile(int index) => new()
    {
        Id = index + 1,
        Nickname = SamplePlayers.Nicknames[index % SamplePlayers.Nicknames.Length]
            + (index < SamplePlayers.Nicknames.Length ? "" : $" {index}"),
        FirstName = "Player",
        LastName = index % 12 == 8 ? "Featherstonehaugh-Cholmondeley" : $"{index + 1}",
        Level = index * 7 % 30 + 1,
        Experience = index * 737 % 4000,
        MaxExperience = 4000,
        Member = index % 4 == 0,
    };

    /// <summary>The first players have one from each armory, from 1 to 460 as in a large arena.</summary>
    public static int GunOf(int index) => index % Colors.Length * GunsBetweenArmories + index / Colors.Length + 1;

    /// <summary>
    /// Steps by the number of colours to stay within one armory: armory 1 takes indexes 1, 7, 13 up
    /// to 55, which GunOf turns into ids 91 to 100.
    /// </summary>
    public static List<GunInfoDto> GunsOf(int armory) =>
        [.. Enumerable.Range(0, GunsInArmory).Select(place => MakeGun(place * Colors.Length + armory))];

    private static PlayerInPoolDto MakeWaiting(int index) =>
        new() { Profile = MakeProfile(index), AssignedGunId = index % 12 is 9 or 11 ? null : GunOf(index) };

    /// <summary>
    /// The number of the enum value picks the guns, not the place in Colors: a colour numbered 2
    /// gets ids 181 to 190.
    /// </summary>
    private static ArmoryInfoDto MakeArmory(ColorTypeDto color) => new()
    {
        Id = $"{color}",
        Name = $"{color} armory",
        Color = color,
        GunInfos = GunsOf((int)color),
    };

    /// <summary>
    /// Index counts across the armories, so the 14 assigned guns are spread out: armories 0 and 1
    /// have three of them, the other four have two.
    /// </summary>
    private static GunInfoDto MakeGun(int index) =>
        new() { Id = GunOf(index), Connected = index % 4 != 3, Assigned = index < GunsInUse };

    private static List<UpsellPackageDto> MakePackages() =>
    [
        MakePackage(2, "Starter", 150, ("Extra life", "One more life in each game"), ("Armor", "+25")),
        MakePackage(1, "Night Pack", 250, ("Extra magazines", "+4"), ("Night scope", "on"), ("Respawn delay", "5 s")),
        MakePackage(3, "Birthday", 90, ("Badge", "Golden"), ("Drink", "One free drink at the bar")),
    ];

    private static UpsellPackageDto MakePackage(int id, string name, int price, params (string Name, string Content)[] upsells) => new()
    {
        Id = id,
        Name = name,
        Price = price,
        Upsells = [.. upsells.Select(static upsell => new UpsellDto { Name = upsell.Name, Content = upsell.Content })],
    };

    /// <summary>
    /// The package id has to be one that MakePackages hands out; 1 is the Night Pack.
    /// </summary>
    private static UpsellPackageAssigningInfoDto MakeHolder(int index) => new() { PlayerId = index + 1, UpsellPackageId = 1 };
}
