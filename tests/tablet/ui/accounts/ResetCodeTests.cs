/*
 * Checks the password reset scene from its two sides: a player has to type the code into a masked
 * field and is locked out for guessing, while staff see the code and may replace it. The code
 * lives in the shared AppModel, so tests set it before they open the scene. Opening the scene with
 * a player's name gives the player's side, and opening it without one gives that of the staff.
 */
using System.IO;
using System.Text.Json.Nodes;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class ResetCodeTests : ScriptedTest
{
    private const string Code = "2580", Field = "reset code field";

    private void OpenAsPlayer()
    {
        Open<PasswordResetSceneController>("kim");
        Await(Field);
    }

    private void Type(string digits)
    {
        Driver.Type(digits);
        Settle();
    }

    [Fact]
    public void The_code_is_masked_and_cannot_be_tried_through()
    {
        OpenSignIn();
        AppModel.Instance.ResetCode = Code;
        OpenAsPlayer();
        Assert.True(Driver.Find<InputField>(Field).IsMasked);
        Type("0001");
        Assert.True(Shows("Password reset code is wrong.\nPlease try again."));

        // all in one frame, as a machine would type them
        Type("0002000300040005" + Code);
        // Counting 0001 above, these are the wrong codes 0001 to 0005, followed by the right one.
        // The lock must begin before the last four digits are judged, or 2580 would get in.
        Assert.True(Shows("Too many wrong codes.\nPlease try again in 0:30."));
        Tap("back");
        // Leaving the scene and coming back must not lift the lock, so even the right code is
        // refused.
        OpenAsPlayer();
        Type(Code);
        Assert.False(Shows("Enter new pin"));

        // One second more than the first lock. A single wrong code is now enough for the next,
        // which lasts twice as long.
        Driver.Seconds(31);
        Type("0006");
        Assert.True(Shows("Too many wrong codes.\nPlease try again in 1:00."));
        Driver.Seconds(61);
        OpenAsPlayer();
        Type(Code);
        Assert.True(Shows("Enter new pin"));

        Tap("back");
        OpenAsPlayer();
        // The success above has cleared the count, so one wrong code no longer locks and the right
        // one straight after it is accepted.
        Type("0007" + Code);
        Assert.True(Shows("Enter new pin"));
    }

    [Fact]
    public void Staff_see_the_code_and_change_it_to_one_of_four_digits_or_more()
    {
        OpenMenu();
        AppModel.Instance.ResetCode = Code;
        Open<PasswordResetSceneController>();
        Driver.Seconds(61); // staff are not hurried
        var field = Driver.Find<InputField>(Field);
        Assert.Equal((Code, false), (field.Value, field.IsMasked));

        // "-123" has four characters but three digits, so counting characters would let it
        // through.
        foreach (var refused in (string[])["", "123", "-123"])
        {
            field.Value = refused;
            Tap("Save");
            Assert.True(Shows("The code must have 4 digits or more"));
            Assert.Equal(Code, AppModel.Instance.ResetCode);
        }
        // The leading zero has to survive, which it would not if the code were kept as a number.
        Retype(Field, "024680");
        Tap("Save");

        Await<AdminSceneController>();
        Assert.Equal("024680", AppModel.Instance.ResetCode);
        // Saving may end after the menu has appeared, so the file is polled until it agrees with
        // the model in memory.
        Await(() => Directory.GetFiles(Folder, "model*") is [var file, ..] && SavedCodeIsCurrent(file));
    }

    private static bool SavedCodeIsCurrent(string file) =>
        JsonNode.Parse(File.ReadAllText(file))!["Code"]!.GetValue<string>() == AppModel.Instance.Code;

    [Fact]
    public void The_code_is_not_shown_once_the_operator_has_signed_out()
    {
        OpenMenu();
        OperatorGate.SignOut();
        Open<PasswordResetSceneController>();
        Await<LoginSceneController>();
    }
}
