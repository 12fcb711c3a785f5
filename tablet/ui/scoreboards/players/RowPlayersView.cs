using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of cells; those without a player are not to be seen.</summary>
public sealed class RowPlayersView : TrvComponentWithModel<RowPlayersModel>
{
    public IReadOnlyList<PlayerView> PlayersViewsInRow { get; set; } = [];

    protected override void OnModelChanged(RowPlayersModel model)
    {
        for (var i = 0; i < PlayersViewsInRow.Count; i++)
        {
            var cell = PlayersViewsInRow[i];
            var hasPlayer = i < model.PlayersModels.Count;
            cell.Host.Active = hasPlayer;
            if (!hasPlayer) continue;
            cell.Model = model.PlayersModels[i];
            cell.SetColor(model.TeamColor);
        }
    }
}
