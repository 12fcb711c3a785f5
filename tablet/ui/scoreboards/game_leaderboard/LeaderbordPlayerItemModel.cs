namespace Zorvex.CorranCustomer.UI;

/// <summary>A player on the leaderboard of a game, with the results of the session that he is judged by.</summary>
public sealed class LeaderbordPlayerItemModel(ActiveGamePlayerInfo player, ActiveGameTeamInfo? team) : AbstractPlayerModel(player, team)
{
    /// <summary>From 1.</summary>
    public int Postion { get; set; }

    /// <summary>Null while he plays.</summary>
    public long? FinishedTimeInTicks { get; private set; }

    private (int, int, int, int, int) Result => (Score, Kills, Deaths, MaxConsecutiveKills, Accuracy);

    public override void Update(ActiveGamePlayerInfo player, ActiveGameTeamInfo? team)
    {
        base.Update(player, team);
        FinishedTimeInTicks = player.FinishedTimeInTicks;
        if (player.GetFinalSession() is { } session) TakeResults(session);
    }

    public bool EqualsByBestResult(LeaderbordPlayerItemModel other) => Result == other.Result;
}
