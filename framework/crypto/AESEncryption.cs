/*
 * Encrypts text to Base64 and back, with an AES key derived from the password by PBKDF2. Each call
 * to Encrypt draws a new IV, which doubles as the PBKDF2 salt, so equal inputs give different
 * outputs. The IV travels in front of the cipher bytes, and TryDecrypt needs it to derive the same
 * key.
 */
using System;
using System.Security.Cryptography;
using System.Text;

namespace Trevano.Encryption;

/// <summary>AES-128 with a random start value that also salts the password.</summary>
public sealed class AESEncryption : IEncryption
{
    private const int Iterations = 1000;
    private const int KeySize = 16;
    private const int IVSize = 16;

    public string Encrypt(string plainText, string password)
    {
        ArgumentNullException.ThrowIfNull(plainText);
        if (string.IsNullOrEmpty(password))
            throw new ArgumentNullException(nameof(password));

        var iv = RandomNumberGenerator.GetBytes(IVSize);
        using var aes = Create(password, iv);
        // "abc" pads to one 16-byte block, so IV and cipher make 32 bytes, or 44 Base64
        // characters.
        return Convert.ToBase64String([.. iv, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), iv)]);
    }

    public bool TryDecrypt(string? cipherText, string? password, out string plainText)
    {
        plainText = "";
        if (string.IsNullOrEmpty(cipherText) || string.IsNullOrEmpty(password))
            return false;

        try
        {
            var bytes = Convert.FromBase64String(cipherText);
            if (bytes.Length < IVSize)
                return false;

            var iv = bytes[..IVSize];
            using var aes = Create(password, iv);
            plainText = Encoding.UTF8.GetString(aes.DecryptCbc(bytes.AsSpan(IVSize), iv));
            return true;
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            // Bad Base64 or failed padding ends here with plainText still empty, as it is assigned
            // only after decryption succeeds.
            return false;
        }
    }

    private static Aes Create(string password, byte[] salt)
    {
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(password, salt, Iterations, HashAlgorithmName.SHA1, KeySize);
        return aes;
    }
}
