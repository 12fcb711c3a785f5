namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts everybody on show into a team by one of the rules.</summary>
public sealed class AdminUsersSceneDistributionState() : AdminUsersSceneState(
    isActiveBack: true, isActiveCancel: true, isActiveApply: true, isActiveReady: true, isActiveBulk: true)
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var players = Model.CurrentUsersProxy!;
        var strategy = PlayerDistributionStrategyFactory.Create((PlayerDistributionType)args[0]!, players);
        for (var i = 0; i < players.Count; i++)
        {
            var player = players.GetValue<PlayerProxyWithUpsells>(i)!;
            // when all teams are full, one of the places is his own
            Model.ChangePlayerTeam(player, strategy.AllocateTeam()?.Id ?? player.TeamId);
        }
        foreach (var team in players.Teams) players.ProcessAvailableTeam(team.Id);
        EnableTopControls(false);
        GoToReady();
    }
}
