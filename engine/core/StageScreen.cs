using System;
using System.Numerics;

namespace Engine;

public enum ScreenOrientation { Portrait, LandscapeLeft, LandscapeRight, Automatic }

/// <summary>The shape of what the stage draws on. Layouts always see one of the two canvas sizes.</summary>
public sealed class StageScreen
{
    public static readonly Vector2 PortraitCanvas = new(1600, 2560);
    public static readonly Vector2 LandscapeCanvas = new(2560, 1600);

    private ScreenOrientation _orientation = ScreenOrientation.Automatic;
    private bool _isLandscape;

    /// <summary>Raised when the logical shape changed.</summary>
    public event Action? ShapeChanged;

    /// <summary>The wanted orientation; <see cref="ScreenOrientation.Automatic"/> takes the shape of the window or device.</summary>
    public ScreenOrientation Orientation
    {
        get => _orientation;
        set
        {
            _orientation = value;
            IsLandscape = value switch
            {
                ScreenOrientation.Portrait => false,
                ScreenOrientation.Automatic => DeviceIsLandscape,
                _ => true,
            };
        }
    }

    /// <summary>The device's own setting that lets the picture turn with it.</summary>
    public bool AutoRotates { get; set; } = true;

    /// <summary>How the device is held, or the window's shape; set by the window.</summary>
    public bool DeviceIsLandscape
    {
        get;
        set
        {
            field = value;
            if (_orientation == ScreenOrientation.Automatic) IsLandscape = value;
        }
    }

    public bool IsLandscape
    {
        get => _isLandscape;
        private set
        {
            if (_isLandscape == value) return;
            _isLandscape = value;
            ShapeChanged?.Invoke();
        }
    }

    public Vector2 CanvasSize => _isLandscape ? LandscapeCanvas : PortraitCanvas;

    /// <summary>Pixels per canvas unit in the window.</summary>
    public float PixelsPerUnit { get; set; } = 1;

    /// <summary>The drawn picture in pixels: always the shape of the canvas, whatever the window's own shape.</summary>
    public int Width => (int)MathF.Round(CanvasSize.X * PixelsPerUnit);
    public int Height => (int)MathF.Round(CanvasSize.Y * PixelsPerUnit);
}
