namespace Trevano.UI;

/// <summary>Marks the camera that shows pop-ups.</summary>
public sealed class PopUpCamera : TrvComponent;
