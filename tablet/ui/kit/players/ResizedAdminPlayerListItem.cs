using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The base of rows and headers with a column for each team of the game.</summary>
public abstract class ResizedAdminPlayerListItem<T> : TrvComponentWithModel<T> where T : Observable
{
    private const float OtherTeamAlpha = 0.3f;

    private AdminUsersTeam[]? _teams;
    private int _fittedTeams = -1;

    /// <summary>The layout of the line.</summary>
    public PlayerColumns Columns { get; set; } = null!;

    public ExtendedButton[] BtnTeams => Columns.BtnTeams;

    /// <summary>Shows a button for each team and gives the line the height that goes with their number.</summary>
    public virtual AdminUsersTeam[]? Teams
    {
        get => _teams;
        set
        {
            _teams = value;
            Columns.GunIdCanvas?.Alpha = value is null ? 0 : 1;
            var count = value?.Length ?? 0;
            if (_fittedTeams != count) Columns.Fit(_fittedTeams = count);
            for (var i = 0; i < count && i < BtnTeams.Length; i++)
                if (BtnTeams[i].Label is not null) ApplyTeamToButton(BtnTeams[i], value![i]);
        }
    }

    /// <summary>Shows on a button which team it is for.</summary>
    protected abstract void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team);

    /// <summary>
    /// Marks the player's own team and hides full ones. While players are being selected, none can be put into a team.
    /// </summary>
    protected void ShowTeamOf(PlayerProxy player)
    {
        for (var i = 0; i < (_teams?.Length ?? 0) && i < BtnTeams.Length; i++)
        {
            var isOwn = !string.IsNullOrEmpty(player.TeamId) && _teams![i].Id == player.TeamId;
            var isOffered = isOwn || _teams![i].IsAvailable;
            var group = BtnTeams[i].Host.Get<CanvasGroup>()!;
            group.Alpha = isOwn ? 1 : isOffered ? OtherTeamAlpha : 0;
            group.Interactable = isOffered && player.IsSelected is null;
            group.BlocksRaycasts = isOffered;
            // the player's team is to be seen all the same
            BtnTeams[i].Host.Get<ControlLook>()!.Posed = group.Interactable ? null : ControlState.Normal;
        }
    }

    /// <summary>The team's name in capitals on its colour.</summary>
    protected static void ShowTeam(ExtendedButton button, AdminUsersTeam team) =>
        button.Host.Get<Button>()!.ShowTeam(team.Color.ToString().ToUpperInvariant(), TeamColors.KnownOrWhite(team.Color));
}
