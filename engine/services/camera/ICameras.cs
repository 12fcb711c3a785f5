using System;
using System.Collections.Generic;

namespace Engine;

public sealed record CameraDevice(string Name, bool IsFrontFacing, uint Id = 0);

/// <summary>A picture as it is seen, upright: red, green, blue, alpha, rows from the top.</summary>
public sealed record CameraPicture(int Width, int Height, byte[] Pixels);

/// <summary>The camera cannot deliver; the message says why.</summary>
public sealed class CameraException(string message) : Exception(message);

public interface ICameras
{
    IReadOnlyList<CameraDevice> Devices { get; }

    /// <summary>
    /// Switches a camera on, in the size nearest to the requested one. May take a while: never call it on the main thread.
    /// </summary>
    ICameraStream Open(CameraDevice device, int width, int height);
}

public interface ICameraStream : IDisposable
{
    /// <summary>The newest picture, or null when none came since the last call.</summary>
    CameraPicture? Read();
}
