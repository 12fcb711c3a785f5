using System;
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Leads a game through its states and keeps what is left of it afterwards.</summary>
public sealed class Games(World world)
{
    private readonly List<GamePlayer> _session = [];
    private int _created;

    public Game? Active { get; private set; }
    public Game? Previous { get; private set; }

    /// <summary>Everybody who played since the session was cleared, once for each game.</summary>
    public IReadOnlyList<GamePlayer> Session => _session;

    /// <summary>Gives the active game when that is its id.</summary>
    public Game? Find(string gameId) => Active?.Id == gameId ? Active : null;

    public void ClearSession()
    {
        _session.Clear();
        world.News.SessionChanged();
    }

    /// <summary>Replaces a game that has not started; a started one has to be ended first.</summary>
    public Game? Create(GameSettings settings, int? deckId)
    {
        if (Active is { Started: true })
            return null;
        if (Active is { } abandoned)
            Drop(abandoned);

        var game = Active = new Game($"game-{++_created}", settings);
        world.Boxes.Bind(game);
        world.News.GameCreated(game);
        if (deckId is { } deck)
            FillTeams(game, world.Pool.Deck(deck));
        Later(game, 1, () =>
        {
            Enter(game, GameState.Initiated);
            world.Boxes.Announce();
        });
        return game;
    }

    /// <summary>Gives the numbers of the guns that cannot run the game; empty means the game is being set up.</summary>
    public IReadOnlyList<int>? SetUp(Game game)
    {
        if (game.State != GameState.Initiated || !game.Players.Any())
            return null;

        var outdated = game.Players.Select(player => player.Gun).OfType<Gun>().Where(gun => gun.Outdated).Select(gun => gun.Id).ToList();
        if (outdated.Count > 0)
            return outdated;

        Enter(game, GameState.Setup);
        Later(game, 1.5, () => Enter(game, GameState.Ready));
        return [];
    }

    public bool Reinitiate(Game game) =>
        Pass(game, [GameState.Setup, GameState.Ready], GameState.Reinitiating, 0.5, GameState.Initiated);

    public bool Start(Game game)
    {
        if (game.State != GameState.Ready)
            return false;

        Enter(game, GameState.Starting);
        Later(game, 1, () =>
        {
            game.Started = true;
            world.Battle.Begin(game);
            Enter(game, GameState.Playing);
        });
        return true;
    }

    public bool Pause(Game game) => Pass(game, [GameState.Playing], GameState.Pausing, 0.5, GameState.Paused);

    public bool Resume(Game game) => Pass(game, [GameState.Paused], GameState.Resuming, 0.5, GameState.Playing);

    /// <summary>Works in every state; a game that never started leaves nothing behind.</summary>
    public void End(Game game)
    {
        if (!game.Started)
        {
            game.Outcome = Outcome.Draw;
            Active = null;
            world.News.GameDecided(game);
            ReturnPlayers(game);
        }
        else if (game.Type.DecidedByHand && !game.IsOver)
            Enter(game, GameState.ManualEnd);
        else if (game.State is not (GameState.Finishing or GameState.GameOver))
        {
            Results.Decide(game);
            Finish(game);
        }
    }

    /// <summary>Takes the operator's verdict; no winner is a draw.</summary>
    public bool DecideByHand(Game game, IReadOnlyList<string> teams, IReadOnlyList<int> players)
    {
        if (game.State != GameState.ManualEnd)
            return false;

        Results.Set(game, teams, players);
        Finish(game);
        return true;
    }

    /// <summary>Puts a game into a state at once, without the way there. A started game does not go back.</summary>
    public bool Force(Game game, GameState state)
    {
        if (game.Started && state < GameState.Playing)
            return false;

        if (!game.Started && state >= GameState.Playing)
        {
            game.Started = true;
            world.Battle.Begin(game);
        }

        if (state is GameState.Finishing or GameState.GameOver)
        {
            Results.Decide(game);
            Finish(game);
        }

        if (state is GameState.GameOver)
            Complete(game);
        else if (game.State != state)
            Enter(game, state);
        return true;
    }

    /// <summary>The game leaves nothing behind, and nobody is told.</summary>
    public void Drop(Game game)
    {
        Active = null;
        ReturnPlayers(game);
    }

    /// <summary>Shares players out evenly, as far as there are places.</summary>
    public void FillTeams(Game game, IEnumerable<Waiting> players)
    {
        foreach (var waiting in players.ToList())
            world.Roster.EnterTeam(game, waiting.Player, game.OpenTeams.MinBy(team => team.Players.Count)!);
    }

    private bool Pass(Game game, GameState[] from, GameState through, double seconds, GameState to)
    {
        if (!from.Contains(game.State))
            return false;

        Enter(game, through);
        Later(game, seconds, () => Enter(game, to));
        return true;
    }

    private void Finish(Game game)
    {
        Medals.AfterGame(game);
        Enter(game, GameState.Finishing);
        Later(game, 1, () => Complete(game));
    }

    private void Complete(Game game)
    {
        Enter(game, GameState.GameOver);
        Later(game, 0.5, () =>
        {
            Active = null;
            Previous = game;
            _session.AddRange(game.Players);
            Results.Record(game);
            world.News.GameDecided(game);
            world.Shop.Consume(game.Players.Select(player => player.Id));
            ReturnPlayers(game);
            world.News.SessionChanged();
            world.News.StatisticUploaded();
        });
    }

    private void ReturnPlayers(Game game)
    {
        world.Boxes.Release();
        foreach (var player in game.Players.ToList())
        {
            if (player.Player.IsLocal)
                world.Roster.ReturnGun(player.Id);
            else
                world.Pool.Enter(player.Player, player.HomeDeck ?? 1);
        }
    }

    private void Enter(Game game, GameState state)
    {
        game.Enter(state);
        world.News.GameStateChanged(game);
    }

    /// <summary>Does something later unless the game has moved on by then.</summary>
    private void Later(Game game, double seconds, Action action)
    {
        var phase = game.Phase;
        world.Clock.After(seconds, () =>
        {
            if (Active == game && game.Phase == phase)
                action();
        });
    }
}
