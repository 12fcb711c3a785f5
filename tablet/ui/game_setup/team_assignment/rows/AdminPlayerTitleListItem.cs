using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.AdminUsers.Components;

/// <summary>Counts the players on show, and above each team's column those in the team.</summary>
public sealed class AdminPlayerTitleListItem : ResizedAdminPlayerListItem<AdminUsersProxy>
{
    public Text CountText { get; set; } = null!;

    protected override void OnModelChanged(AdminUsersProxy model)
    {
        CountText.Value = $"Players: {model.Count}";
        for (var i = 0; i < (Teams?.Length ?? 0) && i < BtnTeams.Length; i++)
            BtnTeams[i].Label!.Value = $"{model.GetPlayersCountInTeam(Teams![i].Id)}/{Teams[i].MaxPlayers}";
    }

    protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) =>
        PlayerHeader.ShowTeam(button, TeamColors.KnownOrWhite(team.Color));
}
