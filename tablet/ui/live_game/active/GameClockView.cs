/*
 * Writes the time of a game into two texts and labels the pause button that the caller hands in.
 * Show does both from one GameActiveModel; while a start delay is left, it is shown in place of
 * the game time.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The time of the game, and the button that stops it and lets it go on.</summary>
public sealed class GameClockView : TrvComponent
{
    public const string BtnPause = "Pause";
    public const string BtnUnPause = "Resume";
    private const string TittleForPause = "Pause";
    private const string TittleForGameTime = "Game Time";
    private const string TittleForGameDelay = "Start Delay";
    private const string DelayFormat = "{0:N0}";

    /// <summary>Names what <see cref="TxtTimeLeft"/> counts.</summary>
    public Text TxtTimeTitle { get; set; } = null!;
    public Text TxtTimeLeft { get; set; } = null!;

    public void Show(GameActiveModel model, Button pause)
    {
        // A negative game time leaves both texts as they were, but the button is still brought up
        // to date.
        if (model.GameTime >= 0) ShowTimeLeft(model);
        pause.Label!.Value = model.IsPaused ? BtnUnPause : BtnPause;
        pause.Sign!.Sprite = model.IsPaused ? Icon.Play : Icon.Pause;
    }

    private void ShowTimeLeft(GameActiveModel model)
    {
        var isDelayed = model.RemainingStartDelay > 0;
        // Pause takes the title even during a start delay, while the number below it is still the
        // delay.
        TxtTimeTitle.Value = model.IsPaused ? TittleForPause : isDelayed ? TittleForGameDelay : TittleForGameTime;
        TxtTimeLeft.Value = isDelayed
            ? string.Format(CultureInfo.CurrentCulture, DelayFormat, model.RemainingStartDelay)
            : TimerService.GetFormattedTime(model.GameTime);
    }
}
