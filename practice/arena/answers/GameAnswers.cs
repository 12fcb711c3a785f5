/*
 * Answers requests about games: the available types, the active and previous game, and the
 * commands that take a game from creation to its results. Most commands find their game by the
 * call's GameId through Try or Do and leave the change to world.Games or world.Battle. Try passes
 * on whether the action was accepted, while Do reports success as soon as the game is found.
 * Commands that answer with more than a result code build their payload or refusal themselves.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>Games from the choice of their type to their results.</summary>
internal sealed class GameAnswers(World world, ArenaSettings settings)
{
    public void AddTo(AnswerBook book)
    {
        AddQuestions(book);
        AddCommands(book);

        book.AddOperation("SUBSCRIBE_TO_GAME_EVENTS", call => Do(call, game => call.Subscriptions.Games.Add(game.Id)));
        // The game is not looked up, so a tablet can also unsubscribe from one that can no longer
        // be found.
        book.AddOperation("UNSUBSCRIBE_FORM_GAME_EVENTS", call =>
        {
            call.Subscriptions.Games.Remove(call.GameId);
            return true;
        });

        // shown and heard in the arena's hall only
        book.AddOperation("ENABLE_MEDALS", _ => true);
        book.Add("PLAY_MANUAL_SCORING_SOUND_REQUEST", call =>
        {
            PlaySound(call);
            return new { };
        });
        // A null payload means that no answer exists for this request, unlike the empty object
        // above.
        book.Add("SHOW_CORRAN_MEDALS", _ => null);
        book.Add("SHOW_CORRAN_LEADERBOARD", _ => null);
    }

    private void AddQuestions(AnswerBook book)
    {
        // Without an active game the conditional call gives null, and comparing with true turns
        // that into false.
        book.Add("GET_GAME_CONFIGURATIONS", _ => new
        {
            GameTypes = GameTypes.All.Select(GameRecords.Type),
            GameCategories = GameTypes.Categories.Select(GameRecords.Category),
            IsContainsActivePlayers = world.Games.Active?.Players.Any() == true,
        });
        book.Add("GET_MANUAL_SCORING_CONFIGURATIONS", _ => new { GameTypes = ManualScoring.GameTypes });
        book.Add("GET_GAME_LOBBY_SETTINGS", call => GameTypes.Find(call.Get<string>("GameTypeId")) is { } type
            ? type.Lobby
            : Refusals.Of("GET_GAME_LOBBY_SETTINGS"));
        book.Add("GET_ACTIVE_GAME", _ => new { Game = GameRecords.Game(world.Games.Active) });
        book.Add("GET_PREVIOUS_GAME", _ => new { Game = GameRecords.Game(world.Games.Previous) });
        book.Add("GET_ACTIVE_GAME_WEAPONS", _ => new
        {
            Weapons = new
            {
                RegularWeaponTypes = Weapons.Guns.ToDictionary(weapon => weapon.Id),
                MeleeWeaponTypes = Weapons.Melee.ToDictionary(weapon => weapon.Id),
                AbilityWeaponTypes = Weapons.Abilities.ToDictionary(weapon => weapon.Id),
            },
        });
    }

    private void AddCommands(AnswerBook book)
    {
        book.Add("CREATE_GAME", Create);
        book.Add("SETUP_GAME", SetUp);
        // Try is false for an unknown game as well as for a start that was refused; both get the
        // same refusal.
        book.Add("START_GAME", call => Try(call, world.Games.Start) ? new { Error = (object?)null } : Refusals.Of("START_GAME"));
        book.AddOperation("REINITIATE_GAME", call => Try(call, world.Games.Reinitiate));
        book.AddOperation("PAUSE_GAME", call => Try(call, world.Games.Pause));
        book.AddOperation("UNPAUSE_GAME", call => Try(call, world.Games.Resume));
        book.AddOperation("END_GAME", call => Do(call, world.Games.End));
        book.AddOperation("SET_TEAMS_SCORE", call => Do(call, game => SetScores(game, call)));
        book.AddOperation("SET_MANUAL_END_GAME_RESULTS", call => Try(call, game => DecideTeams(game, call)));
        // Winners are single players here, so the list of winning teams stays empty.
        book.AddOperation("SET_MANUAL_PLAYER_END_GAME_RESULTS", call =>
            Try(call, game => world.Games.DecideByHand(game, [], call.Get<int[]>("WinnerIds"))));
        book.Add("ZORVEX_BUTTON_CLICKED", PressButton);
    }

    private object? Create(Call call)
    {
        if (GameTypes.Find(call.Get<string>("GameTypeId")) is not { } type)
            return Refusals.Of("CREATE_GAME");

        // The lobby settings are read from the message as a whole, not from a member of it.
        var chosen = new GameSettings(type, call.Get<int>("Duration"), call.Message.Read<LobbySettings>())
        {
            ActivationButtonIndex = call.Get<int>("ActivationButtonIndex"),
        };
        var game = world.Games.Create(chosen, call.Get<int?>("ActiveDeckId"));
        return game is null ? Refusals.Of("CREATE_GAME") : new { Game = GameRecords.Game(game), Error = (object?)null };
    }

    private object? SetUp(Call call)
    {
        // A null from SetUp is a refusal. Otherwise it gives the ids of guns with unsupported
        // firmware: an empty list makes Error null, while a list such as 4 and 9 is sent inside
        // the error.
        if (world.Games.Find(call.GameId) is not { } game || world.Games.SetUp(game) is not { } outdated)
            return Refusals.Of("SETUP_GAME");

        return new
        {
            Error = outdated.Count == 0
                ? null
                : Subclass.GameError("UnsupportedFirmwareChangeGameErrorDto",
                    new { UnsupportedGunIds = outdated, Type = "UnsupportedFirmwareVersions" }),
        };
    }

    private bool DecideTeams(Game game, Call call)
    {
        // Checked before the scores are touched, so a refused request leaves them as they were.
        if (game.State != GameState.ManualEnd)
            return false;

        // The scores are set first, so they are in place when the game is decided.
        SetScores(game, call);
        // A WinTeamId that matches no team leads to an empty list of winners, not to a refusal.
        var winner = game.FindTeam(call.Get<string>("WinTeamId"));
        return world.Games.DecideByHand(game, winner is null ? [] : [winner.Id], []);
    }

    private void SetScores(Game game, Call call)
    {
        foreach (var (teamId, score) in call.Get<Dictionary<string, int>>("TeamIdToScore"))
        {
            // AddScore takes a difference, so the wanted total is turned into one: a team at 30
            // that should have 50 gets 20, and one that should have 25 gets -5. Unknown team ids
            // are skipped.
            if (game.FindTeam(teamId) is { } team)
                world.Battle.AddScore(game, team, score - team.Score);
        }
    }

    private object? PressButton(Call call)
    {
        // The sound belongs to every kind of button and plays even if no points follow. Points
        // need a score button, an active game in the Playing state and a team of the given colour;
        // if one is missing, the press has no further effect.
        PlaySound(call);
        if (call.Get<ButtonKind>("ButtonType") == ButtonKind.Score
            && world.Games.Active is { State: GameState.Playing } game
            && game.Teams.FirstOrDefault(team => team.Colour == call.Get<Colour?>("TeamColor")) is { } team)
            world.Battle.ScoreByButton(game, team, call.Get<int>("Score"));
        return null;
    }

    private void PlaySound(Call call)
    {
        if (call.Get<string?>("SoundName") is { Length: > 0 } sound)
            settings.Log?.Invoke($"the sound \"{sound}\" plays");
    }

    private bool Try(Call call, Func<Game, bool> action) => world.Games.Find(call.GameId) is { } game && action(game);

    /// <summary>
    /// Wraps an action without a result for Try, so that only an unknown game gives false.
    /// </summary>
    private bool Do(Call call, Action<Game> action) => Try(call, game =>
    {
        action(game);
        return true;
    });
}
