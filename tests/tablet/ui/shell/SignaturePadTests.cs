/*
 * Draws strokes on the signature pop-up and checks what lands in the file at SignatureFile.Path.
 * The constructor puts an earlier signature there before the pop-up opens, so a test can tell
 * whether it was removed. The save callback sets _isSaved, which one test waits for and the other
 * expects to stay false.
 */
using System.IO;
using System.Numerics;
using Engine;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;

namespace Vorbelkantis.Tests.UI;

public sealed class SignaturePadTests : ScriptedTest
{
    private const string TooSmall = "Please fill your signature";

    private bool _isSaved;

    public SignaturePadTests()
    {
        OpenSignIn();
        Directory.CreateDirectory(Path.GetDirectoryName(SignatureFile.Path)!);
        File.WriteAllText(SignatureFile.Path, "of the player before");
        UIManager.OpenPopUp<HandSignaturePopUpController>("Kim")!.SavePopUpDatAndClose.Add(() => _isSaved = true);
        Settle();
    }

    [Fact]
    public void Only_a_large_enough_signature_is_saved_as_it_was_drawn_and_no_earlier_one_is_left()
    {
        Assert.False(File.Exists(SignatureFile.Path));
        DrawLine(height: -300, length: 1046.5f);
        Tap("Apply");
        Assert.True(Shows(TooSmall));
        DrawLine(height: -500, length: 1000);
        Tap("Ok");
        Assert.True(Shows("1.6 % filled"));

        Tap("Clear");
        // One unit longer than the refused stroke and on the other side of the middle, so a
        // picture stored upside down would swap the two pixels read below.
        DrawLine(height: 298, length: 1047.5f);
        Tap("Apply");
        Await(() => _isSaved);
        using var picture = Texture.Decode(File.ReadAllBytes(SignatureFile.Path))!;
        Assert.Equal((Color.Black, Color.White), (picture.GetPixel(128, 192), picture.GetPixel(128, 63)));
    }

    [Fact]
    public void A_signature_that_cannot_be_written_is_not_called_saved()
    {
        Log.Allow("Unable to store the signature");
        // A directory of that name makes the write fail; it can be created because opening the
        // pop-up has removed the file.
        Directory.CreateDirectory(SignatureFile.Path);
        DrawLine(height: 0, length: 1100);
        Tap("Apply");

        CloseWarning("Unable to save your signature. Please ask the staff");
        Assert.True(!_isSaved && Shows("Apply"));
    }

    private void DrawLine(float height, float length)
    {
        var start = Driver.MiddleOf(Driver.Find("Signature")) + new Vector2(-560, height);
        Driver.Drag(start, start + new Vector2(length, 0), frames: 1);
    }
}
