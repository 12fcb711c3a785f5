/*
 * Turns the users model into the header's texts: the total goes to CountText, and each team's
 * count over its maximum, such as 3/5, to the label of that team's column.
 */
using System.Globalization;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Counts the players on show, and above each team's column those in the team.</summary>
public abstract class PlayerCountsListItem : ResizedAdminPlayerListItem<AdminUsersProxy>
{
    private const string kPlayerCountFormat = "Players: {0}";

    public Text CountText { get; set; } = null!;

    protected override void OnModelChanged(AdminUsersProxy model)
    {
        CountText.Value = string.Format(CultureInfo.InvariantCulture, kPlayerCountFormat, model.Count);
        // Null Teams counts as none, and the shorter list ends the loop.
        for (var i = 0; i < (Teams?.Length ?? 0) && i < BtnTeams.Length; i++)
            BtnTeams[i].Label!.Value = $"{model.GetPlayersCountInTeam(Teams![i].Id)}/{Teams[i].MaxPlayers}";
    }

    protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) =>
        PlayerHeader.ShowTeam(button, TeamColors.KnownOrWhite(team.Color));
}
