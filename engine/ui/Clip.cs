namespace Engine.UI;

/// <summary>What stands below it is seen and touched only inside its rectangle.</summary>
public sealed class Clip : Component
{
    private float _corner;

    /// <summary>The radius of the corners that what is seen is cut to.</summary>
    public float Corner { get => _corner; set { if (_corner != value) { _corner = value; Host?.Stage?.Invalidate(); } } }

    protected internal override void HandleEnable() => Host.Stage?.Invalidate();
    protected internal override void HandleDisable() => Host.Stage?.Invalidate();
}
