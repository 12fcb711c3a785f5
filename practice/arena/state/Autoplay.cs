using System;
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Stands in for the operator: runs short games one after another, and leaves alone a game that somebody else has made.</summary>
public sealed class Autoplay(World world, Func<IEnumerable<int>> watchedBoxes, Action<string> say)
{
    // in seconds; each is long enough to look at the screen that it brings up
    private const int GameTime = 75, LobbyTime = 8, PauseTime = 6, RefereeTime = 5, RestTime = 15, TimeBetweenDeeds = 5;

    private const int DecksThatPlay = 2;

    private static readonly string[] Programme =
    [
        "team-battle", "bomb-squad", "free-for-all", "four-corners", "king-of-the-hill", "open-range", "referee-decides",
        "button-trio", "last-squad",
    ];

    private IEnumerator<double>? _course;
    private Game? _game, _paused;
    private int _played;

    /// <summary>Switched off, it leaves its game as it stands; switched on again, it goes on with that game.</summary>
    public void Switch(bool on)
    {
        if (on == _course is not null)
            return;

        _course = on ? Course().GetEnumerator() : null;
        if (_course is not null)
            Continue(_course);
    }

    private void Continue(IEnumerator<double> course)
    {
        if (course == _course && course.MoveNext())
            world.Clock.After(course.Current, () => Continue(course));
    }

    /// <summary>Yields the seconds to wait before its next step.</summary>
    private IEnumerable<double> Course()
    {
        while (true)
        {
            if (world.Games.Active is null)
            {
                _game = Create();
                yield return LobbyTime;
            }

            while (world.Games.Active is { } game)
                yield return game == _game ? Step(game) : 1;
            yield return RestTime;
        }
    }

    private Game Create()
    {
        if (_played > 0 && _played % Programme.Length == 0)
            world.Games.ClearSession();

        var type = GameTypes.Find(Programme[_played++ % Programme.Length])!;
        var game = world.Games.Create(new GameSettings(type, GameTime, type.Lobby), null)!;
        world.Games.FillTeams(game, Enumerable.Range(1, DecksThatPlay).SelectMany(world.Pool.Deck)
            .Where(waiting => waiting.Gun is { State: DeviceState.Connected, Outdated: false }));
        say($"the arena plays {type.Name}");
        return game;
    }

    /// <summary>Does what the game's state calls for and gives the seconds to wait.</summary>
    private double Step(Game game)
    {
        switch (game.State)
        {
            case GameState.Initiated when world.Games.SetUp(game) is not []:
                say($"{game.Type.Name} cannot be set up: it needs players with guns that are up to date");
                world.Games.End(game);
                break;
            case GameState.Ready:
                world.Games.Start(game);
                break;
            case GameState.Playing:
                return Play(game);
            case GameState.Paused:
                world.Games.Resume(game);
                break;
            case GameState.ManualEnd:
                return Referee(game);
        }

        return 1;
    }

    private double Play(Game game)
    {
        var time = game.PlayTime.Now;
        if (time == 0)
            return 1;

        if (time >= GameTime)
        {
            // a continuous game never ends by itself
            world.Games.End(game);
            return 1;
        }

        if (_played % 2 == 0 && time >= GameTime / 2.0 && _paused != game)
        {
            _paused = game;
            world.Games.Pause(game);
            return PauseTime;
        }

        foreach (var box in watchedBoxes().Distinct().Select(world.Boxes.Find).OfType<Box>())
            world.Boxes.Visit(box);
        if (game.Type.Buttons.Where(button => button.Kind == ButtonKind.Score).ToList() is [_, ..] buttons)
            world.Battle.ScoreByButton(game, world.Pick(game.OpenTeams), world.Pick(buttons).Score);
        return TimeBetweenDeeds;
    }

    private double Referee(Game game)
    {
        world.Clock.After(RefereeTime, () => world.Games.DecideByHand(game, [world.Pick(game.OpenTeams).Id], []));
        return RefereeTime + 1;
    }
}
