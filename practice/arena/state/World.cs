using System;
using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>The whole arena. It stands still until time is made to pass, and one seed always gives the same course.</summary>
public sealed class World
{
    /// <summary>Time passes in equal steps, so that a game does not depend on how it is cut up.</summary>
    private const double Step = 0.05;

    private readonly SortedDictionary<int, Player> _players = [];
    private double _owed;

    public World(int seed, INews news)
    {
        Chance = new Random(seed);
        News = news;
        Arsenal = new Arsenal(news);
        Shop = new Shop(news);
        Pool = new Pool(Arsenal, news);
        Roster = new Roster(this);
        Games = new Games(this);
        Participation = new Participation(this);
        Battle = new Battle(this);
        Boxes = new Boxes(this);
        OpenRange = new OpenRange(this);
    }

    public INews News { get; }
    public Random Chance { get; }
    public ArenaClock Clock { get; } = new();
    public Arsenal Arsenal { get; }
    public Shop Shop { get; }
    public Pool Pool { get; }
    public Roster Roster { get; }
    public Games Games { get; }
    public Participation Participation { get; }
    public Battle Battle { get; }
    public Boxes Boxes { get; }
    public OpenRange OpenRange { get; }
    public IReadOnlyDictionary<int, Player> Players => _players;

    public void Register(Player player) => _players[player.Id] = player;

    public T Pick<T>(IReadOnlyList<T> candidates) => candidates[Chance.Next(candidates.Count)];

    public void Advance(double seconds)
    {
        for (_owed += seconds; _owed >= Step; _owed -= Step)
        {
            Clock.Advance(Step);
            Battle.Advance(Step);
        }
    }
}
