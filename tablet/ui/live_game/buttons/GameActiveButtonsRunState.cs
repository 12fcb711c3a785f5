/*
 * Fills the button panel from the game's model, keeps track of the team that scores, and sends
 * each press to the arena. The chosen team is held here for the requests and by its id in the
 * controller, where a later run of this state finds it again. Ending, pausing, scores and clock
 * are left to the commands started in OnStart.
 */
using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks a team and presses buttons for it; its score moves when the arena says so.</summary>
public sealed class GameActiveButtonsRunState : GameActiveState<GameActivePanelButtonsView>
{
    private TeamModel? _selectedTeamModel;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TxtTittle.Value = GameActiveRunState.ActiveGame;
        Panel.TeamsHolder.Active = !Model.IsSinglPlayerWinEnable && Model.LstTeams.Count > 0;
        Panel.SetButtonsView(Model.LstButtons.ConvertAll(static button => new ButtonModel(button)));
        // A single-winner game hides the picker, so it takes the first team, as does a game where
        // the remembered id is no longer found. Without teams nothing is selected, and presses go
        // out with a null colour.
        var chosen = Model.IsSinglPlayerWinEnable ? null : Model.LstTeams.Find(team => team.TeamId == Controller.ScoringTeamId);
        if ((chosen ?? Model.LstTeams.FirstOrDefault()) is { } first) OnTeamSelected(first);

        Listen(Panel.TeamSelected, OnTeamSelected);
        Listen(Panel.SelectedTeam.ScoreEdited, Controller.ChangeTeamScore);
        Listen(Panel.ButtonPressed, OnOnScoreButtonClicked);
        Listen(Panel.PlayersButton.Clicked, OnPlayersButtonClicked);
        // Has to come after base.OnStart, which enables these controls: if the game is already
        // ending, the command disables them again and frees only Back.
        StateMachine.Execute<SteerGameCommand>(new SteerGameCommand.Parameters(Panel.EndButton, Panel.PauseButton, SetInteractable));
        StateMachine.Execute<DetectTeamScoreCommand>();
        ExecuteOn<DetectTimeLeftCommand>(Controller.Host);
    }

    protected override void SetInteractable(bool isInteractible)
    {
        base.SetInteractable(isInteractible);
        Panel.EndButton.Interactable = Panel.PauseButton.Interactable = Panel.PlayersButton.Interactable = isInteractible;
    }

    // the arena has no answer to this request, so its time-out is no fault
    private void OnOnScoreButtonClicked(ButtonModel button) => CorranGateway.Instance.Games.ZorvexButtonClicked(
        _selectedTeamModel?.ColorType, button.Sound, button.Score,
        button.Type == ButtonType.Sound ? ButtonTypeDto.Sound : ButtonTypeDto.Score);

    private void OnPlayersButtonClicked() => StateMachine.ApplyState<GameActiveManagePlayersInitState>();

    private void OnTeamSelected(TeamModel team)
    {
        _selectedTeamModel = team;
        Controller.ScoringTeamId = team.TeamId;
        // The team chosen before goes back among the others here.
        Panel.SetTeamViews(team, Model.LstTeams.FindAll(other => other != team));
    }
}
