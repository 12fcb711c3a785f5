/*
 * Supplies a bundled PNG in place of a screenshot, so OnStart can go straight to Share and the
 * base class does the rest. A file that can't be read is logged and gives null, which the base
 * reports as KCannotShare.
 */
using System;
using System.IO;
using Engine;
using Trevano;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Posts a picture that comes with the program, to try a page without a game.</summary>
public sealed class SharePictureViaFacebookCommand : ShareViaFacebookCommand
{
    private const string Picture = "Textures/scoreboard_screenshot";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Share();
    }

    protected override Texture? TakeScreenShot()
    {
        try
        {
            return Texture.Decode(File.ReadAllBytes(Path.Combine(Folders.Assets, Picture + ".png")));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
