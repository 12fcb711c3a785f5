/*
 * Holds the waivers and the records for answering them. TerminalRoutes lists the waivers from All,
 * passes given answers to Unanswered, and keeps accepted ones as a SignedWaiver. Answers are
 * matched to questions by answer id alone.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Serialization;

namespace Practice.Cloud;

/// <summary>
/// Serialised as it stands when a terminal asks for open waivers, computed properties included, so
/// renaming a property changes the JSON.
/// </summary>
public sealed record Waiver(int Id, string Title, string Description, bool Required, bool SignatureRequired, WaiverQuestion[] QuestionDto)
{
    /// <summary>Announces further questions that show only after the player agreed to them.</summary>
    public string AdditionalFieldsText { get; init; } = "";

    public bool HaveAdditionalFields => AdditionalFieldsText.Length > 0;
    public bool Active => true;
    public int FrequencyValue => 0;
    public string FrequencyType => "OnceForAllTime";
    public object Condition { get; } = new { value = 0, type = "ForAll", comparison = "Equal" };
}

public sealed record WaiverQuestion(int Id, string Title, string Type, bool Required, params WaiverAnswer[] Answers)
{
    public bool IsMultipleChoices { get; init; }
    /// <summary>
    /// Unanswered skips such a question even when it is Required: leaving out question 7, the
    /// parent's name, is not refused.
    /// </summary>
    public bool AdditionalFields { get; init; }
}

public sealed record WaiverAnswer(int Id, string Title = "", bool CustomAnswer = false);

public sealed record GivenAnswer(int AnswerId, bool? Active, string? CustomAnswerText);

/// <summary>
/// The attribute sets the name of the array in the request body, which differs from the property's.
/// </summary>
public sealed record WaiverAnswers([property: JsonPropertyName("waiverAnswers")] GivenAnswer[] Answers);

/// <summary>
/// Signature is null from the time of the answers until the picture arrives.
/// </summary>
public sealed record SignedWaiver(int WaiverId, int PlayerId, GivenAnswer[] Answers, byte[]? Signature);

/// <summary>What new players have to sign.</summary>
public static class Waivers
{
    private const string Checkbox = "Checkbox";
    private const string Question = "Question";
    private const string FreeText = "CustomizedQuestion";

    /// <summary>
    /// Answer ids must stay unique within a waiver, since a given answer carries no question id.
    /// The order matters too, as the first gap is the one reported: for waiver 1, answers 11 and 31
    /// alone lead to question 5, which still needs 51. Waiver 2 requires nothing, so an empty list
    /// passes.
    /// </summary>
    public static IReadOnlyList<Waiver> All { get; } =
    [
        new(1, "House rules",
            "Welcome to the arena. Please read the rules of the house, answer the questions and sign with your finger.", true, true,
        [
            new(1, "I have read the rules and will keep to them", Checkbox, true, new WaiverAnswer(11)),
            new(2, "You may send me news by mail", Checkbox, false, new WaiverAnswer(12)),
            new(3, "How did you hear about us?", Question, true,
                new WaiverAnswer(31, "From friends"), new WaiverAnswer(32, "I walked past"),
                new WaiverAnswer(33, "Other", CustomAnswer: true)),
            new(4, "Which games do you like?", Question, false,
                new WaiverAnswer(41, "Team games"), new WaiverAnswer(42, "Everyone alone"), new WaiverAnswer(43, "Capture the base"))
                { IsMultipleChoices = true },
            new(5, "Whom shall we call in an emergency?", FreeText, true, new WaiverAnswer(51, CustomAnswer: true)),
            new(6, "My parents know that I am here", Checkbox, true, new WaiverAnswer(61)) { AdditionalFields = true },
            new(7, "Name of a parent", FreeText, true, new WaiverAnswer(71, CustomAnswer: true)) { AdditionalFields = true },
        ])
        { AdditionalFieldsText = "I am younger than eighteen" },
        new(2, "Photos", "We take photos of the winners and show them on the wall.", false, false,
        [
            new(8, "You may show photos of me", Checkbox, false, new WaiverAnswer(81)),
        ]),
    ];

    /// <summary>The first question that had to be answered and was not.</summary>
    public static WaiverQuestion? Unanswered(Waiver waiver, GivenAnswer[] given) =>
        waiver.QuestionDto.FirstOrDefault(question =>
            question is { Required: true, AdditionalFields: false }
            && !given.Any(answer => question.Answers.Any(known => known.Id == answer.AnswerId) && IsGiven(answer)));

    /// <summary>
    /// Active decides whenever it is present, so false with a text is still not given. Only when it
    /// is null does the text count, and then it must not be empty.
    /// </summary>
    private static bool IsGiven(GivenAnswer answer) => answer.Active ?? answer.CustomAnswerText is { Length: > 0 };
}
