/*
 * Runs the set-up page once the game types are known: fills the dropdown, keeps the model in step
 * with the operator's choices and hands the result to the game scene. OnStart selects the first
 * type itself, and later choices run through the same method, which rebuilds the teams and
 * rewrites name, time and tiles.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The operator picks a type, names the game and edits its teams.</summary>
public sealed class ManualScoringGameCreationReadyState : ManualScoringGameCreationState
{
    private EditTeamCommand? _editor;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var view = CreateGameView;
        view.ShowGameTypes(Model.GameTypes);
        // Index 0 would throw on an empty list, and the view has already shown its notice and left
        // the controls disabled.
        if (Model.GameTypes.Count == 0) return;
        OnSelectedGameTypeChanged(0);
        Listen(view.DrpGameTypes.ValueChanged, OnSelectedGameTypeChanged);
        Listen(view.TeamsView.TeamSelected, OnTeamSelected);
        Listen(view.InputGameName.ValueChanged, OnGameNameChanged);
        Listen(view.BtnCreate.Clicked, OnCreateButtonClicked);
    }

    private void OnSelectedGameTypeChanged(int index)
    {
        var type = Model.GameTypes[index];
        // Replaces the name and the teams, so edits made under the previous type are lost. The
        // lines below read the new values from the model.
        Model.Select(type, Controller.NamesCreator);
        var time = type.GameDurationEnabled ? TimerService.GetFormattedTime(type.GameDuration) : "Unlimited";
        CreateGameView.TxtGameTime.Value = $"Game time: {time}";
        CreateGameView.InputGameName.SetWithoutNotify(Model.GameName);
        CreateGameView.TeamsView.Show(Model.Teams);
    }

    private void OnGameNameChanged(string text) => Model.GameName = text;

    private void OnTeamSelected(ManualTeamItemModel team)
    {
        // two fingers on two tiles
        if (_editor is { IsFinishing: false }) return;
        // The spread makes a new list, so players added or removed in the editor do not touch the
        // team until Save. The player objects themselves are shared.
        var copy = new ManualTeamItemModel(team.Team) { Players = [.. team.Players] };
        _editor = Run<EditTeamCommand>(_ => Save(), null, new EditTeamCommand.Params(
            EditTeamView, CreateGameView.Host, copy, Model.SelectedGameType!.TeamSettings, Controller.NamesCreator));

        void Save()
        {
            (team.TeamName, team.Players) = (copy.EditingName, copy.Players);
            team.SetChangedAndCommit();
        }
    }

    private void OnCreateButtonClicked()
    {
        // Disabled before the load, so that a second press cannot request the scene again.
        CreateGameView.BtnCreate.Interactable = false;
        Controller.LoadScene<ManualScoringGameController>(
            [new ManualScoringGameController.Params(Model.SelectedGameType!, Model.Teams, Model.GameName, Controller.NamesCreator)]);
    }
}
