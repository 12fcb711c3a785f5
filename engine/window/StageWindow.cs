using System;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

public enum DrawingWay { Automatic, OpenGL, Software }

/// <summary>No window can be opened here; the message says why.</summary>
public sealed class NoDisplayException(string message) : Exception(message);

/// <summary>
/// The program's window. It feeds the stage with input, runs its frames, shows its picture and rests while nothing moves.
/// </summary>
public sealed unsafe class StageWindow : IDisposable
{
    private static readonly SKColor Border = new(0x0A, 0x0D, 0x11);

    private readonly Stage _stage;
    private readonly SDL_Window* _window;
    private readonly WindowSurface _surface;
    private readonly WindowInput _input = new();
    private readonly FramePace _pace = new();
    private readonly WindowCameras _cameras = new();
    private readonly uint _wakeEvent;
    private readonly PosixSignalRegistration[] _endSignals;
    private Vector2 _size;
    /// <summary>From before a screen turned the window; it comes back with the shape, unless the user chose another since.</summary>
    private Vector2? _sizeBeforeTurn;
    private float _density = 1;
    private Letterbox _box;
    private bool _minimised, _drew;
    private int _wakesUnderWay;

    public StageWindow(Stage stage, string title, DrawingWay drawing = DrawingWay.Automatic)
    {
        _stage = stage;
        // fingers and mouse come as what they are, each once
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
        // a click that brings the window to the front counts
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // the program says itself when the screen must stay on
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        SDL_SetAppMetadata(title, (Utf8String)(string?)null, "vorbelkantis");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException($"{title} needs a display and found none ({SDL_GetError()}).");
        XErrors.Survive();
        ClickEcho.Suppress();
        _window = WindowOpening.Open(title, stage.Screen.IsLandscape, drawing, out _surface);
        _wakeEvent = SDL_RegisterEvents(1);
        Stage.WakeWindow = PushWake;
        _endSignals = [EndOn(PosixSignal.SIGTERM), EndOn(PosixSignal.SIGINT)];
        stage.Screen.ShapeChanged += Turn;
        stage.Draw = Draw;
        Measure();
        BringServices();
    }

    private void BringServices()
    {
        var services = new WindowServices(this);
        (Device.Clipboard, Device.Links, Device.ScreenSleep, Device.TextInput) = (services, services, services, services);
        Device.Cameras = _cameras;
    }

    /// <summary>Draws the stage; one unit of the canvas is one canvas unit, from the upper left corner, y down.</summary>
    public Action<SKCanvas>? Painter { get; set; }

    /// <summary>Whether the window fills its display; F11 switches it.</summary>
    public bool IsFullscreen
    {
        get => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            if (!SDL_SetWindowFullscreen(_window, value))
                Log.Warning($"The window can not change to full screen or back: {SDL_GetError()}");
            SDL_SyncWindow(_window);
            Measure();
            // a screen of the other shape may have opened while the window could not turn
            Turn();
        }
    }

    internal SDL_Window* Handle => _window;
    internal Letterbox Box => _box;
    /// <summary>Pixels per unit of the window system.</summary>
    internal float Density => _density;

    /// <summary>Runs until the stage is asked to quit.</summary>
    public void Run()
    {
        while (!_stage.QuitRequested)
        {
            TakeEvents();
            _drew = false;
            _stage.Step();
            _pace.FrameDone(_drew ? TimeSpan.Zero : _stage.PlanRest());
        }
    }

    private void TakeEvents()
    {
        SDL_Event input;
        while (_pace.TimeToWait() is var wait and not 0)
        {
            if (!SDL_WaitEventTimeout(&input, wait)) continue;
            Take(input);
            _pace.SomethingHappened();
        }
        while (SDL_PollEvent(&input)) Take(input);
    }

    private void Take(in SDL_Event input)
    {
        switch (input.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                _stage.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                Measure();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                _stage.Invalidate();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                SetMinimised(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                SetMinimised(false);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when input.key.key == SDL_Keycode.SDLK_F11:
                if (!input.key.repeat) IsFullscreen = !IsFullscreen;
                break;
            case var type when (uint)type == _wakeEvent:
                Volatile.Write(ref _wakesUnderWay, 0);
                break;
            default:
                if (_input.Read(input, _box, _size, _density) is { } read) _stage.Input.Push(read);
                break;
        }
    }

    private void SetMinimised(bool minimised)
    {
        if (_minimised == minimised) return;
        _minimised = minimised;
        _stage.Pause(minimised);
        _stage.Invalidate();
    }

    /// <summary>A size that the user gave the window tells how the device is held; one that a screen asked for does not.</summary>
    private void Measure(bool isOwnDoing = false)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        var size = new Vector2(width, height);
        var isNew = size != _size;
        _size = size;
        _density = SDL_GetWindowPixelDensity(_window) is > 0 and var density ? density : 1;
        if (isNew && !isOwnDoing) (_stage.Screen.DeviceIsLandscape, _sizeBeforeTurn) = (width > height, null);
        Place();
    }

    private void Place()
    {
        _box = Letterbox.Fit(_size, _stage.Screen.CanvasSize);
        _stage.Screen.PixelsPerUnit = _box.Scale;
        _stage.Invalidate();
    }

    /// <summary>Gives the window the stage's new shape. Where it cannot turn, the picture stands between bars.</summary>
    private void Turn()
    {
        const SDL_WindowFlags fixedSize =
            SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;
        if (_size.X > _size.Y != _stage.Screen.IsLandscape && (SDL_GetWindowFlags(_window) & fixedSize) == 0)
        {
            int width, height;
            SDL_GetWindowSize(_window, &width, &height);
            WindowRoom.Resize(_window, _sizeBeforeTurn ?? WindowRoom.Turned(_window));
            Measure(isOwnDoing: true);
            _sizeBeforeTurn = new Vector2(width, height);
        }
        // a window that will not turn holds the device as it is
        if (_stage.Screen.Orientation == ScreenOrientation.Automatic) _stage.Screen.DeviceIsLandscape = _size.X > _size.Y;
        Place();
    }

    private void Draw()
    {
        if (!_stage.NeedsDrawing) return;
        var changed = _stage.ChangedArea;
        _stage.Drawn();
        if (_minimised) return;
        _drew = true;
        if (_surface.Open((int)_size.X, (int)_size.Y)?.Canvas is not { } canvas) return;
        canvas.Save();
        if (changed is { } part && _surface.HoldsPicture) canvas.ClipRect(_box.ToWindow(part));
        var drawn = canvas.DeviceClipBounds;
        canvas.Clear(Border);
        canvas.Translate(_box.Offset.X, _box.Offset.Y);
        canvas.Scale(_box.Scale);
        canvas.ClipRect(new SKRect(0, 0, _box.Canvas.X, _box.Canvas.Y));
        try { Painter?.Invoke(canvas); }
        catch (Exception exception) { Log.Exception(exception, $"The picture could not be drawn: {exception.Message}"); }
        canvas.RestoreToCount(1);
        _surface.Show(drawn);
    }

    private void PushWake()
    {
        if (Interlocked.Exchange(ref _wakesUnderWay, 1) == 1) return;
        SDL_Event wake = default;
        wake.type = _wakeEvent;
        if (!SDL_PushEvent(&wake)) Volatile.Write(ref _wakesUnderWay, 0);
    }

    private PosixSignalRegistration EndOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        _stage.Quit();
        Stage.Wake();
    });

    public void Dispose()
    {
        foreach (var signal in _endSignals) signal.Dispose();
        Stage.WakeWindow = null;
        Device.Reset();
        _cameras.Dispose();
        _stage.Draw = null;
        _stage.Screen.ShapeChanged -= Turn;
        _surface.Dispose();
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }
}
