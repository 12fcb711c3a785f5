/*
 * Scripts an arena with a running game whose teams hold players in different states, while others
 * wait in the pool. Script builds the game without players, adds them by index, and then fills the
 * pool with the indices that follow. It also answers requests for the game's weapons and for the
 * records of players, which MakeRecord makes up on demand.
 */
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>A running game of a scripted arena with players in every state, and more who wait on the first deck.</summary>
public static class SampleLatecomers
{
    /// <summary>The teams have as many players in each of these states as there are teams, counted from id 1 in this order.</summary>
    private static readonly JoinedPlayerInGameStateDto[] States = [Playing, Playing, DeferredReady, DeferredSetup, Ended];

    public static void Script(SampleArena arena, int teams = 2, int waiting = 8)
    {
        // Each team gets one player for each entry of States, so two teams make ten players.
        var (game, inGame) = (SampleLiveGame.Make(GameStateDto.Playing, teams, playersInTeam: 0), teams * States.Length);
        // The remainder picks the team and the quotient the state. With two teams, indices 4 and 5
        // are DeferredReady, one in each team. More than six teams would fail here, since the game
        // is made with six at most.
        for (var index = 0; index < inGame; index++) game.Teams![index % teams].Players!.Add(MakePlayer(index, States[index / teams]));
        arena.Game = game;
        // Starts where the game's indices end, by default 10 to 17, so nobody is both in the game
        // and in the pool.
        SampleRoster.FillPool(arena, Enumerable.Range(inGame, waiting), static _ => 1);
        // The count covers players and waiting alike, 18 by default.
        SampleRoster.Equip(arena, inGame + waiting);
        arena.Answers[GET_ACTIVE_GAME_WEAPONS] =
            request => new GetActiveGameWeaponsResponse { Id = request.Id, Weapons = SampleWeapons.OfGame };
        // Gives a record for each id asked for, without checking that such a player exists.
        arena.Answers[GET_PLAYER_ENTITY_DATA] = request => new GetPlayerEntityDataResponse
        {
            Id = request.Id,
            Players = ((GetPlayerEntityDataRequest)request).PlayersId.ConvertAll(static id => MakeRecord(id)),
        };
    }

    /// <summary>
    /// Unarmed takes away just the current weapon; the weapon settings stay.
    /// </summary>
    public static PlayerGameEntityDto MakeRecord(int id, int health = 100, int kills = 9, bool isArmed = true, int lives = 101) => new()
    {
        MainInfo = new PlayerMainInfoDto { Id = id },
        Lives = lives,
        Health = health,
        Kills = kills,
        Deaths = 3,
        Streak = 2,
        LongestStreaks = 4,
        Score = 540,
        Accuracy = 62,
        CurrentWeapon = isArmed ? new PlayerWeaponEntityDto { Name = "Burst Rifle", Bullets = 30, Magazines = 5 } : null,
        WeaponSettings = new PlayerWeaponSettingsDto { PrimaryWeaponTypeId = "Burst Rifle", SecondaryWeaponTypeId = "Sparrow" },
    };

    /// <summary>
    /// A player in DeferredSetup has no gun yet, and only those Playing or Ended count as launched.
    /// Indices 0, 3, 6 and 9 are commanders.
    /// </summary>
    private static JoinedPlayerDto MakePlayer(int index, JoinedPlayerInGameStateDto state) => new()
    {
        Profile = SampleRoster.MakeProfile(index),
        Gun = state == DeferredSetup ? null : new DeviceDto { Id = SampleRoster.GunOf(index), State = DeviceStateDto.Connected },
        State = state,
        IsLaunchedOnDevice = state is Playing or Ended,
        PlayerTypeName = index % 3 == 0 ? "Commander" : "",
        PlayerSessions = [new PlayerSessionDto()],
    };
}
