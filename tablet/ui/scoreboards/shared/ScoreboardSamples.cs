using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the samples of all scoreboards share.</summary>
internal static class ScoreboardSamples
{
    public static SampleArena Show(StageDriver driver, ScoreboardType type, ActiveGameDto game)
    {
        var arena = SampleLiveGame.Start(driver, game);
        ScoreboardBrowserUIManager.Instance.Scoreboard.Type = type;
        ScoreboardBrowserUIManager.Instance.ActivateGameViewer();
        driver.Settle();
        return arena;
    }
}
