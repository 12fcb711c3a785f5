namespace Trevano.Encryption;

public interface IEncryption
{
    string Encrypt(string plainText, string password);

    /// <summary>Never fails: false, with an empty text, for anything that can't be deciphered.</summary>
    bool TryDecrypt(string? cipherText, string? password, out string plainText);
}
