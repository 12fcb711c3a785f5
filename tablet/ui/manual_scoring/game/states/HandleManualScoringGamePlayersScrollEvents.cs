namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Keeps the ranking of the selected team on show, and opens the score entry of its players.</summary>
public sealed class HandleManualScoringGamePlayersScrollEvents : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        OnTeamSelected(Model.SelectedTeam);
        foreach (var tab in GameView.teamViews) Listen(tab.TeamSelected, OnTeamSelected);
        Listen(GameView.PlayersScrollRectAdapter.AddScoreRequested, player => OpenPage<AddingScoreCommand>(OnScoreAdded, player));
    }

    private void OnTeamSelected(TeamsScore.TeamModel? team)
    {
        Model.SelectedTeam = team;
        GameView.UpdateTeamViews(Model);
        ShowRanking();
        GameView.PlayersScrollRectAdapter.List.ScrollTo(0);
    }

    private void OnScoreAdded()
    {
        ShowRanking();
        Controller.IsNeedToEndByScore();
    }
}
