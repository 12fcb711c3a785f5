using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The lock on a domination box that cannot be taken from its holder.</summary>
public sealed class UtilityBoxDisplayDominationLockPopUpController(SceneObject lockIcon) : UtilityBoxPopUpController
{
    public sealed record InputParams(bool Lock);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is [InputParams input]) lockIcon.Active = input.Lock;
        else Close();
    }
}
