using System;

namespace Practice.Arena.State;

/// <summary>Someone the arena knows: a registered player with a history, or a guest.</summary>
public sealed class Player(int id, string nickname, string? firstName, string? lastName)
{
    public int Id { get; } = id;
    public string Nickname { get; } = nickname;
    public string? FirstName { get; } = firstName;
    public string? LastName { get; } = lastName;

    /// <summary>What the arena keeps of a registered player; guests have none.</summary>
    public Career? Career { get; init; }

    /// <summary>Stands for whoever picks up a gun without signing in; he exists only within a game.</summary>
    public bool IsLocal => Id < 0;
}

/// <summary>The history of a registered player in this arena.</summary>
public sealed class Career
{
    private const int ExperiencePerLevel = 1000;

    public int Experience { get; private set; }
    public int Wins { get; private set; }
    public int Losses { get; private set; }
    public int Kills { get; private set; }
    public int Deaths { get; private set; }
    public int Shots { get; private set; }
    public int Hits { get; private set; }
    public bool Member { get; init; }
    public string? AvatarUrl { get; init; }

    public int Level => 1 + Experience / ExperiencePerLevel;
    public int ExperienceInLevel => Experience % ExperiencePerLevel;
    public int ExperienceForNextLevel => ExperiencePerLevel;
    public int Accuracy => Shots == 0 ? 0 : 100 * Hits / Shots;

    /// <summary>The sum of his games since the arena was switched on; null before the first.</summary>
    public Session? Lately { get; private set; }

    public void Add(bool won, Session session)
    {
        AddEarlier(won ? 1 : 0, won ? 0 : 1, 50 + session.Score / 2, session.Kills, session.Deaths, session.Shots, session.Hits);
        Lately ??= new Session();
        Lately.Score += session.Score;
        Lately.Kills += session.Kills;
        Lately.Deaths += session.Deaths;
        Lately.Shots += session.Shots;
        Lately.Hits += session.Hits;
        Lately.LongestStreak = Math.Max(Lately.LongestStreak, session.LongestStreak);
    }

    /// <summary>Takes over what a player did before this arena kept count.</summary>
    public void AddEarlier(int wins, int losses, int experience, int kills, int deaths, int shots, int hits)
    {
        Wins += wins;
        Losses += losses;
        Experience += experience;
        Kills += kills;
        Deaths += deaths;
        Shots += shots;
        Hits += hits;
    }
}
