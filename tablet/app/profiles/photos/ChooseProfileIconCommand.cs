/*
 * Runs two commands one after the other, the question for camera or album and then the fetching of
 * the photo, and succeeds only when the photo's middle square is on the image.
 */
using System;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI.Commands;

namespace Zorvex.CorranCustomer;

/// <summary>Lets a player choose a picture and shows its middle square in the image that the command is started with.</summary>
[Singletone]
public sealed class ChooseProfileIconCommand : StateCommand
{
    private Image _view = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _view = (Image)args[0]!;
        Run<PromptDialogCommand>(OnAnswered, Fail,
            new PromptDialogCommand.Parameters("Velkan", "Please click way for adding icon", "Use camera", "Use album"));
    }

    private void OnAnswered(PromptDialogCommand question) =>
        Run<TakeTextureFromDeviceCommand>(source => Show(source.Texture!), Fail, question.IsPositiveClick);

    private void Fail(Command step) => FinishCommand(false);

    private void Show(Texture photo)
    {
        // A photo of 300 by 200 gives a side of 200 and a square that starts at 50, 0. An odd
        // difference loses its half pixel in the integer division.
        var side = Math.Min(photo.Width, photo.Height);
        _view.OverrideSprite = new Sprite(
            photo, new Rect((photo.Width - side) / 2, (photo.Height - side) / 2, side, side), System.Numerics.Vector2.Zero);
        FinishCommand(true);
    }
}
