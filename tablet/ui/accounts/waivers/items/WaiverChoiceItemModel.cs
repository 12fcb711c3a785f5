using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A question with answers to choose from. Without any it is never required, or nobody could sign.</summary>
public abstract class WaiverChoiceItemModel(WaiversItemTypes type, string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverQuestionModel(type, panelSize: 160 + 100 * answers.Count, questionText, isRequired && answers.Count > 0, answers)
{
    private readonly Dictionary<int, string> _otherAnswers = [];

    public override bool IsAnswered => AnswersStates.ContainsValue(true);

    /// <summary>By the answer's id.</summary>
    protected Dictionary<int, bool> AnswersStates { get; } = [];

    public bool IsSelected(int answerId) => AnswersStates.GetValueOrDefault(answerId);

    /// <summary>What was typed for a custom answer.</summary>
    public string OtherAnswer(int answerId) => _otherAnswers.GetValueOrDefault(answerId, "");

    public virtual void Select(int answerId, bool isSelected)
    {
        AnswersStates[answerId] = isSelected;
        OnAnswerChanged();
    }

    public void Write(int answerId, string text) => _otherAnswers[answerId] = text;

    public override IEnumerable<PopulatedAnswer> CreateAnswers() =>
        from answer in AnswersData
        where answer.Id > 0
        select new PopulatedAnswer(answer.Id, IsSelected(answer.Id), IsSelected(answer.Id) ? OtherAnswer(answer.Id) : null);
}
