/*
 * Only logs its start; unlike the activated states, it adds no listeners and switches no screens.
 */
using Trevano;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator does something else.</summary>
public sealed class DeactivatedScoreboardBrowserState : ScoreboardBrowserCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.ScoreboardBrowser, "Deactivated");
    }
}
