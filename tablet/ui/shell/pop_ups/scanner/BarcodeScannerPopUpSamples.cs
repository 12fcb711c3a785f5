/*
 * Shows the scanner pop-up over the login screen, once with a picture from a folder in place of a
 * camera and once with the cameras left as they are. Both go through Open, which starts the tablet
 * and gives the pop-up two frames. The picture is drawn pixel by pixel around a generated QR code.
 */
using System.IO;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;

internal static class BarcodeScannerPopUpSamples
{
    [Sample("pop-up-scanner")]
    private static void ShowCode(StageDriver driver)
    {
        var folder = SampleFolder.Make();
        File.WriteAllBytes(Path.Combine(folder, "code.png"), CodeHeldUp());
        // Has to happen before Open, because the pop-up picks its camera once, when it starts.
        Device.Cameras = new FolderCameras(folder);
        var view = Open(driver).View;
        // The picture may take more than the two frames of Open to arrive.
        driver.Await(() => view.CameraImage.Texture is not null);
    }

    [Sample("pop-up-scanner-without-camera", SampleShapes.Portrait)]
    private static void ShowNoCamera(StageDriver driver) => Open(driver);

    private static BarcodeScannerPopUpController Open(StageDriver driver)
    {
        SampleTablet.Start(driver);
        driver.Show("Login");
        var popUp = UIManager.OpenPopUp<BarcodeScannerPopUpController>();
        driver.Frames(2);
        return popUp;
    }

    /// <summary>So small that the scanner does not read it and close.</summary>
    private static byte[] CodeHeldUp()
    {
        // The margin is (160 - 58) / 2 = 51, so the code covers pixels 51 to 108 both ways.
        const int side = 160, codeSide = 58, margin = (side - codeSide) / 2;
        var code = new ZXing.MultiFormatWriter().encode("sample", ZXing.BarcodeFormat.QR_CODE, codeSide, codeSide);
        using var picture = new Texture(side, side);
        for (var y = 0; y < side; y++)
            for (var x = 0; x < side; x++)
            {
                // The cast makes one comparison check both ends: at x = 50 the difference is -1,
                // which turns into a huge number and fails, and at x = 109 it is 58 and fails too.
                // The code is indexed only where this holds, so never outside its bounds.
                var isOnCode = (uint)(x - margin) < codeSide && (uint)(y - margin) < codeSide;
                picture.SetPixel(x, y, !isOnCode ? Theme.Pressed : code[x - margin, y - margin] ? Theme.Background : Theme.Primary);
            }
        return picture.EncodePng();
    }
}
