/*
 * Drives the waiver form through a scripted screen and checks which answers it would hand over and
 * whether it lets the player go on to sign. Each test opens a form with its own questions through
 * Show, taps and types as a player would, then asks MaySign, which really presses the sign button
 * and closes whatever opened. Answers reads the model and Marks counts what is on the stage, so
 * both sides of the form are compared. They look up the current scene at each use and are valid
 * only once Show or Open has run.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.Cloud;
using static Vorbelkantis.UI.Gallery.SampleWaivers;

namespace Vorbelkantis.Tests.UI;

/// <summary>Filling in a waiver, up to the moment when something would be sent.</summary>
public sealed class WaiverFormTests : ScriptedTest
{
    private const string Missing = "All required questions should be answered in order to proceed", Child = "For a child";

    /// <summary>
    /// Row indices and sizes come from the recycling list itself, which keeps only some rows alive
    /// while scrolling.
    /// </summary>
    private static RecyclingList List => Current<WaiversSceneController>().View.ScrollAdapter.List;

    private static PopulatedAnswer[] Answers =>
        [.. Current<WaiversSceneController>().Model.WaiverQuestions.SelectMany(static item => item.CreateAnswers())];

    /// <summary>
    /// Counts the marker images now on the stage by their host's name, so renaming that object
    /// would turn the count into zero.
    /// </summary>
    private int Marks => Driver.Stage.FindAll<Image>().Count(static image => image.Host.Name == "missing answer");

    [Fact]
    public void Required_answers_are_marked_and_block_until_given_and_again_when_taken_back()
    {
        Show(Statement(1, "Rules", isRequired: true), Statement(2, "News"), FreeText(3, "Phone", isRequired: true),
            Choice(10, "Been here?", isRequired: true, isMultiple: false, "Yes", "No"));
        Assert.False(MaySign());
        // Three of the four questions are required; "News" is optional and gets no mark.
        Assert.Equal(3, Marks);

        Tap("Rules");
        Retype("answer field", "555");
        Tap("Yes");
        // Only one answer may stand in this question, so "No" takes the tick from "Yes": entry 10
        // ends as false and entry 11 as true.
        Tap("No");
        Assert.Equal(0, Marks);
        Assert.True(MaySign());
        Assert.Equal([new(1, true, null), new(2, false, null), new(3, null, "555"), new(10, false, null), new(11, true, "")], Answers);

        // Each step takes one answer back: the statement is unticked, the text emptied, and the
        // second tap on "No" leaves the question without a tick.
        Tap("Rules");
        Retype("answer field", "");
        Tap("No");
        Assert.False(MaySign());
        Assert.Equal(3, Marks);
    }

    [Fact]
    public void Reused_rows_neither_mix_up_answers_nor_let_unseen_questions_pass_nor_block_for_ever()
    {
        // Question n has the entries n * 10 and n * 10 + 1, so question 1 owns 10 and 11 and
        // question 20 owns 200 and 201.
        Show([.. Enumerable.Range(1, 20)
            .Select(static n => Choice(n * 10, $"Question {n}", isRequired: false, isMultiple: true, $"Yes {n}", "Other"))]);
        Tap("Yes 1");
        Driver.TapAt(Driver.MiddleOf(Driver.Stage.FindAll<QuestionAnswer>().Single(static row => row.Id == 11).CustomAnswer.Host));
        Driver.Type("mine");
        // Nothing here is required, yet signing is blocked because the later questions have not
        // been on the screen.
        Assert.False(MaySign());

        // Every row is visited in turn, since jumping straight to the last one would leave the
        // questions between unseen.
        for (var row = 0; row < 20; row++) ScrollTo(row);
        Tap("Yes 20");
        Assert.True(MaySign());
        Assert.Equal(40, Answers.Length);
        Assert.Equal([new(10, true, ""), new(11, true, "mine"), new(200, true, "")], Answers.Where(static answer => answer.Active == true));

        // Back at the top, the rows have served other questions meanwhile. Entry 200 is filtered
        // out because its row may still be on the stage.
        ScrollTo(0);
        var ticked = Driver.Stage.FindAll<QuestionAnswer>().Where(static row => row is { State: true, Id: < 200 });
        Assert.Equal([(10, ""), (11, "mine")], ticked.Select(static row => (row.Id, row.CustomAnswer.Value)).Order());
    }

    [Fact]
    public void The_conditional_questions_count_only_while_their_statement_is_agreed()
    {
        Show(FreeText(1, "Name", isRequired: true, isConditional: true), Statement(2, "Parent", isConditional: true));
        // The height of the closed row is kept so that the end of the test can prove the row
        // shrinks back to it.
        var closed = List.RowSize(0);
        Assert.True(!Shows("Name") && MaySign());

        Agree();
        Assert.False(MaySign());
        Assert.Equal(1, Marks);
        Retype("answer field", "Pim");
        Assert.True(MaySign());
        // The statement comes first although it was passed second, so the order of the answers is
        // not that of the arguments.
        Assert.Equal([new(2, false, null), new(1, null, "Pim")], Answers);

        // he changes his mind while the form is still moving
        for (var taps = 0; taps < 3; taps++) Driver.Tap(Child);
        // Three taps from the agreed state give off, on, off, so the form has to come to rest
        // closed.
        Driver.Seconds(1);
        Assert.Equal(closed, List.RowSize(0));
        Assert.Empty(Answers);
    }

    [Fact]
    public void Questions_without_answer_entries_are_left_out_and_an_agreed_form_without_questions_blocks()
    {
        // None of these has an answer entry. The two required ones must not block, or nobody could
        // ever complete the form.
        Show(new() { Type = WaiverQuestionType.Checkbox, Title = "Rules" }, new() { Type = WaiverQuestionType.CustomizedQuestion },
            new() { Type = WaiverQuestionType.Question, Required = true }, new() { Type = (WaiverQuestionType)9, Required = true });
        Tap("Rules");
        Assert.True(MaySign());
        Assert.Empty(Answers);

        // Agreeing opens the conditional part, which has no questions here, and that alone must
        // stop the signing.
        Agree();
        Assert.False(MaySign());
    }

    [Fact]
    public void No_row_is_cut_when_the_sign_in_before_was_in_landscape()
    {
        // The orientation is set before the sign-in opens, so that the waiver follows a screen
        // laid out for the other width.
        Driver.Stage.Screen.DeviceIsLandscape = true;
        OpenSignIn();
        var wording = string.Concat(Enumerable.Repeat("Walk at all times. ", 60));
        Open<WaiversSceneController>(Opening(new() { Description = wording, QuestionDto = [Statement(1, wording)] }));

        Assert.Equal(2, List.VisibleRows.Count);
        // The height the list reserves for a row must equal what its content asks for; a smaller
        // one would cut the long wording.
        Assert.All(List.VisibleRows, static row => Assert.Equal(LayoutSizes.Preferred(row.Root.Rect, 1), List.RowSize(row.ItemIndex)));
    }

    private void Show(params WaiverQuestion[] questions)
    {
        StartApplication();
        Open<WaiversSceneController>(Opening(
            new() { SignatureRequired = true, HaveAdditionalFields = true, AdditionalFieldsText = Child, QuestionDto = [.. questions] }));
    }

    private void Agree()
    {
        // The half second lets the form finish opening before a test reads marks or types into the
        // new fields.
        Tap(Child);
        Driver.Seconds(0.5);
    }

    private void ScrollTo(int row)
    {
        List.ScrollTo(row);
        Settle();
    }

    private bool MaySign()
    {
        Tap("Sign");
        var isPadOpen = Shows("Apply");
        // Exactly one of the signature pad and the warning must appear; both or neither fails
        // here. Escape then closes it, so the form can be used further.
        Assert.NotEqual(isPadOpen, Shows(Missing));
        Press(Key.Escape);
        return isPadOpen;
    }
}
