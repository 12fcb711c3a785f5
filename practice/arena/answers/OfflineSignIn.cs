/*
 * Decrypts a Base64 sign-in code with AES in CBC mode, using a key derived from pass phrase and
 * salt.
 */
using System;
using System.Security.Cryptography;
using System.Text;

namespace Practice.Arena.Answers;

/// <summary>Reads the credentials of an operator who signs in without the cloud.</summary>
public static class OfflineSignIn
{
    private const int Rounds = 1000, KeyLength = 32, VectorLength = 16;

    public static string Decipher(string code, string passPhrase, string salt)
    {
        // One derivation yields 48 bytes: the first 32 are the key, the last 16 the initialization
        // vector.
        var material = Rfc2898DeriveBytes.Pbkdf2(
            Encoding.UTF8.GetBytes(passPhrase), Encoding.Unicode.GetBytes(salt), Rounds, HashAlgorithmName.SHA1, KeyLength + VectorLength);
        using var aes = Aes.Create();
        aes.Key = material[..KeyLength];
        var text = Encoding.Unicode.GetString(aes.DecryptCbc(Convert.FromBase64String(code), material[KeyLength..]));
        return text.TrimStart('\uFEFF');
    }
}
