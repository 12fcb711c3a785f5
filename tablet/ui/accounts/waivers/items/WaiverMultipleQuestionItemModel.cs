using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A question that takes any number of its answers.</summary>
public sealed class WaiverMultipleQuestionItemModel(string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverChoiceItemModel(WaiversItemTypes.QuestionMultiple, questionText, isRequired, answers);
