/*
 * Picks the class of a waiver question from the "type" in its JSON and creates a blank one.
 */
using System;
using System.Text.Json;
using Zorvex.Network.RestClient;
using Zorvex.Network.RestClient.Utils;

namespace Zorvex.Network.Cloud.BusinessOwner;

/// <summary>Reads the questions of a waiver that is being written as the kind that they name.</summary>
public sealed class WaiverQuestionsConverter : DeserializationJsonConverter<CreateWaiverQuestion>
{
    /// <summary>
    /// Only the class, and with it the question's Type, is decided here; title, flags and answers
    /// start blank. A missing "type" gives null, as does a kind without an arm. The property name
    /// is matched by case, so "Type" counts as missing.
    /// </summary>
    protected override CreateWaiverQuestion? Create(Type type, JsonElement json) =>
        (json.TryGetProperty("type", out var kind) ? EnumUtils.ParseSafe<WaiverQuestionType>(kind) : null) switch
        {
            WaiverQuestionType.Checkbox => new CreateWaiverCheckboxQuestion("", false, false),
            WaiverQuestionType.Question => new CreateWaiverMultipleChoicesQuestion("", false, false, []),
            WaiverQuestionType.CustomizedQuestion => new CreateWaiverCustomizedQuestion("", false, false),
            _ => null,
        };
}
