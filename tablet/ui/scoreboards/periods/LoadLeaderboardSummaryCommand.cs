namespace Zorvex.CorranCustomer.UI;

/// <summary>Gets the summary of the leaderboards, behind the builder's loading cover.</summary>
public abstract class LoadLeaderboardSummaryCommand : ScoreboardManageCommand
{
    public const string DefaultError = "Unable to load leaderboard summary";

    /// <summary>Why it failed.</summary>
    public string Error { get; protected set; } = DefaultError;
    public LeaderboardSummary? Summary { get; protected set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var fader = View.LoadingFader;
        fader.Active = true;
        AtRelease(() => fader.Active = false);
    }
}
