/*
 * Shows one player with his team and switches the page between scoring with buttons and typing a
 * correction. It does not follow score changes by itself: AddingScoreCommand calls ShowHeader
 * after each of them, and SetCorrectionMode when a correction begins or ends.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The page with one player and the score buttons.</summary>
public sealed class AddScoreView : TrvComponent
{
    public Button buttonBack { get; set; } = null!;
    public Button buttonUndo { get; set; } = null!;
    public Button buttonEditScore { get; set; } = null!;
    public Button buttonCancelScore { get; set; } = null!;
    public Button buttonApplyScore { get; set; } = null!;

    public TeamTint teamImage { get; set; } = null!;
    public Text teamName { get; set; } = null!;
    public Text teamScore { get; set; } = null!;

    public ProfileImage playerProfileImage { get; set; } = null!;
    public Image playerBackground { get; set; } = null!;
    public Text playerName { get; set; } = null!;
    public SceneObject headerRank { get; set; } = null!;
    public Text playerRank { get; set; } = null!;
    public Text playerScore { get; set; } = null!;
    public ScoreStepper editScore { get; set; } = null!;

    public ButtonsHolder buttonsHolder { get; set; } = null!;

    /// <summary>
    /// Writes the numbers as they stand, so the team's score and the player's rank must be brought
    /// up to date before the call.
    /// </summary>
    public void ShowHeader(ManualScoringGamePlayerModel player, TeamsScore.TeamModel team)
    {
        teamImage.Show(team.Color);
        (teamName.Value, teamScore.Value) = (team.TeamName, $"{team.Score}");
        playerBackground.Color = PlayerScoreLayout.BackgroundOf(team.Color);
        playerProfileImage.Model = player.Avatar;
        (playerName.Value, playerRank.Value, playerScore.Value) = (player.PlayerName, $"{player.Rank}", $"{player.Score}");
    }

    /// <summary>
    /// Edit score is visible only while scoring, and then only if mayCorrect is true; during a
    /// correction mayCorrect has no effect.
    /// </summary>
    public void SetCorrectionMode(bool on, bool mayCorrect)
    {
        // Back keeps its place, or the title would jump
        buttonBack.Interactable = buttonsHolder.Interactable = !on;
        // Undo is hidden here and its Interactable left alone, so after a cancelled correction it
        // is as usable as before.
        buttonUndo.Host.Active = headerRank.Active = playerScore.Host.Active = !on;
        buttonEditScore.Host.Active = !on && mayCorrect;
        buttonCancelScore.Host.Active = buttonApplyScore.Host.Active = editScore.Host.Active = on;
    }
}
