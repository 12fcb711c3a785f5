/*
 * Draws the pictures and saves them as square PNG files. QrCode encrypts a sign-in token and Card
 * takes a plain number; both hand their text to HeldUp, which centres the code in front of the
 * room. Face and HeldUp work pixel by pixel: Png.Square asks them for the colour at each column
 * and row.
 */
using System;
using System.IO;
using System.Security.Cryptography;
using System.Text.Json;
using ZXing;

namespace Practice;

/// <summary>What visitors hold up to the tablet's camera: a face, their QR codes and their partner cards.</summary>
public static class CameraPictures
{
    private const int Side = 960, CodeWidth = 380, CardHeight = 220;
    /// <summary>
    /// Neither a player's card nor the unclaimed one, yet its check digit holds: 33 + 3 * 21 = 96,
    /// and 4 makes 100.
    /// </summary>
    private const string UnknownCard = "9780201379624";

    private static readonly byte[] Room = [52, 62, 74], Paper = [240, 243, 247], Ink = [16, 20, 26];
    private static readonly byte[] Skin = [232, 190, 160], Hair = [92, 58, 40], Shirt = [45, 179, 255];

    /// <summary>The face comes first, so that a scanner that opens waits until a code is chosen.</summary>
    public static void Write(string folder, string qrKey)
    {
        Directory.CreateDirectory(folder);
        Save("1-portrait", Png.Square(Side, Face));
        // Player throws unless exactly one person has the login, and the people named here must
        // keep their code or barcode in People.
        Save("2-code-of-kim", QrCode(People.Player("kim").SigninCode!, qrKey));
        Save("3-code-of-newcomer", QrCode(People.Player("newcomer").SigninCode!, qrKey));
        Save("4-unknown-code", QrCode("nobody-signs-in", qrKey));
        Save("5-card-of-cardinal", Card(People.Player("cardinal").Barcode!));
        Save("6-unclaimed-card", Card(People.UnclaimedCard));
        Save("7-unknown-card", Card(UnknownCard));

        void Save(string name, byte[] png) => File.WriteAllBytes(Path.Combine(folder, name + ".png"), png);
    }

    private static byte[] QrCode(string token, string key)
    {
        var action = JsonSerializer.SerializeToUtf8Bytes(new { actionType = "TokenAuthentification", data = new { token } });
        // Drawn anew for each code, so the same token gives a different picture each time.
        var iv = RandomNumberGenerator.GetBytes(16);
        using var aes = Aes.Create();
        // The IV is also the salt of the key. A reader must repeat the same rounds, hash and
        // length of 16 bytes.
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(key, iv, 1000, HashAlgorithmName.SHA1, 16);
        // The IV goes in front, where the reader finds it. For "kim-signs-in" the 70 bytes of JSON
        // are padded to 80, and with the IV the 96 bytes become 128 characters.
        return HeldUp(Convert.ToBase64String([.. iv, .. aes.EncryptCbc(action, iv)]), BarcodeFormat.QR_CODE, CodeWidth);
    }

    private static byte[] Card(string number) => HeldUp(number, BarcodeFormat.EAN_13, CardHeight);

    private static byte[] HeldUp(string text, BarcodeFormat format, int height)
    {
        var code = new MultiFormatWriter().encode(text, format, CodeWidth, height);
        // Measured from the finished code, as the writer may return one larger than asked for. At
        // 380 wide, left is 290.
        var (left, top) = ((Side - code.Width) / 2, (Side - code.Height) / 2);
        // The bounds are tested first, so the code is not read outside its own area.
        return Png.Square(Side, (x, y) =>
            x < left || y < top || x >= left + code.Width || y >= top + code.Height ? Room : code[x - left, y - top] ? Ink : Paper);
    }

    private static byte[] Face(int x, int y)
    {
        // Inside an ellipse the scaled distance from its middle is below 1.
        bool IsIn(int middleX, int middleY, double halfWidth, double halfHeight) =>
            double.Hypot((x - middleX) / halfWidth, (y - middleY) / halfHeight) < 1;

        // The tests run from front to back, and the first hit wins. The mouth is one ellipse minus
        // a higher one: at column 480 rows 515 to 539 remain.
        if (IsIn(420, 410, 16, 20) || IsIn(540, 410, 16, 20) || (IsIn(480, 490, 70, 50) && !IsIn(480, 465, 85, 50)))
            return Ink;
        if (IsIn(480, 430, 155, 180) || IsIn(480, 610, 70, 90))
            return Skin;
        if (IsIn(480, 370, 185, 190))
            return Hair;
        return IsIn(480, 960, 360, 310) ? Shirt : Room;
    }
}
