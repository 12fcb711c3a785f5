/*
 * Turns text into a self-describing Base64 message and back, using AES with a key that PBKDF2
 * derives from the shared secret and the process-wide Salt. Salt must be set before either
 * direction is called, and must be the same for both. The IV is new for each message and is stored
 * in it behind a length prefix, which ReadByteArray reads back.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>Enciphers texts with a pass phrase and the installation's salt.</summary>
public static class CryptUtils
{
    private const int Iterations = 1000;
    private const int KeySize = 32;
    private const int IVSize = 16;

    static CryptUtils() => Statics.OnReset(() => Salt = "");

    /// <summary>14 letters and digits; has to be set before first use. Texts can only be read with the salt that wrote them.</summary>
    public static string Salt { get; set; } = "";

    public static string EncryptStringAES(string? plainText, string? sharedSecret)
    {
        RequireText(plainText, nameof(plainText));
        RequireText(sharedSecret, nameof(sharedSecret));

        using var aes = Create(sharedSecret!);
        using var result = new MemoryStream();
        using (var writer = new BinaryWriter(result, Encoding.UTF8, leaveOpen: true))
        {
            // The length goes out as four little-endian bytes, the form ReadByteArray expects. For
            // "abc" the message is 4 + 16 + 16 = 36 bytes, or 48 Base64 characters.
            writer.Write(IVSize);
            writer.Write(aes.IV);
            writer.Write(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText!), aes.IV));
        }

        return Convert.ToBase64String(result.ToArray());
    }

    /// <summary>
    /// Nothing is caught here: malformed Base64, a broken prefix and failed padding each reach the
    /// caller as an exception of their own type.
    /// </summary>
    public static string DecryptStringAES(string? cipherText, string? sharedSecret)
    {
        RequireText(cipherText, nameof(cipherText));
        RequireText(sharedSecret, nameof(sharedSecret));

        using var aes = Create(sharedSecret!);
        var stream = new MemoryStream(Convert.FromBase64String(cipherText!));
        var iv = ReadByteArray(stream);
        // Reading the IV has moved the position to 20 for a 16-byte IV; everything from there on
        // is cipher text.
        var cipher = stream.ToArray().AsSpan((int)stream.Position);
        return new StreamReader(new MemoryStream(aes.DecryptCbc(cipher, iv)), Encoding.UTF8).ReadToEnd();
    }

    private static byte[] ReadByteArray(MemoryStream stream)
    {
        Span<byte> prefix = stackalloc byte[sizeof(int)];
        if (stream.ReadAtLeast(prefix, prefix.Length, throwOnEndOfStream: false) < prefix.Length)
            throw new InvalidDataException("Stream did not contain properly formatted byte array");

        var length = BinaryPrimitives.ReadInt32LittleEndian(prefix);
        // The length comes from the input, so it is checked against the bytes left before an array
        // of that size is allocated.
        if (length < 0 || length > stream.Length - stream.Position)
            throw new InvalidDataException("Did not read byte array properly");

        var bytes = new byte[length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    private static Aes Create(string sharedSecret)
    {
        if (Salt.Length == 0)
            throw new InvalidOperationException("The salt of the string cipher is not set");

        var aes = Aes.Create();
        // Iterations, hash, key size and both encodings shape the key; changing one makes existing
        // texts unreadable.
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(
            Encoding.UTF8.GetBytes(sharedSecret), Encoding.ASCII.GetBytes(Salt), Iterations, HashAlgorithmName.SHA1, KeySize);
        return aes;
    }

    private static void RequireText(string? text, string name)
    {
        if (string.IsNullOrEmpty(text))
            throw new ArgumentNullException(name);
    }
}
