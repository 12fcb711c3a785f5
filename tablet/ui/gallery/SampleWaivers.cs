/*
 * Builds waivers in code and plays the hand that signs them. Statement and FreeText go through
 * Question and differ only in type, while Choice makes its own list of answers. Sign needs a
 * screen with an object named "Signature" already open, as it takes its starting point from there.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.Cloud;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Made-up waivers, and a player who signs them.</summary>
public static class SampleWaivers
{
    /// <summary>
    /// Without a career the player has a global profile only, which is how Opening passes them on.
    /// </summary>
    public static VelkanPlayer Player(PlayerArenaProfile? career = null) =>
        new(12, new PlayerGlobalProfile("nightjar", "ilva", "Morrend", true, ""), career);

    public static WaiversSceneController.Params Opening(WaiverSettings waiver) =>
        new([waiver], Player(), AccountConfirmed: true, new PlayerCredential.Card("1", "token"));

    public static WaiverQuestion Statement(int id, string text, bool isRequired = false, bool isConditional = false) =>
        Question(WaiverQuestionType.Checkbox, id, text, isRequired, isConditional);

    public static WaiverQuestion FreeText(int id, string text, bool isRequired = false, bool isConditional = false) =>
        Question(WaiverQuestionType.CustomizedQuestion, id, text, isRequired, isConditional);

    /// <summary>The answers count up from the id; "Other" is one to type.</summary>
    public static WaiverQuestion Choice(int id, string text, bool isRequired, bool isMultiple, params IEnumerable<string> answers) => new()
    {
        Type = WaiverQuestionType.Question,
        Title = text,
        Required = isRequired,
        IsMultipleChoices = isMultiple,
        Answers = [.. answers.Select((title, i) => new WaiverAnswer { Id = id + i, Title = title, CustomAnswer = title == "Other" })],
    };

    /// <summary>Writes a line of loops across the open signature pad.</summary>
    public static void Sign(StageDriver driver)
    {
        var start = driver.MiddleOf(driver.Find("Signature")) + new Vector2(-420, -120);
        driver.PressAt(start);
        var point = start;
        // Each step moves 9 to the right while the sine swings 70 either way, so the pen runs
        // backwards at times and draws loops. About 18 steps make one, five in all. The factor 1 -
        // cosine is never negative, so the line stays on one side of its start, and the loops
        // shrink as 190 falls to 46.
        for (var step = 1; step <= 90; step++)
        {
            var (sine, cosine) = float.SinCos(step * 0.35f);
            driver.MoveTo(point = start + new Vector2(step * 9 + 70 * sine, (1 - cosine) * (190 - step * 1.6f)));
        }
        driver.Release(point);
    }

    /// <summary>
    /// The id goes to the single answer, not to the question. Choice uses up a run instead: id 10
    /// with three answers takes 10, 11 and 12, so the next question should start at 13.
    /// </summary>
    private static WaiverQuestion Question(WaiverQuestionType type, int id, string text, bool isRequired, bool isConditional) =>
        new() { Type = type, Title = text, Required = isRequired, AdditionalFields = isConditional, Answers = [new() { Id = id }] };
}
