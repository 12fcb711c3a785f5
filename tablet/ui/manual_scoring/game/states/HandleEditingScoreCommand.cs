/*
 * Puts the players into edit mode once the password is confirmed, and takes them out again on
 * apply or cancel. Both ways run through EndEditing, which lets each player keep or drop his
 * edited score before the team totals are brought up to date.
 */
namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Lets the operator type the scores of all players anew, behind the password.</summary>
public sealed class HandleEditingScoreCommand : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameView.editScoreButton.Clicked, () => AskForPassword(BeginEditing));
        Listen(GameView.applyEditButton.Clicked, Apply);
        Listen(GameView.cancelEditButton.Clicked, () => EndEditing(cancelled: true));
    }

    private void BeginEditing()
    {
        foreach (var player in Model.Players) player.SetEditMode();
        ShowPanel(GamePanel.Editing);
    }

    private void Apply()
    {
        // Goes first, so that the new ranking and the check for the game's end see the applied
        // scores.
        EndEditing(cancelled: false);
        ShowRanking();
        Controller.IsNeedToEndByScore();
    }

    private void EndEditing(bool cancelled)
    {
        foreach (var player in Model.Players) player.ApplyEditedChanges(cancelled);
        foreach (var team in Model.Teams) team.UpdateScore();
        ShowRunningOrPaused();
    }
}
