/*
 * Writes the message it is opened with into the panel, adds the glass behind it, and closes at
 * once if the argument is not an InputParams.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Tells the player why the box cannot be used.</summary>
public sealed class UtilityBoxDisplayErrorPopUpController(Text txtMessage) : UtilityBoxPopUpController
{
    public sealed record InputParams(string Message);

    protected override bool HasGlass => true;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is [InputParams input]) txtMessage.Value = input.Message;
        else Close();
    }
}
