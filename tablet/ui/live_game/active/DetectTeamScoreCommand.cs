/*
 * Copies each team's score into its TeamModel, at the start and whenever the arena reports a
 * change; an id without a model is passed over.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the scores on the screen as the arena counts them.</summary>
public sealed class DetectTeamScoreCommand : GameActiveCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameController.ChangedTeamScore, OnTeamScoreChanged);
        if (GameController.CurrentGame is not { } game) return;
        // The signal tells only of changes, so earlier points are read here.
        foreach (var team in game.Teams) OnTeamScoreChanged(team.Id, team.Score);
    }

    private void OnTeamScoreChanged(string teamId, int score)
    {
        if (Model.LstTeams.Find(team => team.TeamId == teamId) is not { } team) return;
        team.Score = score;
        team.SetChanged();
    }
}
