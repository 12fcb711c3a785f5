/*
 * Shows one row of top players' cards by handing the medals to the cards as models, and hides the
 * whole row when there are none.
 */
using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best player of each team.</summary>
public sealed class MedalsScoreboardSubview : TrvComponent
{
    public IReadOnlyList<GameMedalsItemComponent> TopPlayersInTeamMedals { get; set; } = [];

    public void Show(IReadOnlyList<GameMedalsItemModel> medals)
    {
        Host.Active = medals.Count > 0;
        TopPlayersInTeamMedals.ShowEach(medals, static (card, medal) => card.Model = medal);
    }
}
