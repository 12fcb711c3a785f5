/*
 * Fills the screen that stands before a game. OnStart builds the model and leaves the rest to
 * ShowGame, which writes the view from the model at the start and again on each change of the
 * game. With no game it only switches the parts over and returns, so the hidden texts keep their
 * former values.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Announces the game, or waits for one.</summary>
public sealed class PregameScreenInitState : ScoreboardSceneCommand<PregameScreenSceneController>
{
    private const string kTimerTextFormat = "TIME: {0}";

    private PregameScreenSceneView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Must come before ShowGame, which takes a missing model for a missing game and would show
        // the waiting note.
        Controller.Model = new PregameScreenSceneModel(Scoreboard);
        ListenToBack(View.BtnBack);
        // the browser leaves this screen open when the game gets other settings, or another game takes its place
        Listen(GameController.ChangedGame, ShowGame);
        ShowGame();
    }

    private void ShowGame()
    {
        var game = Controller.Model?.Game;
        View.NoGame.Active = game is null;
        foreach (var part in View.GameParts) part.Active = game is not null;
        if (game is null) return;
        View.TitleText.Value = game.Name;
        View.DescriptionText.Value = game.Objective;
        View.ScorePlate.Active = game.ScoreToWin is not null;
        View.ScoreText.Value = $"{game.ScoreToWin}";
        var duration = game.TimeInfo.TotalGameDuration;
        View.TimerText.Value = string.Format(kTimerTextFormat, duration == 0 ? "UNLIMITED" : TimerService.GetFormattedTime(duration));
        // The wide line holds two banners, so a third team moves all teams to the narrow one. The
        // line that gets the empty list hides itself.
        var areMany = game.Teams.Count > View.OneAndTwoTeams.TeamsBanners.Count;
        View.OneAndTwoTeams.Show(areMany ? [] : game.Teams);
        View.ThreeAndMoreTeams.Show(areMany ? game.Teams : []);
    }
}
