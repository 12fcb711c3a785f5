using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator ticks the winning players; none or all of them make a draw.</summary>
public sealed class GameActiveManualPlayerEndState : GameActiveVerdictState<GameActivePanelManualPlayerEndView>
{
    private ManualPlayerEndModel _model = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.Model = _model = new ManualPlayerEndModel(Model.Game);
        AtRelease(_model.Dispose);
        Listen(_model, ShowWinners);
        Listen(Panel.PlayerSelected, OnWinnerChoosed);
        Listen(Panel.BtnDraw.Clicked, _model.SetDraw);
        Listen(Panel.BtnApply.Clicked, OnBtnApplyClicked);
        ShowWinners();
    }

    private void OnWinnerChoosed(PlayerProxy player) => _model.Select([player], player.IsSelected != true);

    private void ShowWinners()
    {
        var winners = _model.GetSelectedUsers().Select(static player => player.Nickname.ToUpperInvariant()).ToList();
        var isDraw = winners.Count == 0 || winners.Count == _model.GetUserCount();
        Panel.ImgTrophy.Host.Active = !isDraw;
        Panel.TxtWinner.Value = isDraw ? kDraw : GameActiveFinishGameState.BuildResultMessage(winners);
    }

    private void OnBtnApplyClicked() =>
        SendVerdict(() => GameController.ManualPlayerEndGame([.. _model.GetSelectedUsers().Select(static player => player.Id)]));
}
