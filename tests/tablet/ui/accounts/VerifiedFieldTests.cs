/*
 * Feeds each kind of verified input field with texts that it must accept and texts that it must
 * refuse, by setting the value and reading the verdict.
 */
using System;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class VerifiedFieldTests : ScriptedTest
{
    /// <summary>
    /// Cases are parted by "|", and an empty piece counts: "|Abc" tests the empty text and "Abc".
    /// Dates run month, day, year, so 02292024 passes as a leap day and 02292023 does not.
    /// </summary>
    [Theory]
    [InlineData(typeof(VerifyNickNameField), "Abcd|A#b1|Abcdefghijkl", "|Abc|Abcdefghijklm|1abc|_abc|Ab cd|Zoëy")]
    [InlineData(typeof(VerifyEmailAdressField), "a.b+c@d-e.org|a@b.co.uk|a@b.info|a@mail.b-c.de", "|a@b|a@b.c|a@b..de|a@b.de.|a b@c.de")]
    [InlineData(typeof(VerifyNameField), "Kim|K", "|kim|Kim2")]
    [InlineData(typeof(VerifyPasswordField), "a| a", "|  ")]
    [InlineData(typeof(VerifyZipCodeField), "1", "")]
    [InlineData(typeof(VerifyDateOfBirthField), "02292024|12311999", "|02302024|02292023|0101200")]
    public void A_field_knows_what_belongs_in_it(Type type, string accepted, string refused)
    {
        var input = Kit.Field();
        var field = (VerifyInputField)input.Host.Add(type);
        (field as VerifyDateOfBirthField)?.DisplayText = Kit.Body("");
        Driver.Stage.Add(Kit.Screen(input));
        // Lets the field start up on the stage before the first text is judged.
        Settle();

        Assert.All(accepted.Split('|'), text => Assert.True(Takes(text)));
        Assert.All(refused.Split('|'), text => Assert.False(Takes(text)));

        bool Takes(string text)
        {
            input.Value = text;
            return field.IsVerify;
        }
    }
}
