namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes the lists of weeks and months, after asking for the summary if there is none yet.</summary>
public sealed class LoadSummaryAndCreateDropDownModelsCommand : ScoreboardManageCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (Model.Summary is null) Run<TrueLoadLeaderboardSummaryCommand>(OnLoaded, OnFailed);
        else CreateLists();
    }

    private void OnLoaded(LoadLeaderboardSummaryCommand load)
    {
        Model.Summary = load.Summary;
        CreateLists();
    }

    private void OnFailed(LoadLeaderboardSummaryCommand load)
    {
        Warn(load.Error);
        FinishCommand(false);
    }

    private void CreateLists() => Run<CreateDropdownModelsCommand>(_ => FinishCommand(true), _ => FinishCommand(false));
}
