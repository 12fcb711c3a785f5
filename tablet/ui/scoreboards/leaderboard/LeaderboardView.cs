using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The kind of leaderboard, its period and its rows.</summary>
public sealed class LeaderboardView : ScoreboardView
{
    public Text LeaderboardType => GameTitle;
    public Text SelectedDate { get; set; } = null!;
    public LeaderboardScrollAdapter ScrollAdapter { get; set; } = null!;
    public SceneObject Loader { get; set; } = null!;
    public SceneObject NoPlayers { get; set; } = null!;
    public SceneObject LoadFailed { get; set; } = null!;

    public void ShowLoading() => (Loader.Active, NoPlayers.Active, LoadFailed.Active) = (true, false, false);

    /// <summary>A list that has stayed empty says why.</summary>
    public void ShowLoadEnded(bool success)
    {
        var isEmpty = ScrollAdapter.List.Count == 0;
        (Loader.Active, NoPlayers.Active, LoadFailed.Active) = (false, isEmpty && success, isEmpty && !success);
    }
}
