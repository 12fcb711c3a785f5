/*
 * Swaps the frame list that the base animator reads through Frames.
 */
using System.Collections.Generic;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A box's picture that has other frames while the box is active.</summary>
public sealed class UtilityBoxStateSpriteAnimatorComponent(
    Image renderer,
    CratePicture crate,
    IReadOnlyList<SpriteAnimatorComponent.SpriteFrame> frames,
    IReadOnlyList<SpriteAnimatorComponent.SpriteFrame> activeStateFrames,
    float duration) : UtilityBoxSpriteAnimatorComponent(renderer, crate, frames, duration)
{
    private bool _activeState;

    protected override IReadOnlyList<SpriteFrame> Frames => _activeState ? activeStateFrames : base.Frames;

    /// <summary>
    /// The picture changes at the animator's next step, which clamps the index to the new list:
    /// from 7 it goes to 2 in a list of three.
    /// </summary>
    public void SetState(bool active) => _activeState = active;
}
