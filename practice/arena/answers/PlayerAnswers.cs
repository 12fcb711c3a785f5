/*
 * Answers requests about single players: registration and profile, subscriptions, live data and
 * the operator's actions on them. Actions on one player go through Do, which looks only in the
 * active game, while those on several go through DoAll, which finds the game by the call's GameId.
 * Both hand game and player to a function whose bool becomes the result code. The checks made here
 * come before the calls to Participation and Battle, which carry out the change.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>Single players: their history, their live state and what the operator does to them.</summary>
internal sealed class PlayerAnswers(World world)
{
    public void AddTo(AnswerBook book)
    {
        book.Add("GET_PLAYER_REGISTRATION", call => new { Registered = FindCareer(call) is not null });
        // A player without a career gets the profile of a new one instead of a refusal.
        book.Add("GET_PLAYER_PROFILE", call => Profile(FindCareer(call) ?? new Career()));
        book.Add("REGISTER_PLAYER", Register);
        book.Add("CHANGE_PLAYERS_AVATAR", _ => null);

        book.Add("GET_PREVIOUS_SESSION", _ => new { Players = world.Games.Session.Select(PlayerRecords.Joined) });
        book.Add("CLEAR_PLAYERS_SESSION", _ =>
        {
            world.Games.ClearSession();
            return new { };
        });

        book.Add("GET_PLAYER_ENTITY_DATA", call => new { Players = Entities(call) });
        book.AddOperation("SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS", call =>
        {
            call.Subscriptions.Players.UnionWith(call.Get<int[]>("PlayersId"));
            return true;
        });
        book.AddOperation("UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS", call =>
        {
            call.Subscriptions.Players.ExceptWith(call.Get<int[]>("PlayersId"));
            return true;
        });

        AddActions(book);
    }

    private void AddActions(AnswerBook book)
    {
        var participation = world.Participation;
        book.AddOperation("START_PLAYER_GAME", call => Do(call, participation.LetIn));
        book.AddOperation("END_PLAYER_GAME", call => Do(call, (game, player) => Retire(game, player, PlayerState.Ended)));
        book.AddOperation("BAN_PLAYER", call => Do(call, (game, player) => Retire(game, player, PlayerState.Banning)));
        book.AddOperation("RETURN_PLAYER_IN_GAME", call => Do(call, participation.Return));
        book.AddOperation("RESET_PLAYER_GAME", call => Do(call, Reset));
        book.AddOperation("KILL_PLAYER", call => Do(call, Kill));
        // Respawn's outcome is read from the player afterwards: Success means that he is playing
        // now.
        book.AddOperation("RESPAWN_PLAYER", call => Do(call, (game, player) =>
        {
            world.Battle.Respawn(game, player);
            return player.IsPlaying;
        }));
        book.AddOperation("SET_PLAYER_DATA", call => Do(call, (game, player) => SetData(game, player, call.Get<Properties>("Properties"))));

        book.AddOperation("START_DEFERRED_GAME_FOR_PLAYERS", call => DoAll(call, participation.LetIn));
        book.AddOperation("RESET_PLAYERS_IN_GAME", call => DoAll(call, Reset));
        book.AddOperation("ADD_PLAYER_TO_TEAM", call => EnterTeam(call, "TeamId"));
        book.AddOperation("CHANGE_PLAYER_TEAM", call => EnterTeam(call, "NewTeamId"));
    }

    private static object Profile(Career career) => new
    {
        career.Level,
        Experience = career.ExperienceInLevel,
        MaxExperience = career.ExperienceForNextLevel,
        career.Wins,
        Loses = career.Losses,
        career.Kills,
        career.Deaths,
        career.Accuracy,
        Membership = career.Member,
    };

    private object Register(Call call)
    {
        // The career is filled with the earlier totals before the player is registered, so the
        // world receives him complete.
        var career = new Career { Member = call.Get<bool>("Membership") };
        career.AddEarlier(call.Get<int>("Wins"), call.Get<int>("Loses"), call.Get<int>("Experience"),
            call.Get<int>("Kills"), call.Get<int>("Deaths"), call.Get<int>("Shots"), call.Get<int>("OutHits"));
        world.Register(new Player(
            call.Get<int>("PlayerId"), call.Get<string>("Nickname"), call.Get<string?>("FirstName"), call.Get<string?>("LastName"))
        {
            Career = career,
        });
        return new { };
    }

    private IEnumerable<object> Entities(Call call)
    {
        // Any sign other than "Current" means the previous game.
        var game = call.Get<string>("GameExistenceSign") == "Current" ? world.Games.Active : world.Games.Previous;
        // Ids that are not in this game come back from Find as null, and OfType drops them, so the
        // answer can hold fewer players than were asked for.
        return game is null
            ? []
            : call.Get<int[]>("PlayersId").Select(game.Find).OfType<GamePlayer>().Select(player => PlayerRecords.Entity(game, player));
    }

    private bool Retire(Game game, GamePlayer player, PlayerState state)
    {
        // Someone already out cannot be retired again, and a finished game is no longer changed.
        if (player.IsOut || game.IsOver)
            return false;

        world.Participation.Retire(game, player, state);
        return true;
    }

    private bool Reset(Game game, GamePlayer player)
    {
        if (!game.Started || game.IsOver)
            return false;

        world.Participation.Reset(game, player);
        return true;
    }

    private bool Kill(Game game, GamePlayer player)
    {
        if (!player.IsFighting)
            return false;

        world.Battle.Kill(game, player, null);
        return true;
    }

    private bool SetData(Game game, GamePlayer player, Properties wanted)
    {
        // Must be read before Health is overwritten below, since it tells a death caused by this
        // request from one that came earlier.
        var wasAlive = player is { Launched: true, Health: > 0 };
        // The new loadout and its reload come before the single values, so that Ammo and Magazines
        // named in the same request have the last word.
        if (wanted.WeaponSettings is { } weapons)
        {
            player.Loadout = weapons.ToLoadout();
            player.Reload();
        }

        // Null means that the request leaves a value alone, while zero is a real value: with 3
        // lives, null keeps 3 and 0 sets 0.
        player.Lives = wanted.Lives ?? player.Lives;
        player.Health = wanted.Health ?? player.Health;
        player.Bullets = wanted.Ammo ?? player.Bullets;
        player.Magazines = wanted.Magazines ?? player.Magazines;
        player.Streak = wanted.Streak ?? player.Streak;
        player.Session.Kills = wanted.Kills ?? player.Session.Kills;
        player.Session.Deaths = wanted.Deaths ?? player.Session.Deaths;
        player.Session.LongestStreak = wanted.LongestStreaks ?? player.Session.LongestStreak;
        player.Session.Score = wanted.Score ?? player.Session.Score;
        // Without AssignedGun the gun stays as it is. With one that has no GunId, GiveGun gets
        // null in place of a gun.
        if (wanted.AssignedGun is { } gun)
            world.Roster.GiveGun(player.Id, gun.GunId is { } id ? world.Arsenal.Find(id) : null);

        // Health going from 100 to 0 is handled as a kill. For someone already at 0, or not
        // launched, only the change is announced.
        if (wasAlive && player.Health <= 0)
            world.Battle.Kill(game, player, null);
        else
            world.News.PlayerChanged(game, player);
        return true;
    }

    /// <summary>
    /// The member is a parameter because the two requests name the team differently: TeamId and
    /// NewTeamId.
    /// </summary>
    private bool EnterTeam(Call call, string member) =>
        world.Games.Find(call.GameId) is { } game
        && world.Roster.EnterTeam(game, call.Get<int>("PlayerId"), call.Get<string>(member));

    /// <summary>
    /// False if there is no active game, if the player is not in it, or if the action refuses.
    /// </summary>
    private bool Do(Call call, Func<Game, GamePlayer, bool> action) =>
        world.Games.Active is { } game && game.Find(call.Get<int>("PlayerId")) is { } player && action(game, player);

    private bool DoAll(Call call, Func<Game, GamePlayer, bool> action)
    {
        if (world.Games.Find(call.GameId) is not { } game)
            return false;

        // Ids not found in the game are dropped before counting, so they do not spoil the result,
        // and an empty list succeeds with 0 of 0.
        var players = call.Get<int[]>("PlayerIds").Select(game.Find).OfType<GamePlayer>().ToList();
        // Count visits every player, where All would stop at the first refusal. If one of three is
        // refused, the other two are still handled, and 2 against 3 gives Fault.
        return players.Count(player => action(game, player)) == players.Count;
    }

    /// <summary>
    /// Null both for an unknown player and for a known one without a career, so neither counts as
    /// registered.
    /// </summary>
    private Career? FindCareer(Call call) => world.Players.GetValueOrDefault(call.Get<int>("PlayerId"))?.Career;

    /// <summary>
    /// The values are nullable so that SetData can tell a missing one from zero.
    /// </summary>
    private sealed record Properties(
        int? Lives, int? Health, int? Ammo, int? Magazines, int? Kills, int? Deaths, int? Streak, int? LongestStreaks, int? Score,
        WeaponWish? WeaponSettings, GunWish? AssignedGun);

    private sealed record GunWish(int? GunId);

    private sealed record WeaponWish(
        string? PrimaryWeaponTypeId, string? SecondaryWeaponTypeId, string? MeleeWeaponTypeId, string[] AvailabledWeaponTypeIds,
        string? LeftAttachmentWeaponTypeId, string? ModeAttachmentWeaponTypeId, string? RightAttachmentWeaponTypeId)
    {
        public Loadout ToLoadout() => new(
            PrimaryWeaponTypeId, SecondaryWeaponTypeId, MeleeWeaponTypeId, AvailabledWeaponTypeIds,
            LeftAttachmentWeaponTypeId, ModeAttachmentWeaponTypeId, RightAttachmentWeaponTypeId);
    }
}
