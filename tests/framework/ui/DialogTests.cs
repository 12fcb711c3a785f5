/*
 * Shows dialogs over a plain screen and checks how taps and keys answer them. The constructor
 * loads a screen whose one button counts its clicks, so a count of zero proves that input meant
 * for a dialog did not fall through. Show starts a command and lets two frames pass, after which a
 * test taps or presses keys and reads the result. FinishedWithSuccess only says that the dialog
 * was answered; IsPositiveClick or Result says how.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Commands;
using Xunit;

namespace Ui;

public class DialogTests : StageTest
{
    [UISceneName("Plain")]
    private class Plain : UISceneController;

    private int _clicksBelow;

    public DialogTests()
    {
        Layouts.AddScene("Plain", () =>
        {
            var below = Kit.Primary("below");
            below.Clicked.Add(() => _clicksBelow++);
            return Kit.Screen<Plain>(_ => { }, below.Fill());
        });
        UIManager.Load(typeof(Plain));
        Driver.Frames(2);
    }

    private void TapBelow() => Driver.TapAt(new(800, 200));

    /// <summary>
    /// Takes one, three or four texts. Parameters is nested in the generic DialogCommand, so each
    /// dialog type has a parameter type of its own, which is passed on as an object.
    /// </summary>
    private T Show<T>(params string[] texts) where T : DialogCommand<T>
    {
        object parameters = texts.Length switch
        {
            1 => new DialogCommand<T>.Parameters(texts[0]),
            3 => new DialogCommand<T>.Parameters(texts[0], texts[1], texts[2]),
            _ => new DialogCommand<T>.Parameters(texts[0], texts[1], texts[2], texts[3]),
        };
        var command = Command.Execute<T>(parameters);
        Driver.Frames(2);
        return command;
    }

    [Theory]
    [InlineData("tap")]
    [InlineData("Enter")]
    [InlineData("Escape")]
    public void A_dialog_keeps_its_input_across_a_change_of_screen_and_under_the_blocker(string way)
    {
        var dialog = Show<PromptDialogCommand>("No connection");
        UIManager.Load(typeof(Plain));
        Driver.Frames(2);
        UIManager.ShowBlocker(false);
        Assert.True(UIManager.IsShowedBlocker);
        // Selects the button underneath, so that Enter would click it if the dialog did not come
        // first.
        EventSystem.Current!.Select(Driver.Find("below"));

        // "tap" is not the name of a key, so it falls through to the else branch.
        if (System.Enum.TryParse<Key>(way, out var key)) Driver.Press(key);
        else Driver.Tap("OK");
        Assert.True(dialog.FinishedWithSuccess);
        Assert.Equal(0, _clicksBelow);
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    [InlineData(Key.Escape)]
    public void Whoever_is_typing_does_not_answer_a_dialog_that_comes_in_between(Key key)
    {
        Driver.Type("ab");
        var dialog = Show<PromptDialogCommand>("No connection");
        Driver.Type("c");
        Driver.Press(key);
        // Too short a pause after typing: the second press is still ignored. Only the press after
        // another 0.6 seconds counts as an answer.
        Driver.Seconds(0.3);
        Driver.Press(key);
        Assert.True(dialog.IsRunning);

        Driver.Seconds(0.6);
        Driver.Press(key);
        Assert.True(dialog.FinishedWithSuccess);
    }

    [Fact]
    public void A_dialog_that_a_key_has_brought_takes_the_next_one_at_once()
    {
        var below = Driver.Find<Button>("below");
        EventSystem.Current!.Select(below.Host);
        PromptDialogCommand? dialog = null;
        below.Clicked.Add(() => dialog = Command.Execute<PromptDialogCommand>(
            new DialogCommand<PromptDialogCommand>.Parameters("No connection")));
        // Enter clicks the selected button and so opens the dialog. No text was typed, so the next
        // press answers it two frames later, without the wait that follows typing.
        Driver.Press(Key.Enter);
        Driver.Frames(2);
        Driver.Press(Key.Enter);
        Assert.True(dialog!.FinishedWithSuccess);
    }

    [Fact]
    public void An_open_list_does_not_hide_a_dialog()
    {
        var choice = Kit.Choice("red", "green");
        Stage.Add(Kit.Screen(choice));
        Driver.Frames(2);
        choice.Open();
        var dialog = Show<PromptDialogCommand>("No connection");
        Driver.Press(Key.Escape);
        // Escape goes to the dialog, which was opened later, and leaves the list open.
        Assert.Equal((true, true), (dialog.IsFinishing, choice.IsOpen));
    }

    [Fact]
    public void The_back_key_answers_a_question_with_no()
    {
        var question = Show<PromptDialogCommand>("Warning", "Delete?", "Yes", "No");
        Driver.Press(Key.Escape);
        // Escape counts as an answer, so the command succeeds although the click is negative.
        Assert.Equal((true, false), (question.FinishedWithSuccess, question.IsPositiveClick));
    }

    [Fact]
    public void A_warning_is_logged_shown_and_answered()
    {
        var closed = new List<bool>();
        UIManager.ShowWarningDialog("No connection", dialog => closed.Add(dialog.IsPositiveClick));
        Driver.Frames(2);
        Assert.Contains(Printed, entry => entry.Kind == LogKind.Warning && entry.Text.EndsWith("No connection"));
        Assert.True(Driver.Shows("Message") && Driver.Shows("No connection") && UIManager.IsShowedBlocker);
        Assert.True(UIManager.IsWarned("No connection"));
        TapBelow();
        Assert.Equal(0, _clicksBelow);

        Driver.Tap("OK");
        // the next of the same text is news again
        Assert.False(UIManager.IsWarned("No connection"));
        // The warning is forgotten with the tap itself, while the callback and the blocker are
        // looked at one frame later.
        Driver.Frames();
        Assert.Equal([true], closed);
        Assert.False(Driver.Shows("No connection") || UIManager.IsShowedBlocker);
        TapBelow();
        Assert.Equal(1, _clicksBelow);
    }

    [Theory]
    [InlineData("Ok", true)]
    [InlineData("Cancel", false)]
    public void A_question_tells_which_button_was_pressed(string button, bool isPositive)
    {
        var question = Show<ShowPromptDialogCommand>("Info", "Sure?", "Ok", "Cancel");
        Driver.Tap(button);
        Assert.Equal((true, isPositive), (question.FinishedWithSuccess, question.IsPositiveClick));
    }

    [Fact]
    public void An_answer_reaches_only_its_own_dialog()
    {
        var first = Show<PromptDialogCommand>("Info", "First?", "OK", "Cancel");
        var second = Show<PromptDialogCommand>("Second");
        // Both dialogs have a button named OK, so its text would not tell them apart; the last
        // button found belongs to the second dialog.
        Driver.Tap(Stage.FindAll<Button>()[^1]);
        Assert.Equal((true, true), (first.IsRunning, second.IsFinishing));
        Driver.Tap("Cancel");
        Assert.Equal((true, false), (first.FinishedWithSuccess, first.IsPositiveClick));
    }

    [Theory]
    [InlineData("Yes", ShowNativePromtDialogCommand.ResultAction.FirstButtonClicked)]
    [InlineData("No", ShowNativePromtDialogCommand.ResultAction.SecondButtonClicked)]
    [InlineData(null, ShowNativePromtDialogCommand.ResultAction.Dissmissed)]
    public void An_alert_can_be_dismissed(string? button, ShowNativePromtDialogCommand.ResultAction result)
    {
        var alert = Show<ShowNativePromtDialogCommand>("", "Go on?", "Yes", "No");
        // A tap outside ends the alert as dismissed, which is still a success, and does not reach
        // the button beneath.
        if (button is null)
            TapBelow();
        else
            Driver.Tap(button);
        Assert.Equal((true, result, 0), (alert.FinishedWithSuccess, alert.Result, _clicksBelow));
    }

    [Fact]
    public void A_dialog_without_texts_fails_and_blocks_nothing()
    {
        Log.Expect("Unable to execute command PromptDialogCommand");
        var dialog = Command.Execute<PromptDialogCommand>();
        Driver.Frames(2);
        // A command that fails ends as well, so IsFinishing is true without success, and no
        // blocker stays behind.
        Assert.Equal((true, false), (dialog.IsFinishing, dialog.FinishedWithSuccess));
        Assert.False(UIManager.IsShowedBlocker);
    }
}
