/*
 * Builds the model of the team totals, gives it to the controller and the tab, and has it follow
 * changes of score and game.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the teams' scores as the game goes on.</summary>
public sealed class TeamsScoreboardSceneReadyState : ScoreboardSceneCommand<TotalTeamScoreboardSceneController>
{
    private TotalTeamScoreboardSceneView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ListenToBack(View.BackButton);
        var model = new TotalTeamScoreboardSceneModel(Scoreboard);
        // Back is wired by now, so a screen without a game can still be left.
        if (model.Game is null) return;

        View.TotalTeamTab.Model = Controller.Model = model;
        ShowNameAndClock(View, model);
        Listen(GameController.ChangedTeamScore, model.SetChanged);
        Listen(GameController.ChangedGame, model.UpdateTeams);
        WatchLink();
    }
}
