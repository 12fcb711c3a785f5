using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Enciphers an operator's credentials for the arena server, which reads exactly this form: key and IV come from the pass
/// phrase and the installation's salt, so a text always gives the same code.
/// </summary>
public static class CryptUtility
{
    private const int Iterations = 1000, KeySize = 32, IVSize = 16;

    public static string Encrypt(string? value, string password)
    {
        using var aes = Create(password, out var iv);
        byte[] plain = [.. Encoding.Unicode.Preamble, .. Encoding.Unicode.GetBytes(value ?? "")];
        return Convert.ToBase64String(aes.EncryptCbc(plain, iv));
    }

    public static string Decrypt(string text, string password)
    {
        using var aes = Create(password, out var iv);
        using var reader = new StreamReader(new MemoryStream(aes.DecryptCbc(Convert.FromBase64String(text), iv)), Encoding.Unicode);
        return reader.ReadToEnd();
    }

    private static Aes Create(string password, out byte[] iv)
    {
        var secret = Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), Encoding.Unicode.GetBytes(CryptUtils.Salt),
            Iterations, HashAlgorithmName.SHA1, KeySize + IVSize);
        iv = secret[KeySize..];
        var aes = Aes.Create();
        aes.Key = secret[..KeySize];
        return aes;
    }
}
