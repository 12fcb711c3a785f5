using System.Numerics;

namespace Engine.UI;

/// <summary>Moves a content larger than itself, by finger, mouse, wheel and keys.</summary>
public class ScrollView : Component
{
    public RectTransform? Content { get; set; }
    /// <summary>The box through which the content is seen; the own rectangle when not set.</summary>
    public RectTransform? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;
    /// <summary>The share of the speed left after a second; 1 never slows down.</summary>
    public float DecelerationRate { get; set; } = 0.135f;
    /// <summary>The content may be moved beyond its ends and stays there.</summary>
    public bool Unrestricted { get; set; }

    /// <summary>Canvas units a second; positive moves toward the end of the content.</summary>
    public virtual Vector2 Velocity { get; set; }
    /// <summary>0 at the start, 1 at the end, on each axis.</summary>
    public virtual Vector2 NormalizedPosition { get; set; }

    /// <summary>Every step of scrolling, inertia included.</summary>
    public Signal<Vector2> ValueChanged { get; set; } = new();

    public void StopMovement() => Velocity = Vector2.Zero;
}
