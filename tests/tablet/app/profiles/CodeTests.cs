/*
 * Checks how codes are read, in two halves that share no state. The barcode reader gets pictures
 * that ZXing's own writer has drawn, and raw buffers that hold no code. The action converter gets
 * JSON texts directly, not by way of a picture, and must either build the sign-in action or
 * refuse.
 */
using Engine;
using Trevano.Utils;
using Xunit;
using Zorvex.CorranCustomer;
using ZXing;

namespace Vorbelkantis.Tests.App;

public sealed class CodeTests
{
    [Theory]
    [InlineData(BarcodeFormat.QR_CODE, "a player's code", 200, 200)]
    [InlineData(BarcodeFormat.QR_CODE, "velkan 9", 300, 300)] // looks as if it had a fourth corner
    [InlineData(BarcodeFormat.EAN_13, "4006381333931", 300, 100)]
    public void A_code_is_found_in_a_picture(BarcodeFormat format, string text, int width, int height)
    {
        var code = new MultiFormatWriter().encode(text, format, width, height);
        using var picture = new Texture(code.Width, code.Height);
        // The matrix counts its rows from the top and the texture from the bottom, so row 0 of 200
        // lands on y 199. Without the turn the reader would get a mirror image.
        for (var y = 0; y < code.Height; y++)
            for (var x = 0; x < code.Width; x++)
                picture.SetPixel(x, code.Height - 1 - y, code[x, y] ? Color.Black : Color.White);

        var message = new BarcodeProcessor().Decode(picture)!;

        Assert.Equal((text, format), (message.Text, message.Format));
    }

    /// <summary>
    /// 40000 zero bytes fill 100 x 100 pixels at four bytes each, so finding nothing is a plain
    /// null. 5 bytes are too few for that size, which also gives null but sets the flag.
    /// </summary>
    [Theory]
    [InlineData(100 * 100 * 4, false)]
    [InlineData(5, true)]
    public void A_picture_without_a_code_gives_nothing(int length, bool isBroken)
    {
        Assert.Null(new BarcodeProcessor().Decode(new byte[length], 100, 100, out var hasException));
        Assert.Equal(isBroken, hasException);
    }

    /// <summary>
    /// The keys may differ in case, the action may be a name or the number 0, and a "$type" in the
    /// text has no say in which class is built.
    /// </summary>
    [Theory]
    [InlineData("""{"actionType":"TokenAuthentification","Data":{"Token":"t"}}""")]
    [InlineData("""{"data":{"token":"t"},"actionType":0}""")]
    [InlineData("""{"$type":"System.IO.FileInfo","actionType":"TokenAuthentification","data":{"$type":"System.Object","token":"t"}}""")]
    public void A_players_code_signs_him_in(string json) =>
        Assert.Equal("t", Assert.IsType<VelkanAuthorizationQrCodeAction>(QrCodeActionConverter.Read(json)).Data!.Token);

    /// <summary>
    /// Assert.Throws takes this very exception type and no derived one, so a parser's error would
    /// not pass for a refusal.
    /// </summary>
    [Theory]
    [InlineData("""{"ActionType":"TokenAuthentification"}""")]
    [InlineData("""{"actionType":"Other"}""")]
    [InlineData("""{"actionType":7}""")]
    public void Other_actions_are_refused(string json) =>
        Assert.Throws<UnexpectedEnumValueException<string>>(() => QrCodeActionConverter.Read(json));
}
