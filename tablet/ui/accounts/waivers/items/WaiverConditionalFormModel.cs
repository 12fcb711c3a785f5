/*
 * Holds the player's agreement together with the questions that depend on it. Without agreement
 * the form is settled, marks nothing as missing and sends nothing; with it, the nested questions
 * decide. Their entries stay in their own models, so withdrawing and agreeing again brings them
 * back.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A statement, such as being under age, that brings further questions for those who agree to it.</summary>
public sealed class WaiverConditionalFormModel(string questionText, List<WaiverQuestionModel> conditionalItemsModels)
    : WaiverQuestionModel(WaiversItemTypes.ConditionalForm, panelSize: 200, questionText, isRequired: false, answers: [])
{
    public bool IsAgreed { get; private set; }
    public List<WaiverQuestionModel> ConditionalItemsModels { get; } = conditionalItemsModels;

    /// <summary>
    /// TrueForAll is true for an empty list, hence the count. Optional questions left blank do not
    /// stand in the way, as they are settled.
    /// </summary>
    public override bool IsAnswered => ConditionalItemsModels.Count > 0 && ConditionalItemsModels.TrueForAll(static item => item.IsSettled);
    public override bool IsSettled => !IsAgreed || IsAnswered;

    private IEnumerable<WaiverQuestionModel> ConditionalCheckBoxes => ConditionalItemsModels.OfType<WaiverCheckBoxItemModel>();
    private IEnumerable<WaiverQuestionModel> ConditionalCustomQuestions => ConditionalItemsModels.OfType<WaiverCustomQuestionItemModel>();

    public void Agree(bool isAgreed)
    {
        IsAgreed = isAgreed;
        OnAnswerChanged();
    }

    public override void TrySignWaivers()
    {
        if (!IsAgreed) return;
        foreach (var item in ConditionalItemsModels) item.TrySignWaivers();
    }

    /// <summary>
    /// Statements come before free texts, whatever their order on screen. The agreement itself is
    /// not among the answers.
    /// </summary>
    public override IEnumerable<PopulatedAnswer> CreateAnswers() =>
        IsAgreed ? ConditionalCheckBoxes.Concat(ConditionalCustomQuestions).SelectMany(static item => item.CreateAnswers()) : [];
}
