/*
 * Turns the holder and the station state of a domination box into a picture colour, a lock pop-up
 * and a station emblem with a countdown. ShowBox feeds the saved context through OnValueChanged,
 * the same path that later events take. That method compares the new values with _currentTeamColor
 * and _currentRespawnState and calls ShowHolder or ShowStation on a difference. The methods that
 * draw the change also store it for the next comparison.
 */
using System.Collections.Generic;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows who holds the box, whether it is locked, and how its respawn station stands.</summary>
public sealed class UtilityBoxDisplayPlayPopUpDominationCommand
    : UtilityBoxDisplayPlayPopUpBoxWithEventCommand<IUtilityBoxDisplayDominationEventController, UtilityBoxDominationSettings>
{
    private const ColorTypeDto Nobody = ColorTypeDto.All;

    /// <summary>Brighter than the teams' colours elsewhere: they are read from across the field.</summary>
    private static readonly Dictionary<ColorTypeDto, Color> _teamColorMap = new()
    {
        [Nobody] = Color.White,
        [ColorTypeDto.Blue] = new(0, 0, 1),
        [ColorTypeDto.Cyan] = new(0, 1, 1),
        [ColorTypeDto.Green] = new(0, 1, 0),
        [ColorTypeDto.Purple] = new(1, 0, 1),
        [ColorTypeDto.Red] = new(1, 0, 0),
        [ColorTypeDto.Yellow] = Color.FromBytes(255, 235, 4),
    };

    private Countdown _timer = null!;
    private UtilityBoxDisplayDominationLockPopUpController? _popUpController;
    private ColorTypeDto _currentTeamColor = Nobody;
    /// <summary>
    /// Starts as off, so a station first reported off is no change to OnValueChanged; ShowBox
    /// starts that countdown itself.
    /// </summary>
    private bool _currentRespawnState;

    protected override void ShowBox()
    {
        Description.SwitchToImageView();
        _timer = CreateCountdown(Description.SetData);
        Listen(EventController.ValueChanged, OnValueChanged);
        if (Settings.Context is not UtilityBoxDominationContext context) return;

        OnValueChanged(context.TeamColor, context.IsRespawnStationActive);
        if (IsSwitchedOff(context.IsRespawnStationActive) && context.LastDeactivationTime is { } offFor) ShowStationOff(offFor);
    }

    private void OnValueChanged(ColorTypeDto team, bool isStationActive)
    {
        // Taken before ShowHolder overwrites _currentTeamColor.
        var isNewHolder = team != _currentTeamColor;
        if (team != Nobody) Controller.CanShowClockAndHoldPopUp = isNewHolder && (!Settings.BoxLock || Settings.RespawnStation);
        else if (isNewHolder) Controller.CanShowClockAndHoldPopUp = true;

        // A switched-off station turns the picture white without giving up the holder: with Red,
        // no BoxLock and the station off for a set time, the colour is white while
        // _currentTeamColor becomes Red.
        var isDark = IsSwitchedOff(isStationActive) && !Settings.BoxLock;
        Picture.SetColor(_teamColorMap.GetValueOrDefault(isDark ? Nobody : team, Color.White));
        if (isNewHolder) ShowHolder(team);
        if (team != Nobody && Settings.RespawnStation && isStationActive != _currentRespawnState) ShowStation(isStationActive);
    }

    /// <summary>
    /// A station without a DeactivationTime does not count as switched off, so it gets neither the
    /// white picture nor a countdown.
    /// </summary>
    private bool IsSwitchedOff(bool isStationActive) =>
        !isStationActive && Settings is { RespawnStation: true, DeactivationTime: not null };

    private void ShowHolder(ColorTypeDto team)
    {
        _currentTeamColor = team;
        if (team == Nobody)
        {
            Description.Hide();
            _popUpController?.ClosePopUp();
            // Cleared so that the next holder opens a new lock; when one team takes over from
            // another, the ??= below keeps the open one.
            _popUpController = null;
            return;
        }

        if (Settings.RespawnStation) Description.Show();
        if (Settings.BoxLock)
            _popUpController ??= OpenBesidePicture<UtilityBoxDisplayDominationLockPopUpController>(
                new UtilityBoxDisplayDominationLockPopUpController.InputParams(Lock: true), givesWayToNotices: false);
    }

    private void ShowStation(bool isActive)
    {
        if (isActive)
        {
            _currentRespawnState = true;
            _timer.Reset();
            Description.SetData(SignEmblems.EnableRespawn.Sprite, "");
        }
        else if (IsSwitchedOff(isActive))
            ShowStationOff(secondsAgo: 0);
    }

    /// <summary>
    /// Both callers check IsSwitchedOff first, so DeactivationTime has a value here. With 30
    /// seconds set and the station off for 12, the countdown runs from 18.
    /// </summary>
    private void ShowStationOff(float secondsAgo)
    {
        _currentRespawnState = false;
        Description.SetData(SignEmblems.DisableRespawn.Sprite, "");
        _timer.Begin(Settings.DeactivationTime!.Value - secondsAgo);
    }
}
