/*
 * Runs the score entry for one player and, with auto switch on, moves to the next after a set
 * number of presses. OnStart queues the other players, swaps the pages and starts listening. A
 * press goes through AddScore, which limits the score, records the change for Undo and may begin
 * the next turn. The command finishes on Back, or when a turn ends and the queue is empty.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Scores one player with the buttons, and where the game type says so, all others after him.</summary>
public sealed class AddingScoreCommand : ManualScoringGameCommand
{
    private ManualScoringGamePlayerModel _currentPlayerModel = null!;
    private Queue<ManualScoringGamePlayerModel> _playersQueue = [];
    /// <summary>
    /// Counts the score presses of this turn; buttons that only play a sound do not count, and Undo
    /// sets it back to 0.
    /// </summary>
    private int _buttonTimesClicked;

    // what the buttons really changed, which is less than their sum when the score met a limit
    private int _addedScoreToPLayer;

    private ManualScoringScoreSettings ScoreSettings => Model.GameType.ScoreSettings;
    private TeamsScore.TeamModel CurrentTeam => Model.TeamOf(_currentPlayerModel);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var first = (ManualScoringGamePlayerModel)args[0]!;
        var ownTeam = Model.TeamOf(first);
        // False sorts before true and OrderBy is stable, so his own team comes first and the
        // others keep their order. For a player of B among teams A, B and C, the queue runs B, A,
        // C, without him.
        var others = Model.Teams.OrderBy(team => team != ownTeam).SelectMany(static team => team.Players).Where(player => player != first);
        _playersQueue = new Queue<ManualScoringGamePlayerModel>(others);

        var view = AddScoreView;
        (GameView.Host.Active, view.Host.Active) = (false, true);
        // Reverses the page swap when the command is released, so the finishing paths need not do
        // it themselves.
        AtRelease(() => (view.Host.Active, GameView.Host.Active) = (false, true));
        view.teamImage.Host.Active = !Model.IsFreeForAll;
        SetCorrectionMode(false);
        BeginTurn(first);

        // Listens to the buttons that exist now, so the holder must have been filled before the
        // command starts.
        foreach (var button in view.buttonsHolder.Buttons) Listen(button.OnScoreButtonClicked, OnScoreButtonClicked);
        Listen(view.buttonUndo.Clicked, Undo);
        Listen(view.buttonBack.Clicked, () => FinishCommand(true));
        Listen(view.buttonEditScore.Clicked, () => AskForPassword(BeginCorrection));
        Listen(view.buttonApplyScore.Clicked, ApplyCorrection);
        Listen(view.buttonCancelScore.Clicked, () => SetCorrectionMode(false));
    }

    private void BeginTurn(ManualScoringGamePlayerModel player)
    {
        (_currentPlayerModel, _buttonTimesClicked) = (player, 0);
        ForgetUndo();
        ShowPlayer();
    }

    private void OnScoreButtonClicked(ButtonItemModel button)
    {
        if (!string.IsNullOrEmpty(button.Sound)) Controller.PlaySound(button);
        // Scoring comes last because it may end the turn or the whole command.
        if (button.Type == ButtonType.Score) AddScore(button.Score);
    }

    private void AddScore(int value)
    {
        var before = _currentPlayerModel.Score;
        // The sum is made as a long, so it cannot overflow before Limit brings it into range. With
        // a score of 5, a button of -10 gives 0, and the change recorded below is -5.
        _currentPlayerModel.Score = ManualScoringGamePlayerModel.Limit((long)before + value);
        _addedScoreToPLayer += _currentPlayerModel.Score - before;
        _buttonTimesClicked++;
        AddScoreView.buttonUndo.Interactable = true;
        ShowPlayer();

        // With an amount of 3, the third score press ends the turn. BeginTurn then clears the
        // undo, so the last player's presses can no longer be taken back.
        if (!ScoreSettings.AutoSwitchEnabled || _buttonTimesClicked < ScoreSettings.AutoSwitchAmount) return;
        if (_playersQueue.TryDequeue(out var next)) BeginTurn(next);
        else FinishCommand(true);
    }

    private void Undo()
    {
        // Takes back everything since the turn or the last correction began, not just one press:
        // 10 raised by 5 and 5 returns to 10.
        _currentPlayerModel.Score -= _addedScoreToPLayer;
        BeginTurn(_currentPlayerModel);
    }

    private void BeginCorrection()
    {
        AddScoreView.editScore.Show(_currentPlayerModel.Score, _currentPlayerModel.TeamColor);
        SetCorrectionMode(true);
    }

    /// <summary>The presses made so far still count towards the end of his turn.</summary>
    private void ApplyCorrection()
    {
        // The typed value replaces the score, so the recorded change no longer belongs to it and
        // the undo is cleared next.
        _currentPlayerModel.Score = AddScoreView.editScore.Value;
        ForgetUndo();
        ShowPlayer();
        SetCorrectionMode(false);
    }

    private void ForgetUndo() => (_addedScoreToPLayer, AddScoreView.buttonUndo.Interactable) = (0, false);

    private void SetCorrectionMode(bool on) => AddScoreView.SetCorrectionMode(on, ScoreSettings.AdminEditScoreEnabled);

    private void ShowPlayer()
    {
        // Total and ranks come before the header, which displays both. The whole team is ranked,
        // as one new score can move others too.
        CurrentTeam.UpdateScore();
        CurrentTeam.RankPlayers();
        AddScoreView.ShowHeader(_currentPlayerModel, CurrentTeam);
    }
}
