/*
 * Dresses a button with a label, colour and shape, and shrinks its picture while it is pressed. A
 * change of the button's look reaches FollowFinger, which starts Move unless it is already
 * running. Move reads the wanted scale anew each frame, so a release halfway turns it round, and
 * disabling ends it at full size.
 */
using System;
using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.UI;

/// <summary>A large button that gives points or plays a sound, in the shape and colour that the arena has set for it.</summary>
public sealed class ScoreButton : TrvComponent
{
    private const float PressedScale = 0.96f, SecondsToShrink = 0.08f;

    private bool _isMoving;

    public Button Button { get; set; } = null!;
    public bool IsRound { get; private set; }

    private float WantedScale => Button.IsPressed ? PressedScale : 1;

    /// <summary>Shrinks under the finger, while the area that takes it stays.</summary>
    private RectTransform Picture => Button.Image!.Rect;

    public void Show(string label, ColorTypeDto color, bool isRound)
    {
        var (plate, text) = (Button.Image!, Button.Label!);
        var isNumber = int.TryParse(label, CultureInfo.InvariantCulture, out _);
        plate.Color = TeamColors.KnownOrWhite(color);
        plate.Corner = isRound ? Corner.Round : Corner.PopUp;
        (text.Value, text.Color) = (label, TeamColors.InkOn(plate.Color));
        (text.Style, text.MaxLines) = isNumber ? (TextStyle.DisplayL, 1) : (TextStyle.DisplayS, 3);
        // A word in a circle gets wider margins than a number: round, "50" has Space.L at its
        // sides and "Bonus" Space.Xl.
        var margin = isRound && !isNumber ? Space.Xl : Space.L;
        text.Rect.Stretch(margin, Space.M, margin, Space.M);
        IsRound = isRound;
        Rect.LayoutChanged();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Button.LookChanged += FollowFinger;
    }

    protected override void HandleDisable()
    {
        base.HandleDisable();
        // A stopped routine does not get to clear _isMoving itself, and left true it would keep
        // FollowFinger from starting another.
        StopRoutines();
        (_isMoving, Picture.Scale) = (false, Vector3.One);
    }

    private void FollowFinger()
    {
        if (!_isMoving && IsActiveAndEnabled && Picture.Scale.X != WantedScale) StartRoutine(Move());
    }

    private IEnumerator Move()
    {
        _isMoving = true;
        while (Picture.Scale.X != WantedScale)
        {
            var before = Clock.RealTime;
            yield return null;
            var step = (1 - PressedScale) * (float)(Clock.RealTime - before) / SecondsToShrink;
            // Clamp returns WantedScale itself once that is within a step, so the exact comparison
            // ends the loop. At 0.5 a second, a 16 ms frame moves 0.008, about five frames in all.
            var scale = Math.Clamp(WantedScale, Picture.Scale.X - step, Picture.Scale.X + step);
            Picture.Scale = new Vector3(scale, scale, 1);
        }
        _isMoving = false;
    }
}
