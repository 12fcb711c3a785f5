using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of cells; those without a player are not to be seen.</summary>
public sealed class RowPlayersView : TrvComponentWithModel<RowPlayersModel>
{
    public IReadOnlyList<PlayerView> PlayersViewsInRow { get; set; } = [];

    protected override void OnModelChanged(RowPlayersModel model) => PlayersViewsInRow.ShowEach(model.PlayersModels, (cell, player) =>
    {
        cell.Model = player;
        cell.SetColor(model.TeamColor);
    });
}
