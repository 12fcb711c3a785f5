using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A question that the player answers in his own words.</summary>
public sealed class WaiverCustomQuestionItemModel(string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverQuestionModel(WaiversItemTypes.CustomizeQuestion, panelSize: 360, questionText, isRequired, answers)
{
    /// <summary>Null until the player types.</summary>
    public string? QuestionAnswer { get; private set; }

    public override bool IsAnswered => !string.IsNullOrEmpty(QuestionAnswer);

    public void Write(string answer)
    {
        QuestionAnswer = answer;
        OnAnswerChanged();
    }

    public override IEnumerable<PopulatedAnswer> CreateAnswers() => AsFirstAnswer(null, QuestionAnswer);
}
