namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Keeps the ranking of the selected team on show, and opens the score entry of its players.</summary>
public sealed class HandleManualScoringGamePlayersScrollEvents : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ShowSelectedTeam();
        Listen(Controller.TeamSelected, ShowSelectedTeam);
        Listen(GameView.PlayersScrollRectAdapter.AddScoreRequested, player => OpenPage<AddingScoreCommand>(OnScoreAdded, player));
    }

    private void ShowSelectedTeam()
    {
        ShowRanking();
        GameView.PlayersScrollRectAdapter.List.ScrollTo(0);
    }

    private void OnScoreAdded()
    {
        ShowRanking();
        Controller.IsNeedToEndByScore();
    }
}
