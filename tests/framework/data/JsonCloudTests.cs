/*
 * Pins down how JsonMapper writes and reads under the Cloud dialect: camel-case names, enums as
 * names or numbers, and tolerant reading. Parcel is the sample root, and its items are declared as
 * the abstract Gift. GiftReader therefore picks the concrete class and hands the element back to
 * the mapper, which fills in the members. LenientKind shows the other way to attach a reader,
 * through an attribute on one member.
 */
using System;
using System.Collections.Generic;
using System.Text.Json;
using Trevano.Data.Serialization;
using Xunit;
using JsonProperty = Trevano.Data.Serialization.JsonProperty;

namespace Data;

public class JsonCloudTests
{
    private static readonly JsonMapper Mapper = new(JsonDialect.Cloud with { Readers = [new GiftReader()] });

    public enum Kind { Weapon, Custom }

    public abstract class Gift
    {
        public int Id;
    }

    /// <summary>
    /// There is no parameterless constructor, and the id field is read-only, so the mapper must be
    /// able to set such a field after construction.
    /// </summary>
    public sealed class WeaponGift(string typeId) : Gift
    {
        public readonly string WeaponTypeId = typeId;
        [JsonProperty("redeemed")] public bool IsRedeemed;
    }

    public sealed class Parcel
    {
        public List<Gift> Items = [];
        /// <summary>
        /// Custom is not the zero value of the enum, so a test can tell a default left alone from a
        /// member reset to zero.
        /// </summary>
        public Kind Kind = Kind.Custom;
        [JsonReadWith(typeof(LenientKind))] public Kind? Other;
        public object? Value;
    }

    private sealed class GiftReader : JsonValueReader
    {
        public override bool CanConvert(Type type) => typeof(Gift).IsAssignableFrom(type);

        /// <summary>
        /// The empty id is only a constructor argument; Fill overwrites it when the JSON has
        /// weapontypeid in any casing. Missing members keep their defaults.
        /// </summary>
        public override object? Read(JsonElement json, Type type, JsonMapper mapper)
        {
            var gift = new WeaponGift("");
            mapper.Fill(gift, json);
            return gift;
        }
    }

    public sealed class LenientKind : JsonValueReader
    {
        public override bool CanConvert(Type type) => type == typeof(Kind?);

        /// <summary>
        /// Unknown text gives null instead of an exception. TryParse ignores case here and also
        /// accepts digits, so "1" would give Custom.
        /// </summary>
        public override object? Read(JsonElement json, Type type, JsonMapper mapper) =>
            Enum.TryParse<Kind>(json.ToString(), true, out var kind) ? kind : null;
    }

    [Fact]
    public void Writes_camel_case_and_every_member_of_the_run_time_class()
    {
        // The list is declared with the base class, yet the output has the WeaponGift members,
        // followed by id from the base.
        var parcel = new Parcel { Items = [new WeaponGift("w")], Value = new[] { 1.5 } };
        Assert.Equal("""
            {
              "items": [
                {
                  "weaponTypeId": "w",
                  "redeemed": false,
                  "id": 0
                }
              ],
              "kind": "Custom",
              "other": null,
              "value": [
                1.5
              ]
            }
            """.ReplaceLineEndings("\n"), Mapper.Write(parcel));

        // Custom is the second enum value and therefore written as 1.
        var numbers = new JsonMapper(JsonDialect.Cloud with { AreEnumsNumbers = true, IsIndented = false });
        Assert.Equal("""{"items":[],"kind":1,"other":null,"value":null}""", numbers.Write(new Parcel()));
    }

    [Fact]
    public void Reads_names_in_any_case_and_classes_through_their_readers()
    {
        var parcel = Mapper.Read<Parcel>("""
            {"Items":[{"ID":4,"weapontypeid":"w","redeemed":true}],"kind":"weapon","other":"unheard of","value":{"a":1}}
            """)!;
        var gift = Assert.IsType<WeaponGift>(Assert.Single(parcel.Items));
        Assert.Equal((4, "w", true), (gift.Id, gift.WeaponTypeId, gift.IsRedeemed));
        Assert.Equal((Kind.Weapon, null), (parcel.Kind, parcel.Other));
        // A member declared as object has no class to build, so it keeps the raw JSON element.
        Assert.Equal(1, Assert.IsType<JsonElement>(parcel.Value).GetProperty("a").GetInt32());
        Assert.Equal([1, 2], Mapper.Read<int[]>("[1,2]")!);
    }

    /// <summary>
    /// In the first case the nulls leave Custom, 0 and false in place. In the second "4" is read as
    /// 4 and "true" as true. Quoted text that is no number, such as "four", still throws.
    /// </summary>
    [Theory]
    [InlineData("""{"kind":null,"items":[{"id":null,"redeemed":null}]}""", 0, false)]
    [InlineData("""{"items":[{"id":"4","redeemed":"true"}]}""", 4, true)]
    public void A_null_counts_as_an_absent_member_and_numbers_may_stand_in_quotes(string json, int id, bool isRedeemed)
    {
        var parcel = Mapper.Read<Parcel>(json)!;
        Assert.Equal((Kind.Custom, id, isRedeemed), (parcel.Kind, parcel.Items[0].Id, ((WeaponGift)parcel.Items[0]).IsRedeemed));
        Assert.Throws<JsonException>(() => Mapper.Read<Parcel>("""{"items":[{"id":"four"}]}"""));
    }
}
