/*
 * Checks how JSON answers become objects: which record a type field selects, what happens to null
 * list entries, and how enum codes are read strictly or leniently. Most tests pass text through
 * Read, which hands it to WebSerializer with the wanted type. One test instead compares the marked
 * records found by reflection with PolymorphicRecords.All, and another calls EnumUtils directly.
 */
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.Json;
using Trevano.Data.Serialization;
using Xunit;
using Zorvex.Network.Cloud.BusinessOwner;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;
using Zorvex.Network.RestClient;
using Zorvex.Network.RestClient.Utils;

namespace Tablet.Tests.Cloud;

public sealed class AnswerReadingTests
{
    [Fact]
    public void Every_record_with_subtypes_is_known_to_the_reader()
    {
        // A record counts when it carries the registration attribute itself or declares a property
        // marked as the subtype field. DeclaredOnly keeps a derived record from counting through a
        // property of its base.
        var marked = typeof(WebSerializer).Assembly.GetTypes().Where(type =>
            type.IsDefined(typeof(JsonSubtypeRegistrationAttribute), inherit: false)
            || type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
                .Any(property => property.IsDefined(typeof(JsonSubtypePropertyAttribute))));

        Assert.Equal(marked.ToHashSet(), PolymorphicRecords.All.ToHashSet());
    }

    [Fact]
    public void A_record_is_read_as_what_it_says_it_is()
    {
        // The escape stands for half a surrogate pair, which is no valid character. It is expected
        // to come out as U+FFFD and not to fail the whole record.
        var reward = Read<LevelReward>("""{"id":"r","label":"Badge\ud83d","type":"Custom"}""");
        Assert.Equal(("r", "Badge\ufffd"), (reward.Id, Assert.IsType<CustomLevelReward>(reward).Label));

        var questions = Read<List<CreateWaiverQuestion>>(
            """[{"type":"Question","title":"Which?","isMultipleChoices":true,"answers":[{"title":"This"}]}]""");
        var question = Assert.IsType<CreateWaiverMultipleChoicesQuestion>(Assert.Single(questions));
        Assert.Equal(("Which?", true, false, "This"),
            (question.Title, question.IsMultipleChoices, question.AdditionalFields, question.Answers[0].Title));
    }

    [Fact]
    public void A_null_in_a_list_is_left_out()
    {
        // Both lists in this test hold two entries, so Assert.Single passes only if the null was
        // dropped and not turned into an empty element.
        Assert.Equal(2, Assert.Single(Read<ArenaRankings>("""{"levels":[null,{"level":2}]}""").Levels!).Level);
        var fault = Read<IWebCallErrorFault>("""{"errorType":"Validation","fieldErrors":[null,{"field":"email","code":4}]}""");
        Assert.Equal("email", Assert.Single(((WebCallValidationFault)fault).FieldErrors!).Field);
    }

    [Theory]
    [InlineData("{}", "Can not deserialize 'LevelReward' because it does not define a field named 'type'")]
    [InlineData("{\"type\":7}", "Can not deserialize 'LevelReward' subtype by value '7'. Did you forget to register a subtype?")]
    public void A_record_that_does_not_say_it_is_refused(string json, string message) =>
        Assert.Contains(message, Assert.Throws<JsonException>(() => Read<LevelReward>(json)).Message);

    /// <summary>
    /// Names must match in case, and 3 belongs to no member, so both give null. So does the comma
    /// list, which Enum.Parse by itself would accept and combine.
    /// </summary>
    [Theory]
    [InlineData("Conflict", ErrorFaultType.Conflict)]
    [InlineData("2", ErrorFaultType.Conflict)]
    [InlineData("conflict", null)]
    [InlineData("3", null)]
    [InlineData("Standard,Conflict", null)]
    [InlineData(null, null)]
    public void A_fault_code_is_an_exact_name_or_a_known_number(string? text, ErrorFaultType? value) =>
        Assert.Equal(value, EnumUtils.ParseSafe<ErrorFaultType>(text));

    /// <summary>
    /// Unlike ParseSafe above, this converter ignores case. Unknown names and numbers, and even an
    /// object in place of a value, must give null without failing the record around them.
    /// </summary>
    [Theory]
    [InlineData("\"conflict\"", ErrorFaultType.Conflict)]
    [InlineData("2", ErrorFaultType.Conflict)]
    [InlineData("\"Later\"", null)]
    [InlineData("9", null)]
    [InlineData("{}", null)]
    public void A_lenient_member_reads_what_nobody_knows_as_empty(string json, ErrorFaultType? value) =>
        Assert.Equal(value, Read<Lenient>($"{{\"type\":{json}}}").Type);

    private sealed class Lenient
    {
        [JsonReadWith(typeof(NullableEnumConverter))] public ErrorFaultType? Type { get; init; }
    }

    private static T Read<T>(string json) => (T)WebSerializer.DeserializeJson(json, typeof(T))!;
}
