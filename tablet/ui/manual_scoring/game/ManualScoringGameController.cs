using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.ManualScoring;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Scores a game by hand. The arena hears nothing of it but the sounds.</summary>
[UISceneName("ManualScoringGame")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class ManualScoringGameController : UICorranCustomerSceneController
{
    /// <summary>The game as it was set up.</summary>
    public sealed record Params(
        ManualScoringGameType GameType, List<ManualTeamItemModel> Teams, string GameName, GuestPlayersNamesCreator NamesCreator);

    public GameView gameView { get; } = new();
    public AddScoreView addScoreView { get; } = new();
    public ManualScoringGameEditTeamView editTeamView { get; } = new();
    public ManualScoringGameModel Model { get; private set; } = null!;

    /// <summary>The command whose page last took the place of the main one.</summary>
    public Command? PageCommand { get; set; }

    public Signal<ManualScoring.TeamsScore.TeamModel> TeamSelected { get; } = new();
    public Signal GamePaused { get; } = new();
    public Signal GameResumed { get; } = new();

    /// <summary>Drops the game; the states that could lose something by it ask first.</summary>
    public override void GotoBack() => LoadScene<ManualScoringGameCreationController>();

    public void InvokeTeamSelected() => TeamSelected.Raise(Model.SelectedTeam!);

    public void PauseOrResumeGame()
    {
        Model.IsPaused = !Model.IsPaused;
        (Model.IsPaused ? GamePaused : GameResumed).Raise();
    }

    /// <summary>Belongs to the screen and not to a state, so that the press that ends the game is heard too.</summary>
    public void PlaySound(ButtonItemModel button) => Run<PlayButtonSoundCommand>(args: button);

    public void IsNeedToEndByScore()
    {
        if (Model.IsScoreToWinReached) EndGame();
    }

    public void EndGame()
    {
        if (Model.IsEnded) return;
        Model.IsEnded = true;
        // the time may run out while scores are being typed
        foreach (var player in Model.Players) player.ApplyEditedChanges(cancelled: true);
        if (Model.GameType.ScoreSettings.ManualWinEnabled && Model.Players.Count > 0)
            StateMachine.ApplyState<ManualScoringManualWinState>();
        else
            StateMachine.ApplyState<ManualScoringGameOverState>(Model.GetWinners());
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var game = (Params)args[0]!;
        Model = new ManualScoringGameModel(game.GameType, game.Teams, game.GameName) { NamesCreator = game.NamesCreator };
        gameView.SetTeamViews(Model);
        addScoreView.buttonsHolder.Show(game.GameType.ScoreSettings.Buttons);
        StateMachine.ApplyState<ManualScoringGameReadyState>();
    }
}
