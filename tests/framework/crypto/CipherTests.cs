/*
 * Checks the two text ciphers, CryptUtils and AESEncryption, and the checksum and file helpers.
 * Round trips cover fresh output, and fixed inputs cover agreement with other programs. The
 * ciphers differ on damaged input: CryptUtils throws, while AESEncryption returns false with an
 * empty text. CryptUtils.Salt is static, so the constructor sets it before each case.
 */
using System;
using System.IO;
using System.Text;
using Trevano.Encryption;
using Trevano.Utils;
using Xunit;

namespace Crypto;

public class CipherTests : FrameworkTest
{
    public CipherTests() => CryptUtils.Salt = "abcdefghij1234";

    /// <summary>
    /// Five characters fill one padded block of 16 bytes. With a 4-byte length and a 16-byte IV
    /// that is 36 bytes, or 48 in Base64; without the length it is 32 bytes, or 44. Sixteen letters
    /// need a second block for the padding: 52 bytes give 72, and 48 give 64.
    /// </summary>
    [Theory]
    [InlineData("12345", 48, 44)]
    [InlineData("sixteen letters!", 72, 64)]
    [InlineData("é", 48, 44)]
    public void Texts_come_back_from_outputs_that_never_repeat(string text, int cryptLength, int aesLength)
    {
        var crypt = CryptUtils.EncryptStringAES(text, "secret");
        Assert.Equal(cryptLength, crypt.Length);
        // The same text and password must give a different output each time, which is why only
        // lengths are compared with fixed values.
        Assert.NotEqual(crypt, CryptUtils.EncryptStringAES(text, "secret"));
        Assert.Equal(text, CryptUtils.DecryptStringAES(crypt, "secret"));

        var aes = new AESEncryption();
        var cipher = aes.Encrypt(text, "secret");
        Assert.Equal(aesLength, cipher.Length);
        Assert.True(aes.TryDecrypt(cipher, "secret", out var plain));
        Assert.Equal(text, plain);
    }

    /// <summary>Made with OpenSSL, so that both ciphers keep reading what others wrote.</summary>
    [Fact]
    public void Reads_texts_of_other_programs()
    {
        Assert.Equal("4711", CryptUtils.DecryptStringAES("EAAQFHNENeHCPYRUKUpCRydKNy7Hwy7y5E055iV3xkClsF29", "secret"));
        Assert.True(new AESEncryption().TryDecrypt("AADUMpEBHlcDGBeXGR0QR3kdHs48StjOFwN9oK5rloi=", "secret", out var plain));
        Assert.Equal("4711", plain);
    }

    [Fact]
    public void Damaged_texts_fail_with_the_reason()
    {
        // Encodes the bytes as valid Base64, so the failure comes from their layout and not from
        // the decoding.
        static string Failure(params byte[] bytes) => Assert.Throws<InvalidDataException>(
            () => CryptUtils.DecryptStringAES(Convert.ToBase64String(bytes), "secret")).Message;

        // Three bytes are too few for the 4-byte length.
        Assert.Equal("Stream did not contain properly formatted byte array", Failure(1, 2, 3));
        // The length, lowest byte first, announces 16 bytes but only 10 follow.
        Assert.Equal("Did not read byte array properly", Failure([16, 0, 0, 0, .. new byte[10]]));
        // Read as a signed number this length is -16777216, and it must be refused like one that
        // is too long.
        Assert.Equal("Did not read byte array properly", Failure(0, 0, 0, 255, 1));
        Assert.Throws<FormatException>(() => CryptUtils.DecryptStringAES("?", "secret"));
        Assert.Throws<ArgumentNullException>("plainText", () => CryptUtils.EncryptStringAES("", "secret"));

        var aes = new AESEncryption();
        // Nothing, no Base64, 3 bytes, and 20 bytes, which are an IV plus a quarter of a block:
        // all give false, without an exception.
        foreach (var text in new[] { null, "", "?", "AAAA", Convert.ToBase64String(new byte[20]) })
        {
            Assert.False(aes.TryDecrypt(text, "secret", out var plain));
            Assert.Equal("", plain);
        }
    }

    [Fact]
    public void Checksums_are_those_of_other_programs()
    {
        var digits = Encoding.ASCII.GetBytes("123456789");
        // The usual check value of CRC-32 for the digits 1 to 9.
        Assert.Equal(0xCBF43926, Crc32.Compute(digits));
        Assert.Equal(0u, Crc32.Compute([]));
        // Offset 1 and count 9 leave out the zeros at both ends, so the result must equal that of
        // the digits alone.
        Assert.Equal("CBF43926", Convert.ToHexString(new Crc32().ComputeHash([0, .. digits, 0], 1, 9)));

        var path = Path.GetTempFileName();
        // GetTempFileName creates the file empty, so this is the MD5 of no bytes.
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", FileUtils.GetMd5HashFromFile(path));
        File.WriteAllBytes(path, digits);
        Assert.Equal("cbf43926", FileUtils.GetCrcHashFromFile(path));
        Assert.Equal(9, FileUtils.GetFileLength(path));
        File.Delete(path);
        // For a file that no longer exists the helpers return these defaults instead of throwing.
        Assert.Equal(("", 0, DateTime.MinValue),
            (FileUtils.GetMd5HashFromFile(path), FileUtils.GetFileLength(path), FileUtils.GetLastWriteTime(path)));
    }
}
