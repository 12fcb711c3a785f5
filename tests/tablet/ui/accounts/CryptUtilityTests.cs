/*
 * Encrypts texts and checks the code's length, its repeatability and the way back. The salt is
 * static state, so the constructor sets it before each case and Dispose clears it afterwards.
 */
using System;
using Trevano.Utils;
using Xunit;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class CryptUtilityTests : IDisposable
{
    public CryptUtilityTests() => CryptUtils.Salt = "FourteenLetter";

    public void Dispose() => CryptUtils.Salt = "";

    [Theory]
    [InlineData("", 24)]
    [InlineData("a", 24)]
    [InlineData("sevench", 44)]
    [InlineData("operator\ud83d\udd11пароль", 64)]
    public void A_text_comes_back_and_its_code_is_as_long_as_the_arena_expects(string text, int length)
    {
        var code = CryptUtility.Encrypt(text, "SixteenCharacter");
        Assert.Equal(length, code.Length);
        // The same text and key must give the same code, so nothing random may enter it.
        Assert.Equal(code, CryptUtility.Encrypt(text, "SixteenCharacter"));
        Assert.Equal(text, CryptUtility.Decrypt(code, "SixteenCharacter"));
    }
}
