using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The team assignment with rosters of all sizes.</summary>
internal static class AdminUsersSamples
{
    private const int GunsInArmory = 10, GunsInUse = 14;

    private static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Green, ColorTypeDto.Yellow, ColorTypeDto.Purple, ColorTypeDto.Cyan];

    [Sample("team-assignment", SampleShapes.Portrait)]
    private static void TwoTeams(StageDriver driver) => Show(driver, teams: 2, players: 12);

    [Sample("team-assignment-edited", SampleShapes.Portrait)]
    private static void Edited(StageDriver driver)
    {
        Show(driver, teams: 3, players: 14);
        driver.Tap("GREEN");
        driver.Seconds(0.5);
    }

    [Sample("team-assignment-6-teams", SampleShapes.Portrait)]
    private static void SixTeams(StageDriver driver) => Show(driver, teams: 6, players: 60);

    [Sample("team-assignment-long-names", SampleShapes.Portrait)]
    private static void LongNames(StageDriver driver)
    {
        Show(driver, teams: 6, players: 90);
        driver.Tap("Search");
        driver.Type("wolf|kes");
        driver.Seconds(0.5);
    }

    [Sample("team-assignment-deck", SampleShapes.Portrait)]
    private static void Deck(StageDriver driver)
    {
        Show(driver, teams: 4, players: 300);
        driver.Tap("On Deck");
        driver.Settle();
    }

    [Sample("team-assignment-bulk-edit", SampleShapes.Portrait)]
    private static void BulkEdit(StageDriver driver) => SelectSome(driver, teams: 2);

    [Sample("team-assignment-bulk-edit-6-teams", SampleShapes.Portrait)]
    private static void CrowdedBulkEdit(StageDriver driver) => SelectSome(driver, teams: 6);

    [Sample("team-assignment-empty", SampleShapes.Portrait)]
    private static void Empty(StageDriver driver) => Show(driver, teams: 2, players: 0);

    [Sample("team-assignment-offline", SampleShapes.Portrait)]
    private static void Offline(StageDriver driver)
    {
        SampleGames.StartForOperator(driver, link: CorranClientState.Disconnected);
        Load(driver);
        driver.Tap("Close");
        driver.Settle();
    }

    private static void SelectSome(StageDriver driver, int teams)
    {
        Show(driver, teams, players: teams * 8);
        TapInTurn(driver, "Bulk edit");
        foreach (var row in driver.Stage.FindAll<PlayerListItem>().Take(3)) driver.Tap(row.goToggleSelect);
        driver.Settle();
    }

    public static void TapInTurn(StageDriver driver, params string[] texts)
    {
        foreach (var text in texts)
        {
            driver.Tap(text);
            driver.Settle();
        }
    }

    public static void Show(StageDriver driver, int teams, int players)
    {
        var arena = SampleGames.StartForOperator(driver, GameStateDto.Initiated);
        var game = arena.Game!;
        game.Teams = [.. Enumerable.Range(0, teams).Select(team => MakeTeam(team, teams, players))];
        var waiting = Enumerable.Range(0, players).Where(IsWaiting).ToLookup(index => index % 12 == 5 ? 1 : 2, MakeWaiting);
        arena.Answers[GET_PLAYERS_IN_POOL] = request => new GetPlayersInPoolResponse
        {
            Id = request.Id,
            Players = new Dictionary<int, List<PlayerInPoolDto>> { [1] = [.. waiting[1]], [2] = [.. waiting[2]] },
        };
        arena.Answers[GET_ARMORIES_INFO] = request => new GetArmoriesInfoResponse { Id = request.Id, ArmoryInfos = [.. Colors.Select(MakeArmory)] };
        arena.Answers[GET_UPSELL_ASSIGNING_INFO] = request => new GetUpsellPackagesAssigningInfoResponse
        {
            Id = request.Id,
            PackagesAssigningInfo = [.. Enumerable.Range(0, players).Where(static index => index % 4 < 2).Select(MakeHolder)],
        };
        arena.Answers[GET_UPSELL_PACKAGES] = request => new GetUpsellPackagesResponse { Id = request.Id, Packages = MakePackages() };
        Load(driver);
    }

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

    private static void Load(StageDriver driver)
    {
        // the menu loads what the arena offers
        driver.Show("Admin");
        driver.Settle();
        UIManager.Load(typeof(AdminUsersSceneController));
        driver.Seconds(0.5);
    }

    private static ArmoryInfoDto MakeArmory(ColorTypeDto color) => new()
    {
        Id = $"{color}",
        Name = $"{color} armory",
        Color = color,
        GunInfos = [.. Enumerable.Range((int)color * GunsInArmory + 1, GunsInArmory).Select(MakeGun)],
    };

    private static GunInfoDto MakeGun(int id) => new() { Id = id, Connected = id % 4 != 0, Assigned = id <= GunsInUse };

    private static UpsellPackageAssigningInfoDto MakeHolder(int index) => new() { PlayerId = index + 1, UpsellPackageId = 1 };

    private static bool IsWaiting(int index) => index % 6 == 5;

    private static TeamDto MakeTeam(int team, int teams, int players) => new()
    {
        Id = $"{team}",
        Name = $"{Colors[team]}",
        Color = Colors[team],
        MaxPlayers = Math.Max(8, players / teams),
        Players = [.. Enumerable.Range(0, players).Where(index => !IsWaiting(index)).Where((_, place) => place % teams == team).Select(MakeJoined)],
    };

    private static JoinedPlayerDto MakeJoined(int index) => new()
    {
        Profile = MakeProfile(index),
        Gun = index % 5 == 4 ? null : new DeviceDto { Id = index + 1, State = index % 7 == 3 ? DeviceStateDto.Broken : DeviceStateDto.Connected },
        State = JoinedPlayerInGameStateDto.Ready,
        PlayerTypeName = index % 3 == 0 ? "Scout" : "",
        PlayerSessions = [new PlayerSessionDto()],
    };

    private static PlayerInPoolDto MakeWaiting(int index) => new() { Profile = MakeProfile(index), AssignedGunId = index % 12 == 5 ? index + 1 : null };

    public static VelkanArenaProfileDto MakeProfile(int index) => new()
    {
        Id = index + 1,
        Nickname = SamplePlayers.Nicknames[index % SamplePlayers.Nicknames.Length] + (index < SamplePlayers.Nicknames.Length ? "" : $" {index}"),
        FirstName = "Player",
        LastName = index % 12 == 8 ? "Featherstonehaugh-Cholmondeley" : $"{index + 1}",
        Level = index * 7 % 30 + 1,
        Experience = index * 737 % 4000,
        MaxExperience = 4000,
        Member = index % 4 == 0,
    };
}
