using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Says when the display may show its box.</summary>
public interface IUtilityBoxDisplayAnimationController
{
    /// <summary>The current game came anew, was replaced or is gone, or the game controller changed its state.</summary>
    Signal ChangedGame { get; }

    Signal<GameStateDto> ChangedGameState { get; }

    /// <summary>The box went on or off, or has another accessory or none.</summary>
    Signal<UtilityBoxChangedStatusData> UtilityBoxChangedStatus { get; }

    /// <summary>The start delay of the game is over.</summary>
    Signal StartAimation { get; }

    /// <summary>A game is on, and past its start delay.</summary>
    bool IsCanStartAimation();

    bool IsUtilityBoxActiveAndUseInCurrentGame(int utilityBoxId);

    void UpdateUtilityBoxState(AccessoryDynamicsDto dynamics);
}
