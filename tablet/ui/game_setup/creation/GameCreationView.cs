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

    public required Button BtnCreate { get; init; }
    public required Button BtnBack { get; init; }
    public required Dropdown DrpGameTypes { get; init; }
    public required Dropdown DrpGameCategories { get; init; }
    public required Dropdown DrpDeckTypes { get; init; }
    public required TabNavigator TabNavigatorCreateGame { get; init; }
    public required Text TxtGameType { get; init; }

    /// <summary>What the time stands in; there is none without a game type.</summary>
    public required SceneObject GameTimeClock { get; init; }

    protected override void OnModelChanged(GameCreationModel model)
    {
        var type = model.CurrentGameType;
        TxtGameType.Value = type switch
        {
            null => "",
            { Duration: <= 0 } => GameTimeUnlimited,
            _ => string.Format(CultureInfo.InvariantCulture, GameTime, TimerService.GetFormattedTime(type.Duration)),
        };
        GameTimeClock.Active = type is not null;
        BtnCreate.Interactable = DrpGameTypes.Interactable = type is not null;
    }
}
