/*
 * Builds an overlay of labels from the enabled counter attributes on the class of the first
 * argument and rewrites them while the command runs. OnStart fills _counters and _texts in the
 * same order, so one index serves both in HandleFrame. OnReleaseResources then releases the
 * counters and destroys the overlay.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI.Diagnostics;

/// <summary>Shows the counters that the class of its argument carries in the upper right corner, until it is ended.</summary>
public class DiagnosticCommand : StateCommand
{
    private const int SortingOrder = 20_000;
    private const float DistanceFromTop = 0.05f, DistanceFromSide = 16;

    private DiagnosticAttribute[] _counters = [];
    private Text[] _texts = [];
    private SceneObject? _overlay;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The argument must not be null. Reflection creates new attribute instances on each call,
        // so these are kept to carry their state from frame to frame.
        _counters = [.. args[0]!.GetType().GetCustomAttributes<DiagnosticAttribute>().Where(static counter => counter.IsEnabled)];
        // Without counters there is no overlay, and the loop in HandleFrame, which relies on one,
        // runs zero times.
        if (_counters.Length == 0)
            return;

        foreach (var counter in _counters)
            counter.OnStart();
        _texts = Array.ConvertAll(_counters, static counter => Kit.Label("", counter.Style.Text).ToTheRight());
        _overlay = new SceneObject("Diagnostics", Array.ConvertAll(_texts, static text => text.Host))
            .With(new Canvas { SortingOrder = SortingOrder });
        _overlay.SurvivesSceneLoads = true;
        Stage.Current.Add(_overlay);
    }

    protected override void HandleFrame()
    {
        if (!IsRunning)
            return;

        // With a height of 1000 the first line starts 50 below the top; a line height of 20 puts
        // the second at 70.
        var top = _overlay is null ? 0 : _overlay.Rect.Height * DistanceFromTop;
        for (var i = 0; i < _counters.Length; i++)
        {
            // Comes before the style is read, since a counter may change its colour here.
            _counters[i].OnUpdate();
            var (text, style) = (_texts[i], _counters[i].Style);
            (text.Value, text.Color, text.Style) = (_counters[i].ToString() ?? "", style.Color, style.Text);
            text.At(Vector2.One, new Vector2(-DistanceFromSide, -top), new Vector2(_overlay!.Rect.Width, style.Text.LineHeight));
            top += style.Text.LineHeight;
        }
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        foreach (var counter in _counters)
            counter.OnRelease();
        _overlay?.Destroy();
    }
}
