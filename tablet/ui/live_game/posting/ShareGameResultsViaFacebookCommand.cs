using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Opens the players scoreboard of a finished game and posts it. The page is public, so nothing but that scoreboard gets into the
/// picture, and an operator who leaves it has given up.
/// </summary>
public sealed class ShareGameResultsViaFacebookCommand : ShareViaFacebookCommand
{
    private const double MostSecondsToLoad = 10;

    /// <summary>Gives 1920 x 1200 pixels, however small the window is.</summary>
    private const float PictureScale = 0.75f;

    private GameActiveModel _model = null!;
    private bool _isLoaded;

    private static ScoreboardBrowserUIManager Browser => ScoreboardBrowserUIManager.Instance;
    private static PlayersScoreboardSceneController? Scoreboard => UIManager.CurrentSceneController as PlayersScoreboardSceneController;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _model = (GameActiveModel)args[0]!;
        UIManager.ShowBlocker(withLoadingMessage: false);
        AtRelease(UIManager.HideBlocker);
        Listen(UIManager.SceneLoaded, OnSceneLoaded);
        Listen(Browser.ScoreboardLoaded, OnScoreboardLoaded);
        ScheduleUpdate(MostSecondsToLoad, repeat: false);
        InitScoreboard();
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (_isLoaded) return;
        Log("Scoreboard was not loaded in time");
        OnFault(KCannotShare);
    }

    protected override Texture? TakeScreenShot()
    {
        // the scoreboard follows the arena, where the next game may have been made meanwhile
        if (Scoreboard is not { } scoreboard || Browser.Game?.GameId != _model.Game.GameId) return null;
        var back = scoreboard.View.BackButton.Sign!;
        back.Enabled = false;
        var picture = new Renderer(Stage.Current) { Only = scoreboard.Host }.TakePicture(PictureScale);
        back.Enabled = true;
        return picture;
    }

    protected override void OnPromptDialogFinish() => Scoreboard?.LoadScene<AdminSceneController>();

    private void InitScoreboard()
    {
        Log("Start init scoreboard");
        RestoreSetUpOnceLeft();
        var setUp = Browser.Scoreboard;
        (setUp.Type, setUp.ShowPreviousGame, setUp.ShowAutoScroll, setUp.ShowTimer) = (ScoreboardType.PlayersScore, false, false, false);
        setUp.SelectedTeamsColors.Clear();
        setUp.SelectedTeamsColors.UnionWith(_model.LstTeams.Take(PlayersScoreboardSceneModel.MostTeams).Select(static team => team.Color));
        Browser.ActivateGameViewer();
    }

    /// <summary>The scoreboard stays on show after a failure, and must not change under the eyes of the public.</summary>
    private void RestoreSetUpOnceLeft()
    {
        var (setUp, postedId) = (Browser.Scoreboard, _model.Game.GameId);
        // the teams may still be those of an earlier game
        Browser.ResetSelectedTeams(selectAllTeamsByDefault: false);
        var (type, isPrevious, scrolls, hasTimer) = (setUp.Type, setUp.ShowPreviousGame, setUp.ShowAutoScroll, setUp.ShowTimer);
        List<Color> teams = [.. setUp.SelectedTeamsColors];
        var visit = new Lifetime();
        visit.Listen(UIManager.SceneLoaded, () =>
        {
            var isSameGame = Browser.Game?.GameId == postedId;
            if (isSameGame && Scoreboard is not null) return;
            visit.End();
            (setUp.Type, setUp.ShowPreviousGame, setUp.ShowAutoScroll, setUp.ShowTimer) = (type, isPrevious, scrolls, hasTimer);
            Browser.ResetSelectedTeams(selectAllTeamsByDefault: true);
            if (!isSameGame) return;
            setUp.SelectedTeamsColors.Clear();
            setUp.SelectedTeamsColors.UnionWith(teams);
        });
    }

    private void OnScoreboardLoaded()
    {
        if (_isLoaded) return;
        _isLoaded = true;
        Log("Scoreboard was loaded");
        Share();
    }

    private void OnSceneLoaded()
    {
        // a picture that is on its way can't be called back; a scoreboard that begins anew takes the chooser with it
        if (!IsPosting && (Scoreboard is null || IsChoosingPage)) OnFault(KShareCanceled);
    }
}
