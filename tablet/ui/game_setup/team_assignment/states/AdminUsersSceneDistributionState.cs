/*
 * Distributes the listed players over the teams with the strategy named by the first argument,
 * then returns to the ready state within the same OnStart. The ready state starts it with the type
 * of the chosen rule.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts everybody on show into a team by one of the rules.</summary>
public sealed class AdminUsersSceneDistributionState() : AdminUsersSceneState(
    isActiveBack: true, isActiveCancel: true, isActiveApply: true, isActiveReady: true, isActiveBulk: true)
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var players = Model.CurrentUsersProxy;
        players.DropKeptRows();
        var strategy = PlayerDistributionStrategyFactory.Create((PlayerDistributionType)args[0]!, players);
        // Reads the rows by index, so the strategy gets the players in the order on show.
        var listed = Enumerable.Range(0, players.Count).Select(row => players.GetValue<PlayerProxy>(row)!);
        Model.ChangeTogether(() => strategy.Distribute(listed, Model.ChangePlayerTeam));
        foreach (var team in players.Teams) players.ProcessAvailableTeam(team.Id);
        EnableTopControls(false);
        GoToReady();
    }
}
