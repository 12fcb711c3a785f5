namespace Engine.UI;

/// <summary>What stands below it is seen and touched only inside its rectangle.</summary>
public sealed class Clip : Component
{
    protected internal override void HandleEnable() => Host.Stage?.Invalidate();
    protected internal override void HandleDisable() => Host.Stage?.Invalidate();
}
