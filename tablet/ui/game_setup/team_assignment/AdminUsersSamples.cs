/*
 * Gallery samples of the team assignment, with helpers that AddPlayersSamples uses too. Show
 * starts a game, replaces its teams, fills the pool, equips the players and loads the screen; the
 * samples then tap on to what they show. The index of a player decides whether he waits, which
 * team he joins and what gun he has, so the same numbers give the same teams. Offline goes without
 * Show and loads the screen with the link down.
 */
using System;
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Vorbelkantis.UI.Gallery.SampleRoster;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The team assignment with rosters of all sizes.</summary>
internal static class AdminUsersSamples
{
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
        driver.Type("wolf|moon");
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
        // Eight players a team, those waiting included: two teams make 16, of whom 5 and 11 wait
        // and 14 are in teams.
        Show(driver, teams, players: teams * 8);
        TapInTurn(driver, "Bulk edit");
        foreach (var row in driver.Stage.FindAll<PlayerListItem>().Take(3)) driver.Tap(row.goToggleSelect);
        driver.Settle();
    }

    /// <summary>
    /// Settles after each tap, since the next text may only appear through the one before.
    /// </summary>
    public static void TapInTurn(StageDriver driver, params string[] texts)
    {
        foreach (var text in texts)
        {
            driver.Tap(text);
            driver.Settle();
        }
    }

    /// <summary>
    /// The number of players includes those who wait: of 12, indexes 5 and 11 go to the pool and
    /// the other ten make two teams of five. There can be no more teams than Colors has entries.
    /// </summary>
    public static void Show(StageDriver driver, int teams, int players)
    {
        var arena = SampleGames.StartForOperator(driver, GameStateDto.Initiated);
        var game = arena.Game!;
        game.Teams = [.. Enumerable.Range(0, teams).Select(team => MakeTeam(team, teams, players))];
        // Those who wait get 1 and 2 by turns: index 5 gets 1, 11 gets 2, 17 gets 1.
        FillPool(arena, Enumerable.Range(0, players).Where(IsWaiting), static index => index % 12 == 5 ? 1 : 2);
        Equip(arena, players);
        Load(driver);
    }

    private static void Load(StageDriver driver)
    {
        // the menu loads what the arena offers
        driver.Show("Admin");
        driver.Settle();
        UIManager.Load(typeof(AdminUsersSceneController));
        driver.Seconds(0.5);
    }

    private static bool IsWaiting(int index) => index % 6 == 5;

    /// <summary>
    /// Players are dealt by their place among those who do not wait, not by index. With six teams,
    /// index % 6 would leave the last team empty, as just those players wait. The limit is at least
    /// 8: 12 players in two teams give 8, 300 in four give 75.
    /// </summary>
    private static TeamDto MakeTeam(int team, int teams, int players) => new()
    {
        Id = $"{team}",
        Name = $"{Colors[team]}",
        Color = Colors[team],
        MaxPlayers = Math.Max(8, players / teams),
        Players =
        [
            .. Enumerable.Range(0, players).Where(index => !IsWaiting(index)).Where((_, place) => place % teams == team).Select(MakeJoined),
        ],
    };

    /// <summary>
    /// Index 4 has no gun and index 3 a broken one. Where both rules meet, as at 24, the missing
    /// gun wins.
    /// </summary>
    private static JoinedPlayerDto MakeJoined(int index) => new()
    {
        Profile = MakeProfile(index),
        Gun = index % 5 == 4
            ? null
            : new DeviceDto { Id = GunOf(index), State = index % 7 == 3 ? DeviceStateDto.Broken : DeviceStateDto.Connected },
        State = JoinedPlayerInGameStateDto.Ready,
        PlayerTypeName = index % 3 == 0 ? "Commander" : "",
        PlayerSessions = [new PlayerSessionDto()],
    };
}
