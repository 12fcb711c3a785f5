/*
 * Tests the bar code scanner with simulated cameras and permissions: switching cameras, reading a
 * code once, and waiting for leave to use the camera. Cameras hands out a Stream for each opened
 * device, and a Stream delivers a single picture, with a QR code if the camera faces backwards and
 * plain white if not. Permission answers from a flag that the test sets itself.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;
using ZXing;

namespace Vorbelkantis.Tests.UI;

public sealed class ScannerTests : ScriptedTest
{
    /// <summary>
    /// The test framework makes a new instance for each test, so each begins at the sign-in view.
    /// </summary>
    public ScannerTests() => OpenSignIn();

    /// <summary>Those in front see nothing, those on the back a QR code.</summary>
    private sealed class Cameras(params bool[] frontFacing) : ICameras
    {
        /// <summary>
        /// The text given to a device is just "True" or "False", so two cameras that face the same
        /// way could not be told apart by it.
        /// </summary>
        public IReadOnlyList<CameraDevice> Devices { get; } = [.. frontFacing.Select(isFront => new CameraDevice($"{isFront}", isFront))];

        public ICameraStream Open(CameraDevice device, int width, int height) => new Stream(seesCode: !device.IsFrontFacing);
    }

    private sealed class Stream(bool seesCode) : ICameraStream
    {
        private const int Side = 300;

        private bool _hasDelivered;

        public CameraPicture? Read()
        {
            // One picture for each opened stream, so a code read twice cannot be blamed on the
            // camera showing it twice.
            if (_hasDelivered) return null;
            _hasDelivered = true;
            var code = new MultiFormatWriter().encode("code", BarcodeFormat.QR_CODE, Side, Side);
            // Four bytes make a pixel, row by row. Index 1205 is byte 1 of pixel 301, thus column
            // 1 of row 1. The first three bytes are 0 where the code is dark, and the fourth stays
            // 255.
            return new(Side, Side, [.. Enumerable.Range(0, Side * Side * 4)
                .Select(i => (byte)(seesCode && i % 4 < 3 && code[i / 4 % Side, i / 4 / Side] ? 0 : 255))]);
        }

        public void Dispose() { }
    }

    private sealed class Permission : IPermissions
    {
        public bool IsGiven { get; set; }

        /// <summary>
        /// Does nothing, so the program learns of the permission only by asking IsGranted again.
        /// </summary>
        public void Request(string name) { }

        public bool IsGranted(string name) => IsGiven;
    }

    [Fact]
    public void The_other_camera_reads_a_code_once_and_is_remembered()
    {
        Device.Cameras = new Cameras(true, false);
        var read = new List<string>();
        UIManager.OpenPopUp<BarcodeScannerPopUpController>().Decoded.Add(code => read.Add(code.Text));
        Tap("Switch camera");

        Await(() => UIManager.CountOpenedPopUps == 0);
        // Time for a second reading to arrive, which would make the list below longer than one.
        Driver.Seconds(1);

        Assert.Equal(["code"], read);
        Assert.False(AppCache.Instance.IsFrontCameraChosen);
        Assert.Null(Driver.Stage.Find<LiveCamera>());
    }

    [Fact]
    public void The_only_camera_is_used_whichever_was_chosen_last()
    {
        // The remembered choice is the back camera, which this device lacks.
        AppCache.Instance.IsFrontCameraChosen = false;
        Device.Cameras = new Cameras(true);
        var scanner = UIManager.OpenPopUp<BarcodeScannerPopUpController>();

        Await(() => scanner.View.CameraImage.Texture is not null);
        Assert.False(Shows("Switch camera"));
    }

    [Fact]
    public void One_scanner_opens_when_the_camera_is_allowed_however_often_it_was_asked_for()
    {
        var permission = new Permission();
        Device.Permissions = permission;
        Tap("Scan code");
        Tap("Scan code");
        Assert.Equal(0, UIManager.CountOpenedPopUps);

        permission.IsGiven = true;
        Await("No camera found");
        Assert.Equal(1, UIManager.CountOpenedPopUps);

        // Once the scanner is closed, a new tap must open another: the guard against double
        // opening may not outlast it.
        Press(Key.Escape);
        Tap("Scan code");
        Await("No camera found");
    }
}
