using System;
using System.Threading;

namespace Engine;

/// <summary>
/// A texture with a camera's live picture. The picture lies in it as the sensor of a tablet sees it: a quarter turn off,
/// by <see cref="RotationAngle"/>. It ends with its scene, or when destroyed.
/// </summary>
public sealed class LiveCamera : Component
{
    /// <summary>The size until the first picture is there.</summary>
    private const int PlaceholderSize = 16;

    /// <summary>No camera can be opened again while it is still being closed.</summary>
    private static readonly Lock InUse = new();

    private readonly Lock _gate = new();
    private readonly int _width, _height;
    private CameraPicture? _fresh;
    private string _error = "";
    private CancellationTokenSource? _running;
    private CameraDevice _device;

    private LiveCamera(CameraDevice device, int width, int height) => (_device, _width, _height) = (device, width, height);

    /// <summary>Makes the texture; the camera starts with <see cref="Play"/>.</summary>
    public static LiveCamera Make(CameraDevice device, int wishedWidth, int wishedHeight) =>
        SceneObject.OnStage("Camera").Add(new LiveCamera(device, wishedWidth, wishedHeight));

    public Texture Texture { get; } = new(PlaceholderSize, PlaceholderSize);
    public int Width => IsAlive ? Texture.Width : 0;
    public int Height => IsAlive ? Texture.Height : 0;
    public bool IsPlaying => _running is not null;

    /// <summary>Why there is no picture; empty while all is well.</summary>
    public string Error { get { lock (_gate) return _error; } }

    /// <summary>Degrees clockwise by which the picture has to be turned to stand upright.</summary>
    public int RotationAngle => _device.IsFrontFacing ? 270 : 90;
    public bool IsVerticallyMirrored => false;

    /// <summary>Setting another one while playing goes on with that.</summary>
    public CameraDevice Device
    {
        get => _device;
        set
        {
            if (_device == value) return;
            var wasPlaying = IsPlaying;
            Stop();
            _device = value;
            if (wasPlaying) Play();
        }
    }

    public void Play()
    {
        if (IsPlaying || !IsAlive) return;
        var end = _running = new CancellationTokenSource();
        var device = _device;
        lock (_gate) (_error, _fresh) = ("", null);
        new Thread(() => Watch(device, end.Token)) { IsBackground = true, Name = "Camera" }.Start();
    }

    public void Stop()
    {
        _running?.Cancel();
        _running = null;
    }

    /// <summary>The whole picture as a new array: red, green, blue, alpha, rows from the top.</summary>
    public byte[] GetPixels() => IsAlive ? Texture.Pixels.ToArray() : [];

    private void Watch(CameraDevice device, CancellationToken end)
    {
        using var turn = InUse.EnterScope();
        if (end.IsCancellationRequested) return;
        try
        {
            using var stream = Engine.Device.Cameras.Open(device, _width, _height);
            while (!end.IsCancellationRequested)
            {
                if (stream.Read() is { } picture) Publish(SensorView.Turn(picture, clockwise: device.IsFrontFacing), "", end);
                else end.WaitHandle.WaitOne(5);
            }
        }
        catch (Exception exception)
        {
            Log.Warning($"The camera '{device.Name}' stopped: {exception.Message}");
            Publish(null, exception.Message, end);
        }
    }

    private void Publish(CameraPicture? picture, string error, CancellationToken end)
    {
        lock (_gate)
        {
            // a camera that was stopped or switched has no say any more
            if (end.IsCancellationRequested) return;
            (_fresh, _error) = (picture, error);
        }
        Stage.Wake();
    }

    protected internal override void HandleFrame()
    {
        CameraPicture? picture;
        lock (_gate) (picture, _fresh) = (_fresh, null);
        if (picture is null || !IsPlaying) return;
        if (picture.Width != Texture.Width || picture.Height != Texture.Height) Texture.Resize(picture.Width, picture.Height);
        picture.Pixels.CopyTo(Texture.Pixels);
        Texture.Apply();
    }

    protected internal override void HandleDestroy()
    {
        Stop();
        Texture.Dispose();
        Host.Destroy();
    }
}
