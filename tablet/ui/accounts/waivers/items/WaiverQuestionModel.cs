using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of a waiver that the player answers.</summary>
public abstract class WaiverQuestionModel(
    WaiversItemTypes type, float panelSize, string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverBaseItemModel(type, panelSize)
{
    public string QuestionText { get; } = questionText;
    public bool IsRequired { get; } = isRequired;
    public List<WaiverAnswer> AnswersData { get; } = answers;
    public abstract bool IsAnswered { get; }

    /// <summary>Nothing more is needed from the player.</summary>
    public virtual bool IsSettled => !IsRequired || IsAnswered;

    /// <summary>The player tried to sign without it, and has not touched it since.</summary>
    public bool IsMissing { get; private set; }

    /// <summary>Marks the row if its answer is missing.</summary>
    public virtual void TrySignWaivers()
    {
        IsMissing = IsRequired && !IsAnswered;
        SetChangedAndCommit();
    }

    protected void OnAnswerChanged()
    {
        IsMissing = false;
        SetChangedAndCommit();
    }

    /// <summary>A statement or a free text goes by the id of its first answer entry, and is left out without one.</summary>
    protected IEnumerable<PopulatedAnswer> AsFirstAnswer(bool? isActive, string? text) =>
        AnswersData is [var first, ..] ? [new PopulatedAnswer(first.Id, isActive, text)] : [];
}
