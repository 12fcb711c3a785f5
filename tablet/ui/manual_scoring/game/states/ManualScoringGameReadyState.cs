/*
 * Sets up the screen for play, starting with the first team, and runs the commands for time, pause
 * and score editing beside it. The buttons lead to the controller, or to the team editor.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The game runs, or is paused.</summary>
public sealed class ManualScoringGameReadyState : ManualScoringGameCommand, IGotoBackHandler
{
    public void GotoBack() => AskToLeave();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        FollowTabs(Model.Teams.FirstOrDefault());
        ShowRunningOrPaused();
        Listen(GameView.endGameButton.Clicked, Controller.EndGame);
        Listen(GameView.pauseGameButton.Clicked, Controller.PauseOrResumeGame);
        Listen(GameView.editTeamButton.Clicked, EditTeam);
        Run<HandleGameTimeCommand>();
        Run<HandlePauseModeCommand>();
        Run<HandleEditingScoreCommand>();
    }

    private void EditTeam()
    {
        var team = Model.SelectedTeam!;
        // The editor works on this copy with a player list of its own, so the team stays as it was
        // until Save carries name and players over.
        var copy = new ManualTeamItemModel(team.Team) { EditingName = team.TeamName, Players = [.. team.Players] };
        OpenPage<EditTeamCommand>(
            Save, new EditTeamCommand.Params(EditTeamView, GameView.Host, copy, Model.GameType.TeamSettings, Model.NamesCreator));

        void Save()
        {
            team.Change(copy.EditingName, copy.Players);
            ShowRanking();
        }
    }
}
