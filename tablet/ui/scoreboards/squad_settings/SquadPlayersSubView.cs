/*
 * Draws the squad page from the model in one pass: the colour, the count, the list, and which
 * buttons the count allows. It keeps no state of its own, so a change has to go through the model
 * to be seen.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players and the colour of the squad.</summary>
public sealed class SquadPlayersSubView : TrvComponentWithModel<SquadSettingsModel>
{
    public Text PlayersCount { get; set; } = null!;
    public ManagePlayersInSquadScrollRectAdapter ScrollAdapterSquad { get; set; } = null!;
    public Button AddMorePlayers { get; set; } = null!;
    public Button Back { get; set; } = null!;
    public Button Delete { get; set; } = null!;
    public Button StartBtn { get; set; } = null!;
    public Button ColorPicker { get; set; } = null!;
    public Image CustomSquadColor { get; set; } = null!;

    protected override void OnModelChanged(SquadSettingsModel model)
    {
        var count = model.PlayersInSquad.Count;
        CustomSquadColor.Color = model.SelectedColor;
        PlayersCount.Value = $"Players: {count}/{SquadSettingsModel.MaxPlayersInSquad}";
        // An empty squad can be neither started nor cut down. From 1 to 7 players all three
        // buttons work; at 8 only adding is closed.
        Delete.Interactable = StartBtn.Interactable = count > 0;
        AddMorePlayers.Interactable = count < SquadSettingsModel.MaxPlayersInSquad;
        ScrollAdapterSquad.UpdateList(model.PlayersInSquad);
    }
}
