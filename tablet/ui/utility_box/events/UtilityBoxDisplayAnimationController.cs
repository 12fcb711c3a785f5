/*
 * Works out when the display may show its box, from the current game's start delay and the box's
 * latest dynamics. Every game record passes through FollowStartDelay, which starts, drops or keeps
 * the wait for the end of the delay, before listeners are told. Box events and display data meet
 * in UpdateUtilityBoxState, which reports only a change of status. A new binding of device and
 * accessory ends the registration at the event controller, whose Dynamics also decide whether the
 * box is active.
 */
using System.Collections;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <inheritdoc cref="IUtilityBoxDisplayAnimationController"/>
public sealed class UtilityBoxDisplayAnimationController : TrvComponent, IUtilityBoxDisplayAnimationController
{
    /// <summary>
    /// The status last reported by UpdateUtilityBoxState; null until the first, which is therefore
    /// always reported.
    /// </summary>
    private UtilityBoxStatus? _deviceState;
    /// <summary>
    /// Set when the wait in DelayedStart ends; holds only for the game in _gameId and while that is
    /// Playing.
    /// </summary>
    private bool _isCanStartAimation;
    private string? _gameId;

    public Signal ChangedGame { get; } = new();
    public Signal<GameStateDto> ChangedGameState { get; } = new();
    public Signal<UtilityBoxChangedStatusData> UtilityBoxChangedStatus { get; } = new();
    public Signal StartAimation { get; } = new();

    private static IGameController Games => GameController.Instance;
    private static UtilityBoxEventController Box => UtilityBoxDisplaySceneController.EventController;

    public bool IsCanStartAimation()
    {
        if (Games is not { State: GameControllerState.Activated, CurrentGame: { } game }) return false;
        // The flag is cleared whenever the game is not Playing, so then the times must decide. The
        // cast drops fractions: with an elapsed delay of 5, 5.9 played seconds count as 5 and are
        // not enough, while 6 are.
        return _isCanStartAimation || (game.State.IsInPlay() && game.TimeInfo.ElapsedStartDelay < (int)game.PlayedSeconds());
    }

    public bool IsUtilityBoxActiveAndUseInCurrentGame(int utilityBoxId) =>
        utilityBoxId == Box.UtilityBoxDeviceId && Box.Dynamics is { } dynamics && StatusOf(dynamics) == UtilityBoxStatus.Playing;

    public void UpdateUtilityBoxState(AccessoryDynamicsDto dynamics)
    {
        var status = StatusOf(dynamics);
        if (_deviceState == status) return;
        // Stored before the signal, so that a listener that comes back with the same status does
        // not raise it again.
        _deviceState = status;
        UtilityBoxChangedStatus.Raise(new(Box.UtilityBoxDeviceId, status));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Games.ControllerStateChanged, ChangedGame.Raise);
        Listen(Games.ChangedGame, OnChangedGame);
        Listen(Games.ChangedGameState, OnChangedGameState);
        Listen(Box.EventOccured, OnBoxEvent);
        Listen(CorranGateway.Instance.Games.GameNotificationReceived, OnGameNotification);
        // A game may be on already, and no signal would tell of it.
        FollowStartDelay();
    }

    private void OnChangedGame()
    {
        // Comes before the signal, so that listeners who ask IsCanStartAimation get the answer for
        // the new game.
        FollowStartDelay();
        ChangedGame.Raise();
    }

    private void OnChangedGameState(GameStateDto state)
    {
        FollowStartDelay();
        ChangedGameState.Raise(state);
    }

    // at every record, not only at a change of state: the times come with the record, and a game may be found in its delay
    private void FollowStartDelay()
    {
        // Ends a wait begun from an earlier record, which could otherwise announce the start of a
        // game that is gone or paused.
        StopRoutines();
        var game = Games.CurrentGame;
        var isPlaying = game?.State == GameStateDto.Playing;
        // A further record of the same playing game keeps the flag, so its start is not announced
        // twice. The comparison needs the former id, which the next line overwrites.
        if (!isPlaying || game!.GameId != _gameId) _isCanStartAimation = false;
        _gameId = game?.GameId;
        if (isPlaying && !_isCanStartAimation) StartRoutine(DelayedStart(game!.TimeInfo.CalculateRemaningStartDelay()));
    }

    private IEnumerator DelayedStart(double seconds)
    {
        yield return Wait.Seconds(seconds);
        // Set first, since listeners of the signal may ask IsCanStartAimation at once.
        _isCanStartAimation = true;
        StartAimation.Raise();
    }

    private void OnBoxEvent(AccessoryEventContainerDto container)
    {
        if (container.Event is AccessoryChangedEventDto changed) UpdateUtilityBoxState(changed.Dynamics);
    }

    private void OnGameNotification(GameNotification notification)
    {
        if (notification is not UtilityBoxDeviceAssignedToAccessoryNotification binding) return;
        var isBoundAnew = binding.DeviceId == Box.UtilityBoxDeviceId;
        // The displayed box is also concerned when its accessory goes to another device. An id
        // without length matches nothing.
        var losesAccessory = Box.AccessoryId.Length > 0 && binding.AccessoryId == Box.AccessoryId;
        if (!isBoundAnew && !losesAccessory) return;

        // Clears Dynamics before the signal: the connection check begins anew when it finds them
        // null, and the ready state finds the box inactive.
        Box.Unregister();
        // Raised directly, past the comparison in UpdateUtilityBoxState, so that it is heard even
        // if the last status was Other.
        UtilityBoxChangedStatus.Raise(new(Box.UtilityBoxDeviceId, UtilityBoxStatus.Other));
    }

    /// <summary>
    /// An accessory that is not activated counts as Other, whatever its device reports.
    /// </summary>
    private static UtilityBoxStatus StatusOf(AccessoryDynamicsDto dynamics) =>
        dynamics.IsActivated ? UtilityBoxStatusExtensions.ParseFromDto(dynamics.DeviceState) : UtilityBoxStatus.Other;
}
