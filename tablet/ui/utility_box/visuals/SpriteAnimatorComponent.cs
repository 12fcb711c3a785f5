using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows a list of pictures one after another, round and round.</summary>
public class SpriteAnimatorComponent(Image renderer, IReadOnlyList<SpriteAnimatorComponent.SpriteFrame> frames, float duration)
    : TrvComponent
{
    private int _currentFrame;
    private float _untilNextFrame;

    /// <summary>One picture of the list; a flipped one is the mirror image of the others.</summary>
    public sealed record SpriteFrame(Sprite Sprite, bool IsFlip = false);

    public bool InverseDirection { get; init; }

    protected virtual IReadOnlyList<SpriteFrame> Frames => frames;

    public void StartAnimation()
    {
        (_currentFrame, _untilNextFrame) = (0, 0);
        ShowNextFrame();
    }

    public virtual void SetColor(Color color) => renderer.Color = color;

    /// <summary>The anchor counts from the picture's middle in half sizes: 1, 1 is the top right corner.</summary>
    public Vector2 AnchorToWorldPosition(Vector2 anchor)
    {
        if (_currentFrame < Frames.Count && Frames[_currentFrame].IsFlip) anchor.X = -anchor.X;
        var bounds = renderer.Rect.WorldRect;
        return bounds.Center + anchor * bounds.Size / 2;
    }

    protected override void HandleEnable()
    {
        base.HandleEnable();
        StartAnimation();
    }

    protected override void OnUpdate()
    {
        _untilNextFrame -= Host.Stage!.DeltaTime;
        if (_untilNextFrame <= 0) ShowNextFrame();
    }

    private void ShowNextFrame()
    {
        if (Frames.Count == 0) return;
        var last = Frames.Count - 1;
        _currentFrame = Math.Clamp(_currentFrame + (InverseDirection ? -1 : 1), 0, last);
        renderer.Sprite = Frames[_currentFrame].Sprite;
        if (_currentFrame == (InverseDirection ? 0 : last)) _currentFrame = InverseDirection ? last : 0;

        // a late step is made up for, a long stop is not
        var step = duration / Frames.Count;
        _untilNextFrame = step + Math.Max(_untilNextFrame, -step / 2);
    }
}
