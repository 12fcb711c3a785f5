/*
 * Fixes the exact text of the Configuration dialect of JsonMapper and checks that it can be read
 * back. Most tests compare literal JSON, since stored files depend on its form. Box wraps one
 * value of a chosen type for the table of value forms, while the small class families below it
 * cover member selection, derived classes, shared references and refused input. The $type,
 * $content, $id and $ref members carry what plain JSON can't express.
 */
using System;
using System.Collections.Generic;
using System.Text.Json;
using System.Xml.Serialization;
using Trevano.Core;
using Trevano.Data.Serialization;
using Xunit;
using JsonProperty = Trevano.Data.Serialization.JsonProperty;

namespace Data;

public class JsonConfigurationTests
{
    private static readonly JsonMapper Mapper = new(JsonDialect.Configuration);

    public enum Team { Red, Blue }

    [Flags]
    public enum Rights { Play = 1, Watch = 2 }

    public class Box<T>
    {
        public T? Value;
    }

    /// <summary>
    /// Whole floats keep ".0", and a float is printed as a double with 15 digits, hence
    /// 0.100000001490116. The bell and zero characters use \a and \0, which standard JSON lacks;
    /// the next string, a real backslash followed by a, must not be mistaken for them. Enum keys
    /// make an object, number keys an array of pairs. A List behind IList needs no type name, but a
    /// HashSet behind IEnumerable or a number behind object is wrapped in $content and $type.
    /// </summary>
    public static TheoryData<object, string> Values => new()
    {
        { new Box<float> { Value = 2 }, "2.0" },
        { new Box<float> { Value = 0.1f }, "0.100000001490116" },
        { new Box<double> { Value = 0.5 }, "0.5" },
        { new Box<double> { Value = 1e-5 }, "1E-05" },
        { new Box<string>(), "null" },
        { new Box<string> { Value = "é\"\\\a\0\n/" }, @"""\u00e9\""\\\a\0\n/""" },
        { new Box<string> { Value = @"\a" }, @"""\\a""" },
        { new Box<Rights> { Value = Rights.Play | Rights.Watch }, "\"Play,Watch\"" },
        { new Box<int?> { Value = 7 }, "7" },
        { new Box<DateTime> { Value = new(2024, 3, 5, 7, 8, 9, DateTimeKind.Utc) }, "\"2024-03-05T07:08:09.0000000Z\"" },
        { new Box<Dictionary<Team, int>> { Value = new() { [Team.Blue] = 1 } }, """{"Blue":1}""" },
        { new Box<Dictionary<int, Team>> { Value = new() { [5] = Team.Red } }, """[{"Key":5,"Value":"Red"}]""" },
        { new Box<Queue<bool>> { Value = new([true, false]) }, "[true,false]" },
        { new Box<IList<int>> { Value = new List<int> { 1, 2 } }, "[1,2]" },
        { new Box<IEnumerable<int>> { Value = new HashSet<int> { 1 } },
            $$"""{"$content":[1],"$type":"{{typeof(HashSet<int>).FullName}}"}""" },
        { new Box<object> { Value = 5 }, """{"$content":5,"$type":"System.Int32"}""" },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void Values_have_their_form_and_are_read_back(object box, string json)
    {
        // Three dollar signs make triple braces the insertion and leave single ones literal, so
        // 2.0 becomes {"Value":2.0}.
        json = $$$"""{"Value":{{{json}}}}""";
        Assert.Equal(json, Mapper.Write(box));
        // Comparing the text again avoids the need for equality on Box and on the collections
        // inside it.
        Assert.Equal(json, Mapper.Write(Mapper.Read(json, box.GetType())));
    }

    private abstract class Settings : Observable
    {
        public int Port = 27012;
    }

    /// <summary>
    /// Each member is one case of the selection rule. The attribute brings in a private field, and
    /// a private setter is enough for a property. Left out are members marked XmlIgnore or
    /// NonSerialized, delegates, and properties without a setter.
    /// </summary>
    private sealed class LinkSettings : Settings
    {
        [JsonProperty("code")] private string _code = "c";
        [XmlIgnore] public int Ignored = 1;
        [NonSerialized] public int AlsoIgnored = 1;
        public Action? Callback = () => { };
        public string Address { get; private set; } = "a";
        public int Fixed { get; } = 1;
        public int Computed => 1;
        public string Code => _code;
    }

    /// <summary>
    /// The attribute on the class names an inherited member, which drops IsChanged without touching
    /// the base class.
    /// </summary>
    [JsonIgnore(nameof(IsChanged))]
    private sealed class Quiet : Settings;

    [Fact]
    public void Members_are_the_stored_values_of_the_class_and_then_of_its_bases()
    {
        Assert.Equal("""{"code":"c","Address":"a","Port":27012,"IsChanged":false}""", Mapper.Write(new LinkSettings()));
        Assert.Equal("""{"Port":27012}""", Mapper.Write(new Quiet()));

        // Names are matched by case in this dialect: "port" is not Port, which keeps 27012. The
        // unknown Gone is skipped together with its array.
        var read = Mapper.Read<LinkSettings>("""{"code":"d","Gone":[1],"Address":"b","port":1,"IsChanged":true}""")!;
        Assert.Equal(("d", "b", 27012, true), (read.Code, read.Address, read.Port, read.IsChanged));
    }

    public class Node
    {
        public string Name = "";
        public Node? Next;
    }

    public sealed class Leaf : Node;

    [Fact]
    public void A_derived_class_is_named_after_the_members()
    {
        // The type name follows the members, so the reader has to look through the whole object
        // before it knows which class to create.
        var json = $$$"""{"Name":"a","Next":{"Name":"b","Next":null,"$type":"{{{typeof(Leaf).FullName}}}"}}""";
        Assert.Equal(json, Mapper.Write(new Node { Name = "a", Next = new Leaf { Name = "b" } }));
        Assert.IsType<Leaf>(Mapper.Read<Node>(json)!.Next);
    }

    /// <summary>
    /// Counts its constructions, so the test can show that a refused type was rejected before an
    /// instance was made, not afterwards.
    /// </summary>
    public sealed class Stranger
    {
        public static int Made;
        public Stranger() => Made++;
    }

    [Theory]
    [InlineData("System.IO.FileInfo")]
    [InlineData("Data.JsonConfigurationTests+Stranger")]
    [InlineData("Nowhere")]
    public void A_file_can_not_create_a_class_of_its_choice(string type)
    {
        Assert.Throws<JsonException>(() => Mapper.Read<Node>($$$"""{"Next":{"$type":"{{{type}}}"}}"""));
        Assert.Equal(0, Stranger.Made);
        // Every class fits a member declared as object, so compatibility with the declared type
        // can't refuse this one; the name itself has to be rejected.
        if (type.StartsWith("System"))
            Assert.Throws<JsonException>(() => Mapper.Read<Box<object>>($$$"""{"Value":{"$type":"{{{type}}}"}}"""));
    }

    [Fact]
    public void An_object_met_again_is_referred_to()
    {
        var ring = new Node { Name = "a", Next = new Node { Name = "b" } };
        // Closing the ring would make a writer that follows references blindly run forever.
        ring.Next.Next = ring;

        var json = Mapper.Write(ring);
        // The $ref is read before the $id it points to, because the id stands at the end of the
        // outer object. The reader must therefore connect the two while that object is still
        // unfinished.
        Assert.Equal("""{"Name":"a","Next":{"Name":"b","Next":{"$ref":"1"}},"$id":"1"}""", json);
        var read = Mapper.Read<Node>(json)!;
        Assert.Same(read, read.Next!.Next);
    }

    /// <summary>
    /// The messages are compared by their beginning. A wrongly typed value is reported with class
    /// and member, as in Node.Name.
    /// </summary>
    [Theory]
    [InlineData("""{"Name":""", "Error while parsing: ")]
    [InlineData("""{"Name":5}""", "Node.Name: ")]
    [InlineData("""{"Next":[]}""", "'Node' can not be read from a JSON Array")]
    [InlineData("""{"Next":{"$ref":"9"}}""", "No object has the id '9'")]
    public void Bad_texts_are_refused_with_the_reason(string json, string message) =>
        Assert.StartsWith(message, Assert.Throws<JsonException>(() => Mapper.Read<Node>(json)).Message);

    /// <summary>
    /// The refused forms are an object with a number as name, a pair without a Value, and a
    /// repeated key.
    /// </summary>
    [Fact]
    public void A_map_with_number_keys_is_read_from_pairs_only()
    {
        foreach (var json in new[] { """{"5":1}""", """[{"Key":5}]""", """[{"Key":5,"Value":1},{"Key":5,"Value":1}]""" })
            Assert.Throws<JsonException>(() => Mapper.Read<Dictionary<int, int>>(json));
    }
}
