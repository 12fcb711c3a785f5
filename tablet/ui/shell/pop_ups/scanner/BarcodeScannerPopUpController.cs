using System.Linq;
using System.Threading.Tasks;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;

/// <summary>Shows what a camera sees until it finds a code in it, reports that code and closes.</summary>
public sealed class BarcodeScannerPopUpController : UIPopUpController, IGotoBackHandler
{
    private const double SecondsBetweenAttempts = 0.2;

    /// <summary>A camera that is still starting delivers nothing wider.</summary>
    private const int WidestPlaceholder = 256;

    private LiveCamera? _camera;
    private Task<BarcodeMessage?>? _decoding;

    public BarcodeScannerPopUpView View { get; set; } = null!;

    /// <summary>Raised once at the most, and never with an empty text.</summary>
    public Signal<BarcodeMessage> Decoded { get; } = new();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var devices = Device.Cameras.Devices;
        View.SwitchCameraButton.Host.Active = devices.Any(device => device.IsFrontFacing != devices[0].IsFrontFacing);
        if ((FindCamera(AppCache.Instance.IsFrontCameraChosen) ?? devices.FirstOrDefault()) is not { } chosen)
        {
            View.ShowFault("No camera found");
            return;
        }
        var screen = Host.Stage!.Screen.CanvasSize;
        _camera = LiveCamera.Make(chosen, (int)screen.X, (int)screen.Y);
        AtRelease(() => _camera.OrNull()?.Destroy());
        _camera.Play();
        Listen(View.SwitchCameraButton.Clicked, SwitchCamera);
        ScheduleUpdate(SecondsBetweenAttempts, repeat: true);
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        if (_camera is not { IsAlive: true } camera) return;
        View.CameraImage.Show(View.AspectRatio, camera, camera.Device.IsFrontFacing);
        View.ShowFault(camera.Error);
    }

    protected override void OnScheduledUpdate()
    {
        if (_decoding is { IsCompleted: false }) return;
        if (!IsNullOrEmptyMessage())
        {
            UnscheduleUpdate();
            Decoded.Raise(_decoding!.Result!);
            Close();
        }
        else if (_camera is { Width: > WidestPlaceholder } camera)
        {
            // the worker gets a copy of its own and touches nothing else
            var (pixels, width, height) = (camera.GetPixels(), camera.Width, camera.Height);
            _decoding = Task.Run(() => new BarcodeProcessor().Decode(pixels, width, height));
        }
    }

    /// <summary>A code that is found after this is dropped.</summary>
    protected override void BeforePopUpClose() => UnscheduleUpdate();

    private static CameraDevice? FindCamera(bool isFrontFacing) =>
        Device.Cameras.Devices.FirstOrDefault(device => device.IsFrontFacing == isFrontFacing);

    private bool IsNullOrEmptyMessage() => string.IsNullOrEmpty(_decoding?.Result?.Text);

    private void SwitchCamera()
    {
        // the other one may have been unplugged
        if (FindCamera(!_camera!.Device.IsFrontFacing) is { } other) _camera.Device = other;
        AppCache.Instance.IsFrontCameraChosen = _camera.Device.IsFrontFacing;
    }
}
