namespace Engine.UI;

/// <summary>Windows made anew in every frame from <see cref="Component.HandleGui"/>; they work while the event system is off.</summary>
public static class Gui
{
}
