/*
 * Fills its list from the squad in the model. The rows are the model's own objects, so a mark made
 * here is the one that the delete state reads.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The squad, to mark those who are to leave it.</summary>
public sealed class SquadDeletePlayersSubView : TrvComponentWithModel<SquadSettingsModel>
{
    public ManagePlayersInSquadScrollRectAdapter ScrollAdapterPlayersInSquad { get; set; } = null!;
    public Button Delete { get; set; } = null!;
    public Button Cancel { get; set; } = null!;

    protected override void OnModelChanged(SquadSettingsModel model) => ScrollAdapterPlayersInSquad.UpdateList(model.PlayersInSquad);
}
