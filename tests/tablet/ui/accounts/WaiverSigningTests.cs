using System.IO;
using System.Linq;
using System.Text.Json;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;
using Zorvex.Network.Cloud;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the practice cloud gets of a waiver, and where the player ends.</summary>
public sealed class WaiverSigningTests : KioskTest
{
    private const string AnswersRoute = "/api/v1/corran-terminal/waiver/1/velkan", SignatureRoute = "/api/v1/corran-terminal/waiver/result";
    private const string News = "You may send me news by mail";

    public WaiverSigningTests() => SignInPlayer("newcomer", "4444");

    private sealed record SignedWaiver(string Login, PopulatedAnswer[] Answers, string? Signature);

    private SignedWaiver[] Signed =>
        JsonSerializer.Deserialize<SignedWaiver[]>(Cloud.Read("/practice/waivers"), JsonSerializerOptions.Web)!;

    [Fact]
    public void The_cloud_gets_the_answers_and_the_signature_once_and_the_next_waiver_may_be_skipped()
    {
        FillIn();
        Cloud.Tell("trouble", new { kind = "Slow", path = AnswersRoute, seconds = 0.5 });
        Sign();
        Await("Sending...");
        Press(Key.Escape);
        Assert.False(CanTap("Sign") || CanTap("Skip"));

        AwaitSignedIn<ProfileSceneController>("Newcomer");
        var waiver = Assert.Single(Signed);
        Assert.Equal("newcomer", waiver.Login);
        Assert.Equal(
        [
            new(11, true, null), new(12, false, null), new(31, true, ""), new(32, false, null), new(33, false, null),
            new(41, false, null), new(42, false, null), new(43, false, null), new(51, null, "Mum"),
        ], waiver.Answers);
        using var signature = Texture.Decode(Cloud.Read(waiver.Signature!))!;
        Assert.Equal((256, 256), (signature.Width, signature.Height));
        Assert.False(File.Exists(SignatureFile.Path));

        Tap("Add to game");
        SignInPlayer("newcomer", "4444");
        Await("Photos");
        CloudAnswers("/oauth", 503);
        Tap("Sign");
        Tap("OK");
        Tap("Skip");
        Tap("Ok");
        AwaitSignedIn<ProfileSceneController>("Newcomer");
        Assert.Single(Signed);
        AssertNoBreaches();
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_lost_signature_is_told_and_sent_again_with_the_answers_only_if_they_changed(bool changesAnswer, int sessions)
    {
        FillIn();
        CloudAnswers(SignatureRoute, 500);
        Sign();
        Await(() => Driver.Texts().Any(static text => text.StartsWith("Your signature was not saved")));
        Tap("OK");
        Assert.Null(Assert.Single(Signed).Signature);
        Assert.False(File.Exists(SignatureFile.Path));

        if (changesAnswer) Tap(News);
        Sign();
        AwaitSignedIn<ProfileSceneController>("Newcomer");
        Assert.Equal(sessions, Signed.Length);
        Assert.NotNull(Signed[^1].Signature);
        Assert.Equal(changesAnswer, Signed[^1].Answers[1].Active);
    }

    [Fact]
    public void A_required_waiver_that_is_skipped_or_refused_leads_to_the_sign_in()
    {
        Await("Signing as Newcomer");
        Tap("Skip");
        Tap("Cancel");
        Tap("Skip");
        Tap("Ok");
        Await("Unable to login. Signing the waiver is required");
        Tap("Ok");

        SignInPlayer("newcomer", "4444");
        FillIn();
        CloudAnswers(AnswersRoute, 500);
        Sign();
        Await<LoginSceneController>();
        Tap("OK");
        Assert.Empty(Signed);
        Assert.False(File.Exists(SignatureFile.Path));
    }

    private void FillIn()
    {
        Tap("I have read the rules and will keep to them");
        Tap("From friends");
        Retype("answer field", "Mum");
    }

    private void Sign()
    {
        Tap("Sign");
        SampleWaivers.Sign(Driver);
        Tap("Apply");
    }
}
