using System.Collections.Generic;

namespace Zorvex.Network.Cloud;

public enum WaiverFrequencyType
{
    OnceForAllTime,
    EachTimeLogin,
    OnceAYear,
    OnceAMonth,
    OnceADays,
}

public enum WaiverConditionType
{
    ForAll,
    ReachedTheLevel,
    GamesPlayed,
}

public enum WaiverComparisonType
{
    Less,
    LessOrEqual,
    Equal,
    GreaterOrEqual,
    Greater,
}

public enum WaiverQuestionType
{
    Checkbox,
    Question,
    CustomizedQuestion,
}

/// <summary>What players sign before they may play.</summary>
public sealed class WaiverSettings
{
    public int Id { get; init; }
    public string? Title { get; init; }
    public string? Description { get; init; }
    public bool Required { get; init; }
    public bool SignatureRequired { get; init; }
    public bool HaveAdditionalFields { get; init; }
    public string? AdditionalFieldsText { get; init; }
    public bool Active { get; init; }
    public int FrequencyValue { get; init; }
    public WaiverFrequencyType FrequencyType { get; init; }
    public WaiverCondition? Condition { get; init; }
    public List<WaiverQuestion>? QuestionDto { get; init; }
}

/// <summary>Whom a waiver concerns.</summary>
public sealed record WaiverCondition(int Value, WaiverConditionType Type, WaiverComparisonType Comparison);

public sealed class WaiverQuestion
{
    public int Id { get; init; }
    public string? Title { get; init; }
    public WaiverQuestionType Type { get; init; }
    public bool Required { get; init; }
    public bool IsMultipleChoices { get; init; }
    public bool AdditionalFields { get; init; }
    public List<WaiverAnswer>? Answers { get; init; }
}

/// <summary>An answer to choose, or one to type when it is a custom one.</summary>
public sealed class WaiverAnswer
{
    public int Id { get; init; }
    public string? Title { get; init; }
    public bool CustomAnswer { get; init; }
}
