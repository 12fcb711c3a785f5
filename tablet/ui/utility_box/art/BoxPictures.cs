using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Puts a box's picture together: the crate, and the frames in which an emblem floats up and down over it.</summary>
internal static class BoxPictures
{
    private const int FrameCount = 48;
    private const float Duration = 2.4f, EmblemScale = 1.25f, Sway = 1.5f;
    private static readonly Vector2 EmblemCorner = new(18, 1);

    /// <summary>A picture that fills the object it is put into; without an emblem it is the crate alone.</summary>
    public static UtilityBoxSpriteAnimatorComponent Floating(Emblem? emblem)
    {
        var (picture, crate, renderer) = Parts(emblem);
        return picture.Add(new UtilityBoxSpriteAnimatorComponent(renderer, crate, emblem is null ? [] : Frames(emblem), Duration));
    }

    /// <summary>A picture with another emblem for the time that the box is active.</summary>
    public static UtilityBoxStateSpriteAnimatorComponent Floating(Emblem idle, Emblem active)
    {
        var (picture, crate, renderer) = Parts(idle);
        return picture.Add(new UtilityBoxStateSpriteAnimatorComponent(renderer, crate, Frames(idle), Frames(active), Duration));
    }

    public static SceneObject Still(Emblem? emblem) => Parts(emblem).Picture;

    private static (SceneObject Picture, CratePicture Crate, Image Renderer) Parts(Emblem? emblem)
    {
        var color = emblem?.Color ?? Theme.Outline;
        var picture = new SceneObject(emblem?.Sprite.Name ?? "crate").Over();
        var crate = picture.Add(new CratePicture { Color = color, IsLit = emblem is not null, RaycastTarget = false });
        var renderer = picture.Add(new Image { Color = color, Enabled = emblem is not null, RaycastTarget = false });
        if (emblem is not null) renderer.Sprite = Frame(emblem, 0);
        return (picture, crate, renderer);
    }

    private static List<SpriteAnimatorComponent.SpriteFrame> Frames(Emblem emblem)
    {
        List<SpriteAnimatorComponent.SpriteFrame> frames = [];
        for (var i = 0; i < FrameCount; i++) frames.Add(new(Frame(emblem, Sway * MathF.Sin(MathF.Tau * i / FrameCount))));
        return frames;
    }

    private static Sprite Frame(Emblem emblem, float drop) => new(emblem.Sprite.Name, new(CratePicture.Grid), (canvas, size, color) =>
    {
        canvas.Save();
        canvas.Scale(size.X / CratePicture.Grid);
        canvas.Translate(EmblemCorner.X, EmblemCorner.Y + drop);
        canvas.Scale(EmblemScale);
        emblem.Draw(canvas, color);
        canvas.Restore();
    });
}
