/*
 * Passes each change of the text to the model and draws the field from it, showing an answer not
 * yet given as empty.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a question with the field for its answer.</summary>
public sealed class WaiverCustomQestionItemRenderer : WaiverQuestionRenderer<WaiverCustomQuestionItemModel>
{
    public InputField CustomerInput { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(CustomerInput.ValueChanged, text => Model!.Write(text));
    }

    protected override void OnModelChanged(WaiverCustomQuestionItemModel model)
    {
        base.OnModelChanged(model);
        var answer = model.QuestionAnswer ?? "";
        // While the player types, the field already holds the model's text and is left alone; it
        // is only set when the row shows another question.
        if (CustomerInput.Value != answer) CustomerInput.SetWithoutNotify(answer);
        CustomerInput.MarkWrong(model.IsMissing);
    }
}
