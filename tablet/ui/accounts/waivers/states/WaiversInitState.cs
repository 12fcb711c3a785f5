/*
 * Turns the questions of the waiver into row models, hands them to the scroll adapter and passes
 * control to WaiversRunState. The texts and the layout come first, then the rows, and the change
 * of state is last, so the player can't press anything before the list is filled.
 */
using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes the rows of the waiver and shows them.</summary>
public sealed class WaiversInitState : WaiversState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ArenaName.Value = AppModel.Instance.Arena?.Name ?? "";
        View.WaiverHeaderText.Value = Model.WaiverTitle;
        View.Signer.Value = $"Signing as {Model.VelkanPlayer.Global.Nickname}";
        // the rows are measured by the width of the list
        Host.Stage!.Layout.Run();
        // A waiver without questions counts as an empty list and can still show its description.
        Model.WaiverQuestions.AddRange(ConvertFromDto(Model.Waiver.QuestionDto ?? []));
        View.ScrollAdapter.AddItems(Model.WaiverQuestions);
        Controller.StateMachine.ApplyState<WaiversRunState>();
    }

    private List<WaiverBaseItemModel> ConvertFromDto(List<WaiverQuestion> questions)
    {
        List<WaiverBaseItemModel> items = [];
        List<WaiverQuestionModel> conditional = [];
        if (Model.WaiverDescription.Length > 0) items.Add(new WaiverTextItemModel(Model.WaiverDescription));
        foreach (var question in questions)
        {
            if (Convert(question) is not { } item) continue;
            // Questions marked as additional are held back for the conditional form, but a choice
            // item stays among the ordinary rows even when it is marked.
            if (question.AdditionalFields && item is not WaiverChoiceItemModel) conditional.Add(item);
            else items.Add(item);
        }
        // The form comes after the ordinary rows, wherever its questions stood in the waiver.
        if (Model.HaveAdditionalField) items.Add(new WaiverConditionalFormModel(Model.ConditionalFormText, conditional));
        return items;
    }

    /// <summary>
    /// Gives null for a question type without a row, and ConvertFromDto then skips the question. A
    /// missing title or answer list becomes an empty one.
    /// </summary>
    private static WaiverQuestionModel? Convert(WaiverQuestion question)
    {
        var (text, isRequired, answers) = (question.Title ?? "", question.Required, question.Answers ?? []);
        // The arm with the IsMultipleChoices condition must stay above the plain Question arm,
        // which would otherwise take both kinds.
        return question.Type switch
        {
            WaiverQuestionType.Checkbox => new WaiverCheckBoxItemModel(text, isRequired, answers),
            WaiverQuestionType.Question when question.IsMultipleChoices => new WaiverMultipleQuestionItemModel(text, isRequired, answers),
            WaiverQuestionType.Question => new WaiverOneAnswerItemModel(text, isRequired, answers),
            WaiverQuestionType.CustomizedQuestion => new WaiverCustomQuestionItemModel(text, isRequired, answers),
            _ => null,
        };
    }
}
