/*
 * Sets up a scripted arena for the operator's screens. MakeArena fills a new arena with answers
 * for what the tablet asks, and OfferGames builds the list of game types among them.
 * StartForOperator starts the application, signs the operator in and may put a game into the
 * arena. Answers are either fixed members or functions that run at each request and copy its id
 * into the response.
 */
using System;
using Engine;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>The games that an arena offers, for the samples of the operator's screens.</summary>
public static class SampleGames
{
    /// <summary>
    /// Each name serves as id and as title of a game type, so the names must differ from one
    /// another.
    /// </summary>
    private static readonly string[] Names =
    [
        "Capture the Flag", "Domination", "Free for All", "Hold the Hill",
        "Last Team Standing", "Night Raid", "Supply Run", "Team Battle", "Zone Control",
    ];

    /// <summary>Starts the application for an operator who has signed in.</summary>
    public static SampleArena StartForOperator(
        StageDriver driver, GameStateDto? game = null, CorranClientState link = CorranClientState.Connected)
    {
        var arena = SampleTablet.Start(driver, link);
        OperatorGate.SignIn();
        // Without a state the arena's game is left alone. With one, the game gets a single team
        // that has no players.
        if (game is { } state) arena.Game = SampleLiveGame.Make(state, teams: 1, playersInTeam: 0);
        return arena;
    }

    /// <summary>An arena that answers what the tablet asks on the way to every screen.</summary>
    public static SampleArena MakeArena()
    {
        var arena = new SampleArena();
        arena.Answer(GET_ARENA_INFO, "'ArenaId':1,'Name':'Practice arena'");
        // Looks up the arena's game at each request, so a game that is set or changed later is
        // seen, and none gives a response without a game.
        arena.Answers[GET_ACTIVE_GAME] = request => new GetActiveGameResponse { Id = request.Id, Game = arena.Game };
        // These get a response with no members besides its type, which leaves the rest at their
        // defaults.
        arena.Accept(GET_PREVIOUS_GAME, GET_ARMORIES_INFO, GET_UPSELL_ASSIGNING_INFO, GET_PLAYERS_IN_POOL,
            SUBSCRIBE_TO_GAME_EVENTS, UNSUBSCRIBE_FORM_GAME_EVENTS, SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS,
            UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS);
        // Spells out an empty player list, which Accept would leave out of the response.
        arena.Answer(GET_PREVIOUS_SESSION, "'Players':[]");
        arena.Answers[GET_BATTLE_COINS_BALANCE] = request => new GetBattleCoinsBalanceResponse
        {
            Id = request.Id,
            Balance = new BattleCoinsBalanceDto { AvailableBalance = 1200, ReservedBalance = 300 },
        };
        arena.Answers[GET_ALL_WEAPONS] = request => new GetAllWeaponsResponse
        {
            Id = request.Id,
            RegularWeaponTypes = SampleWeapons.Guns,
            MeleeWeaponTypes = SampleWeapons.Melee,
            AbilityWeaponTypes = SampleWeapons.Abilities,
        };
        // Passes all nine names; a sample that needs other games can replace this answer with its
        // own call of OfferGames.
        arena.Answers[GET_GAME_CONFIGURATIONS] = request => OfferGames(request.Id, Names);
        arena.Answers[GET_GAME_LOBBY_SETTINGS] = request => new GetGameLobbySettingsResponse
        {
            Id = request.Id,
            ScoreToWinEnabled = true,
            ScoreToWin = 2500,
            FriendlyFire = true,
            Lives = 3,
            MaxHealth = 100,
            StartingArmor = 25,
            MaxArmor = 50,
            AutoRespawn = true,
            Volume = 7,
            PrimaryWeaponTypeId = "Burst Rifle",
            SecondaryWeaponTypeId = "Sparrow",
            MeleeWeaponTypeId = "Knife",
            AbilityLeftButtonWeaponTypeId = "Patch Kit",
            AbilityModeButtonWeaponTypeId = "Flash Puck",
            AvailableWeaponTypeIds = ["Hailstorm", "Longview"],
        };
        return arena;
    }

    /// <summary>
    /// Offers each name as a game type of duration 600 and lists it in both categories, of which
    /// the second is premium. Two names give two types and two categories of two games; no names
    /// give two empty categories.
    /// </summary>
    public static GetGameConfigurationsResponse OfferGames(string requestId, params string[] names) => new()
    {
        Id = requestId,
        GameTypes = [.. Array.ConvertAll(names, static name => new GameTypeDto { Id = name, Name = name, Duration = 600 })],
        GameCategories =
        [
            new() { Id = "team", Name = "Team games", GameIDs = [.. names] },
            new()
            {
                Id = "members",
                Name = "Members only",
                GameIDs = [.. names],
                GameCategorySpecificationType = GameCategorySpecificationTypeDto.Premium,
            },
        ],
    };
}
