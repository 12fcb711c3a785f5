/*
 * Keeps at most one answer selected, by dropping the earlier states before the base class stores
 * the new one and notifies.
 */
using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A question that takes one of its answers.</summary>
public sealed class WaiverOneAnswerItemModel(string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverChoiceItemModel(WaiversItemTypes.QuestionSingle, questionText, isRequired, answers)
{
    public override void Select(int answerId, bool isSelected)
    {
        // With 10 selected, choosing 11 leaves only 11; text typed for 10 is kept.
        AnswersStates.Clear();
        base.Select(answerId, isSelected);
    }
}
