/*
 * Runs the verdict on a game that single players win. Taps go from the panel to the model, which
 * records them in the Verdict and signals a change; ShowWinners then rewrites the headline, the
 * trophy and the Apply button. Apply sends the ids of the ticked players.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator ticks the winning players or says that it is a draw, which all of them make too.</summary>
public sealed class GameActiveManualPlayerEndState : GameActiveVerdictState<GameActivePanelManualPlayerEndView>
{
    private const string SelectTheWinningPlayer = "Select the Winning Player";

    private ManualPlayerEndModel _model = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.Model = _model = new ManualPlayerEndModel(Model.Game, Verdict);
        AtRelease(_model.Dispose);
        Listen(_model, ShowWinners);
        Listen(Panel.PlayerSelected, _model.OnWinnerChoosed);
        Listen(Panel.BtnDraw.Clicked, _model.SetDraw);
        Listen(Panel.BtnApply.Clicked, OnBtnApplyClicked);
        // The first drawing can't wait for a change, as a kept verdict may already hold winners.
        ShowWinners();
    }

    private void ShowWinners()
    {
        var winners = _model.GetSelectedUsers().Select(static player => player.Nickname.ToUpperInvariant()).ToList();
        // Of 4 players, 1 to 3 ticked are winners, while 0 or 4 make a draw; 0 shows the prompt
        // until Draw is tapped.
        var isDraw = winners.Count == 0 || winners.Count == _model.GetUserCount();
        Panel.ImgTrophy.Host.Active = !isDraw;
        Panel.BtnApply.Interactable = _model.IsDecided;
        Panel.TxtWinner.Value = !_model.IsDecided ? SelectTheWinningPlayer
            : isDraw ? kDraw
            : GameActiveFinishGameState.BuildResultMessage(winners);
    }

    private void OnBtnApplyClicked() =>
        SendVerdict(() => GameController.ManualPlayerEndGame([.. _model.GetSelectedUsers().Select(static player => player.Id)]));
}
