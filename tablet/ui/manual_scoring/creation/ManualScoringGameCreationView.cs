/*
 * Holds the controls of the set-up page, which the layout assigns, and takes the page out of its
 * loading state. With at least one type, ShowGameTypes reveals the game area and enables the
 * controls; with none, it shows the notice and keeps them disabled.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The page on which a game scored by hand is set up.</summary>
public sealed class ManualScoringGameCreationView : TrvComponent
{
    public Button BtnBack { get; set; } = null!;
    public Button BtnCreate { get; set; } = null!;
    public Dropdown DrpGameTypes { get; set; } = null!;
    public InputField InputGameName { get; set; } = null!;
    public Text TxtGameTime { get; set; } = null!;
    public ManualTeamsList TeamsView { get; set; } = null!;
    public SceneObject ObjLoading { get; set; } = null!;
    public SceneObject ObjNoGames { get; set; } = null!;
    public SceneObject ObjGame { get; set; } = null!;

    public void ShowGameTypes(List<ManualScoringGameType> types)
    {
        var hasAny = types.Count > 0;
        // An option's position is the type's index in the list, and the ready state looks the type
        // up by it, so keep the order.
        DrpGameTypes.SetOptions(types.ConvertAll(static type => new DropdownOption(type.Name)));
        DrpGameTypes.Interactable = InputGameName.Interactable = BtnCreate.Interactable = hasAny;
        (ObjLoading.Active, ObjNoGames.Active, ObjGame.Active) = (false, !hasAny, hasAny);
    }
}
