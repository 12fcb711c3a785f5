/*
 * Puts one team on each banner of a fixed line; an empty list hides the line, and teams beyond its
 * last banner are not shown.
 */
using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A line of banners.</summary>
public sealed class PregameScreenSubview : TrvComponent
{
    public IReadOnlyList<TeamBanner> TeamsBanners { get; set; } = [];

    public void Show(IReadOnlyList<ActiveGameTeamInfo> teams)
    {
        Host.Active = teams.Count > 0;
        TeamsBanners.ShowEach(teams, static (banner, team) => banner.Show(team));
    }
}
