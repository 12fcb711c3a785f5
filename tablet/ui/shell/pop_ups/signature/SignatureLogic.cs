using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>The pad: paints the way of the first finger into a small black and white picture, shown by the image on its object.</summary>
public sealed class SignatureLogic : TrvComponent
{
    private const int Side = 256;

    private Texture? _signatureTexture;
    private int? _finger;
    private Vector2? _lastPoint;

    /// <summary>Counts every step of a stroke, also on a pixel that is black already.</summary>
    private int _pixelCount;

    /// <summary>Tells <see cref="GetPixelsRatio"/> after each stroke.</summary>
    public Signal<float> OnPixelsCountChanged { get; } = new();

    public void InitializeDrawableImage()
    {
        Host.Get<RawImage>()!.Texture = _signatureTexture = new Texture(Side, Side) { PointFiltering = true };
        AtRelease(_signatureTexture.Dispose);
        ClearAllPixels();
    }

    public void ClearAllPixels()
    {
        _signatureTexture!.Pixels.Fill(byte.MaxValue);
        _signatureTexture.Apply();
        _pixelCount = 0;
        GetPixelsRatio();
    }

    /// <summary>How much was painted, in percent of the pad.</summary>
    public float GetPixelsRatio()
    {
        var percent = (float)_pixelCount / (Side * Side) * 100;
        OnPixelsCountChanged.Raise(percent);
        return percent;
    }

    public byte[] EncodePng() => _signatureTexture!.EncodePng();

    /// <summary>Reads the events itself: a drag begins only after some way, which would swallow dots and short strokes.</summary>
    protected override void OnUpdate()
    {
        if (_signatureTexture is null) return;
        var events = Host.Stage!.Input.Events;
        for (var i = 0; i < events.Count; i++)
        {
            switch (events[i])
            {
                case PointerPressed press when _finger is null || _finger == press.Id:
                    (_finger, _lastPoint) = (press.Id, IsOnPad(press.Position) ? press.Position : null);
                    break;
                case PointerMoved move when move.Id == _finger && IsOnPad(move.Position):
                    DrawTo(move.Position);
                    break;
                case PointerReleased release when release.Id == _finger:
                    _finger = null;
                    GetPixelsRatio();
                    break;
            }
        }
    }

    /// <summary>False also while a message lies over the pad.</summary>
    private bool IsOnPad(Vector2 point) => HitTest.First(Host.Stage!, point) == Host;

    private void DrawTo(Vector2 point)
    {
        if (point == _lastPoint) return;
        Paint(point);
        if (_lastPoint is { } from)
        {
            var length = Vector2.Distance(from, point);
            for (var step = 0; step <= length; step++) Paint(Vector2.Lerp(from, point, step / length));
        }
        _lastPoint = point;
        _signatureTexture!.Apply();
    }

    private void Paint(Vector2 point)
    {
        var (local, pad) = (Rect.ToLocal(point), Rect.Local);
        _signatureTexture!.SetPixel(ToPixel(local.X, pad.X, pad.Right), ToPixel(local.Y, pad.Y, pad.Top), Color.Black);
        _pixelCount++;
    }

    private static int ToPixel(float value, float min, float max) => Math.Clamp((int)scale(min, max, 0, Side, value), 0, Side - 1);

    private static float scale(float OldMin, float OldMax, float NewMin, float NewMax, float OldValue) =>
        (NewMax - NewMin) * (OldValue - OldMin) / (OldMax - OldMin) + NewMin;
}
