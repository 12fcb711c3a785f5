/*
 * Plays the signing of a waiver against a practice cloud and checks what was stored, what was
 * logged and on which screen the player ends. The constructor signs the newcomer in, so each test
 * begins on the way to his waiver. Answers and signature travel in two requests, and the tests
 * make one or the other slow, refused or unanswered. Signed reads the cloud's own records, while
 * the log tells whether a waiver was reported as incomplete. Trouble must be set up before
 * SignWaiver, which starts the sending.
 */
using System.IO;
using System.Linq;
using System.Text.Json;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;
using Zorvex.Network.Cloud;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the practice cloud gets of a waiver, and where the player ends.</summary>
public sealed class WaiverSigningTests : KioskTest
{
    private const string AnswersRoute = "/api/v1/corran-terminal/waiver/1/velkan", SignatureRoute = "/api/v1/corran-terminal/waiver/result";
    private const string News = "You may send me news by mail", SeeStaff = "Your waiver may not be complete. Please see the staff";
    private const string Unsigned = "Waiver 1 \"House rules\" of player 1004 may be incomplete";

    public WaiverSigningTests() => SignInPlayer("newcomer", "4444");

    /// <summary>
    /// Signature is null as long as only the answers have arrived; later it holds the path under
    /// which the picture can be read from the cloud.
    /// </summary>
    private sealed record SignedWaiver(string Login, PopulatedAnswer[] Answers, string? Signature);

    /// <summary>
    /// Reads the records anew at each use, so a test sees what has been stored up to that moment.
    /// </summary>
    private SignedWaiver[] Signed =>
        JsonSerializer.Deserialize<SignedWaiver[]>(Cloud.Read("/practice/waivers"), JsonSerializerOptions.Web)!;

    [Fact]
    public void The_cloud_gets_the_answers_and_the_signature_once_and_the_next_waiver_may_be_skipped()
    {
        AnswerWaiver();
        // The delay keeps "Sending..." on the screen long enough to try Escape and the buttons
        // while the request is under way.
        Cloud.Tell("trouble", new { kind = "Slow", path = AnswersRoute, seconds = 0.5 });
        SignWaiver("Newcomer");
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
        // The stored picture is decoded, which proves that a readable image of the expected size
        // arrived and not just some bytes.
        using var signature = Texture.Decode(Cloud.Read(waiver.Signature!))!;
        Assert.Equal((256, 256), (signature.Width, signature.Height));
        Assert.False(File.Exists(SignatureFile.Path));

        Tap("Add to game");
        SignInPlayer("newcomer", "4444");
        Await("Photos");
        // The second waiver meets a failing authorisation: signing ends in a message, after which
        // skipping still leads to the profile and adds no record.
        CloudAnswers("/oauth", 503);
        Tap("Sign");
        Tap("OK");
        Tap("Skip");
        Tap("Ok");
        AwaitSignedIn<ProfileSceneController>("Newcomer");
        Assert.Single(Signed);
        AssertNoBreaches();
    }

    [Fact]
    public void After_a_lost_signature_the_answers_are_locked_and_only_the_signature_is_sent_again()
    {
        LoseSignature();
        Assert.Null(Assert.Single(Signed).Signature);
        Assert.False(File.Exists(SignatureFile.Path));
        AwaitSignedIn<WaiversSceneController>("Newcomer"); // and not as the terminal

        // The answers are already stored, so a tap must not change the toggle; otherwise the form
        // would differ from what the cloud holds.
        Tap(Driver.Find(News));
        Assert.False(Driver.Find<Toggle>(News).IsOn);
        SignWaiver("Newcomer");
        AwaitSignedIn<ProfileSceneController>("Newcomer");
        // Still a single record: the second attempt completes the first one instead of adding
        // another.
        Assert.NotNull(Assert.Single(Signed).Signature);
        Assert.False(Shows(SeeStaff) || Log.Has(Unsigned));
    }

    [Theory]
    [InlineData("skips")]
    [InlineData("goes back")]
    [InlineData("walks off")]
    public void Whoever_leaves_his_answers_unsigned_is_sent_to_the_staff_and_logged(string way)
    {
        LoseSignature();
        // The three ways of leaving are the Escape key, doing nothing until the idle time is over,
        // and skipping with a confirmation.
        if (way == "goes back") Press(Key.Escape);
        else if (way == "walks off") Idle(121);
        else
        {
            Tap("Skip");
            Tap("Ok");
        }

        Await<LoginSceneController>();
        Assert.True(Log.Has(Unsigned));
        // After an idle time the log-in button is looked for at once, without closing a warning;
        // the other two ways show one first.
        if (way != "walks off") CloseWarning(SeeStaff);
        Assert.NotNull(Driver.FindTappable("Log In"));
    }

    [Fact]
    public void Unsigned_answers_are_logged_when_the_program_ends()
    {
        LoseSignature();
        // Disposing the driver ends the program while the signature is still missing, and the log
        // must have its entry by then.
        Driver.Dispose();
        Assert.True(Log.Has(Unsigned));
    }

    /// <summary>
    /// A dropped connection and a 502 both leave open whether the answers were stored. Unlike a
    /// 500, they therefore lead to the log entry and the staff.
    /// </summary>
    [Theory]
    [InlineData("HangUp", 200)]
    [InlineData("Answer", 502)]
    public void Answers_without_a_reply_may_be_stored_so_the_player_is_sent_to_the_staff(string kind, int status)
    {
        AnswerWaiver();
        Cloud.Tell("trouble", new { kind, status, path = AnswersRoute, times = 9 });
        SignWaiver("Newcomer");

        Await<LoginSceneController>();
        CloseWarning(SeeStaff);
        Assert.True(Log.Has(Unsigned));
        Assert.NotNull(Driver.FindTappable("Log In"));
    }

    [Fact]
    public void A_required_waiver_that_is_skipped_or_refused_leads_to_the_sign_in()
    {
        // Cancelling the first question stays on the waiver; only the confirmed skip ends the
        // sign-in, which is why the player signs in again below.
        Await("Signing as Newcomer");
        Tap("Skip");
        Tap("Cancel");
        Tap("Skip");
        Tap("Ok");
        Await("Unable to login. Signing the waiver is required");
        Tap("Ok");

        SignInPlayer("newcomer", "4444");
        AnswerWaiver();
        // A 500 on the answers counts as a refusal: nothing is stored, so nothing is incomplete
        // and the log stays without an entry.
        CloudAnswers(AnswersRoute, 500);
        SignWaiver("Newcomer");
        Await<LoginSceneController>();
        Tap("OK");
        Assert.Empty(Signed);
        Assert.False(Log.Has(Unsigned));
        Assert.False(File.Exists(SignatureFile.Path));
    }

    /// <summary>
    /// Brings the player to the state between the two requests: answers stored, signature refused.
    /// The message is matched by its beginning only and closed, so callers continue on the screen
    /// behind it.
    /// </summary>
    private void LoseSignature()
    {
        AnswerWaiver();
        CloudAnswers(SignatureRoute, 500);
        SignWaiver("Newcomer");
        Await(() => Driver.Texts().Any(static text => text.StartsWith("Your signature was not saved")));
        Tap("OK");
    }
}
