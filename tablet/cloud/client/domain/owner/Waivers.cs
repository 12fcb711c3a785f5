/*
 * Covers the waivers that an owner writes, edits and evaluates. Creation and update are shaped
 * differently: a new waiver takes question objects whose subclass fixes the kind, while an update
 * takes flat records with a type field. In an update, the ids and deleted flags on questions and
 * answers tell new, kept and removed entries apart. Summaries and answer counts serve the
 * evaluation.
 */
using System.Collections.Generic;

namespace Zorvex.Network.Cloud.BusinessOwner;

public sealed class WaiverSummary
{
    public int Id { get; init; }
    public string? Title { get; init; }
    public bool Active { get; init; }
    public int Responses { get; init; }
}

/// <summary>How often an answer was given.</summary>
public sealed class WaiverPopulationRecords
{
    public string? Title { get; init; }
    public int Count { get; init; }
    public bool IsAnswer { get; init; }
}

/// <summary>
/// Four bools stand in a row, and UpdateWaiverRequest has Active in another place, so name the
/// arguments. The question list is kept and not copied: later changes by the caller show up in the
/// request.
/// </summary>
public sealed class CreateWaiverRequest(
    string title, string? description, bool required, bool active, bool signatureRequired, bool haveAdditionalFields,
    string? additionalFieldsText, int frequencyValue, WaiverFrequencyType frequencyType, WaiverCondition condition,
    List<CreateWaiverQuestion> questions)
{
    public string Title { get; } = title;
    public string? Description { get; } = description;
    public bool Required { get; } = required;
    public bool SignatureRequired { get; } = signatureRequired;
    public bool HaveAdditionalFields { get; } = haveAdditionalFields;
    public string? AdditionalFieldsText { get; } = additionalFieldsText;
    public bool Active { get; } = active;
    /// <summary>
    /// Has no unit without FrequencyType, so change the two as a pair.
    /// </summary>
    public int FrequencyValue { get; } = frequencyValue;
    public WaiverFrequencyType FrequencyType { get; } = frequencyType;
    public WaiverCondition Condition { get; } = condition;
    public List<CreateWaiverQuestion> Questions { get; } = questions;
}

/// <summary>A question of a waiver that is being written.</summary>
public abstract class CreateWaiverQuestion(
    WaiverQuestionType type, string title, bool required, bool additionalFields, List<CreateWaiverAnswer> answers)
{
    public WaiverQuestionType Type { get; } = type;
    public string Title { get; } = title;
    public bool Required { get; } = required;
    public bool AdditionalFields { get; } = additionalFields;
    public List<CreateWaiverAnswer> Answers { get; } = answers;
}

/// <summary>
/// There are no answers to choose from, so the base gets an empty list, a new one for each
/// question.
/// </summary>
public sealed class CreateWaiverCheckboxQuestion(string title, bool required, bool additionalFields)
    : CreateWaiverQuestion(WaiverQuestionType.Checkbox, title, required, additionalFields, []);

/// <summary>
/// The third argument is isMultipleChoices, where the sibling classes take additionalFields.
/// Additional fields are fixed to false here, so a caller cannot ask for them with this kind.
/// </summary>
public sealed class CreateWaiverMultipleChoicesQuestion(
    string title, bool required, bool isMultipleChoices, List<CreateWaiverAnswer> answers)
    : CreateWaiverQuestion(WaiverQuestionType.Question, title, required, false, answers)
{
    public bool IsMultipleChoices { get; } = isMultipleChoices;
}

public sealed class CreateWaiverCustomizedQuestion(string title, bool required, bool additionalFields)
    : CreateWaiverQuestion(WaiverQuestionType.CustomizedQuestion, title, required, additionalFields, []);

public sealed record CreateWaiverAnswer(string Title, bool CustomAnswer);

public sealed record UpdateWaiverRequest(
    int WaiverId, string Title, string? Description, bool Required, bool SignatureRequired, bool HaveAdditionalFields,
    string? AdditionalFieldsText, bool Active, int FrequencyValue, WaiverFrequencyType FrequencyType, WaiverCondition Condition,
    List<UpdateQuestion> Questions);

/// <summary>A new question has no id yet.</summary>
public sealed record UpdateQuestion(
    int? Id, bool Deleted, string Title, WaiverQuestionType Type, bool Required, bool AdditionalFields, bool IsMultipleChoices,
    List<UpdateAnswer> Answers);

/// <summary>
/// Follows the same rule as its question: a null Id with Deleted false is a new answer, while Id 7
/// with Deleted true marks answer 7 for removal.
/// </summary>
public sealed record UpdateAnswer(int? Id, bool Deleted, string Title, bool CustomAnswer);
