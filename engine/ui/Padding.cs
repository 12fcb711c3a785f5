namespace Engine.UI;

/// <summary>Free space inside the four edges of a box.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }
    public Padding(float across, float up) : this(across, up, across, up) { }

    /// <summary>Left or top.</summary>
    public float Start(int axis) => axis == 0 ? Left : Top;
    public float Both(int axis) => axis == 0 ? Left + Right : Top + Bottom;
}
