/*
 * Holds the controls that GameCreationLayout creates and redraws what depends on the model. Each
 * change of the model sets the game time, the hint below the deck and whether a type can be chosen
 * and created.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The form for a new game, and what stands there while the arena can not be asked.</summary>
public sealed class GameCreationView : TrvComponentWithModel<GameCreationModel>
{
    private const string GameTime = "Game time: {0}";
    private const string GameTimeUnlimited = "Game time: Unlimited";

    public Button BtnCreate { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Dropdown DrpGameTypes { get; set; } = null!;
    public Dropdown DrpGameCategories { get; set; } = null!;
    public Dropdown DrpDeckTypes { get; set; } = null!;
    public TabNavigator TabNavigatorCreateGame { get; set; } = null!;
    public Text TxtGameType { get; set; } = null!;
    public Text TxtDeckHint { get; set; } = null!;

    /// <summary>What the time stands in; there is none without a game type.</summary>
    public SceneObject GameTimeClock { get; set; } = null!;

    protected override void OnModelChanged(GameCreationModel model)
    {
        var type = model.CurrentGameType;
        // No type leaves the text empty, and a duration of 0 or less reads as unlimited; only a
        // positive one is formatted.
        TxtGameType.Value = type switch
        {
            null => "",
            { Duration: <= 0 } => GameTimeUnlimited,
            _ => string.Format(CultureInfo.InvariantCulture, GameTime, TimerService.GetFormattedTime(type.Duration)),
        };
        // The lock is checked first, since the model has no deck then either and would give the
        // hint about adding players later.
        TxtDeckHint.Value = !DrpDeckTypes.Interactable ? "No deck can be chosen while there are active players"
            : model.CurrentDeckIndex is null ? "Players can also be added when the teams are made"
            : "The players waiting on this deck join the game";
        GameTimeClock.Active = type is not null;
        // OnCreateClick relies on this, as it takes the current type to be present.
        BtnCreate.Interactable = DrpGameTypes.Interactable = type is not null;
    }
}
