using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Engine;

/// <summary>
/// Pretend cameras for a machine that has none: they see the pictures of a folder, in the order of their names. A change of
/// sides while one is in use moves on to the next picture; any other opening begins with the first.
/// </summary>
public sealed class FolderCameras(string folder) : ICameras
{
    private const int SideOutOfFocus = 160;

    private readonly Lock _gate = new();
    private CameraDevice? _lastDevice;
    private Still? _lastStream;
    private int _position;

    public IReadOnlyList<CameraDevice> Devices { get; } = [new("Pretend front camera", true), new("Pretend back camera", false)];

    /// <summary>A picture is too coarse to be scanned for this long, so that one can move on past a code.</summary>
    public TimeSpan TimeToFocus { get; init; } = TimeSpan.FromSeconds(1.5);

    public ICameraStream Open(CameraDevice device, int width, int height)
    {
        var files = AlbumEntry.In(folder).Where(static entry => !entry.IsFolder).OrderBy(static entry => entry.Name).ToList();
        if (files.Count == 0) throw new CameraException("The pretend camera's folder holds no pictures.");
        lock (_gate)
        {
            _position = _lastDevice != device && _lastStream is { IsInUse: true } ? (_position + 1) % files.Count : 0;
            _lastDevice = device;
            Log.Info($"The pretend camera sees {files[_position].Name}");
            var content = File.ReadAllBytes(files[_position].Path);
            return _lastStream = new Still(Decode(content, SideOutOfFocus), Decode(content, Math.Max(width, height)), TimeToFocus);
        }
    }

    private static CameraPicture Decode(byte[] content, int longestShortSide)
    {
        using var picture = Texture.Decode(content, longestShortSide) ?? throw new CameraException("The picture cannot be read.");
        return new CameraPicture(picture.Width, picture.Height, picture.Pixels.ToArray());
    }

    private sealed class Still(CameraPicture coarse, CameraPicture sharp, TimeSpan timeToFocus) : ICameraStream
    {
        private readonly Stopwatch _sinceOpened = Stopwatch.StartNew();
        private CameraPicture? _delivered;
        private TimeSpan _lastRead;

        /// <summary>At a change of sides the old stream ends about when the new one opens, in either order.</summary>
        public bool IsInUse => _sinceOpened.Elapsed - _lastRead < TimeSpan.FromSeconds(2);

        public CameraPicture? Read()
        {
            _lastRead = _sinceOpened.Elapsed;
            var seen = _sinceOpened.Elapsed < timeToFocus ? coarse : sharp;
            return ReferenceEquals(seen, _delivered) ? null : _delivered = seen;
        }

        public void Dispose() { }
    }
}
