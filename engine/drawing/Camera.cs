namespace Engine;

/// <summary>Names what a canvas is seen through. All cameras show the same stage; they differ in depth and can be off.</summary>
public sealed class Camera : Component
{
    public static Camera? Main => Stage.IsRunning ? Stage.Current.Find<Camera>() : null;

    public float Depth { get; set; }
}
