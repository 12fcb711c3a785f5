/*
 * Joins the team panel to the verdict: a tapped team or Draw overwrites WinnerTeamId and signals
 * the model so that the panel redraws, and Apply sends that id with the scores read from the rows.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks the winning team or a draw, and may correct the final scores.</summary>
public sealed class GameActiveManualEndState : GameActiveVerdictState<GameActivePanelManualEndView>
{
    private ManualEndModel _model = null!;

    protected override void OnStart(object?[] args)
    {
        // Must come first, because it sets the Verdict that the model takes.
        base.OnStart(args);
        Panel.Model = _model = new ManualEndModel(Model.LstTeams, Verdict);
        StateMachine.Execute<DetectTeamScoreCommand>();
        Listen(Panel.TeamSelected, team => OnWinnerSelected(team.TeamId));
        Listen(Panel.BtnDraw.Clicked, OnBtnDrawClicked);
        Listen(Panel.BtnApply.Clicked, OnBtnApplyClicked);
    }

    private void OnWinnerSelected(string teamId)
    {
        Verdict.WinnerTeamId = teamId;
        _model.SetChanged();
    }

    /// <summary>
    /// Goes where a team id would, so the panel finds no such team but still sees a choice.
    /// </summary>
    private void OnBtnDrawClicked() => OnWinnerSelected(kDraw);

    private void OnBtnApplyClicked()
    {
        var scores = Panel.ReadScores();
        SendVerdict(() => GameController.ManualEndGame(Verdict.WinnerTeamId, scores));
    }
}
