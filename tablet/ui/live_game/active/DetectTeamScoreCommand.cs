namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the scores on the screen as the arena counts them.</summary>
public sealed class DetectTeamScoreCommand : GameActiveCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedTeamScore.Add(OnTeamScoreChanged);
        if (GameController.CurrentGame is not { } game) return;
        foreach (var team in game.Teams) OnTeamScoreChanged(team.Id, team.Score);
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedTeamScore.Remove(OnTeamScoreChanged);
        base.OnReleaseResources();
    }

    private void OnTeamScoreChanged(string teamId, int score)
    {
        if (!IsRunning || Model.LstTeams.Find(team => team.TeamId == teamId) is not { } team) return;
        team.Score = score;
        team.SetChanged();
    }
}
