using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Trevano.Data.Serialization;

/// <summary>Writes the marks, names and texts of one JSON document.</summary>
internal sealed partial class JsonText(JsonDialect dialect)
{
    private readonly StringBuilder _text = new();
    private readonly Dictionary<object, string> _metObjects = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<object, string> _repeatedObjects = new(ReferenceEqualityComparer.Instance);
    private int _depth;
    private bool _isFirst = true;
    private bool _isAfterName;

    /// <summary>A second run over the same objects, which knows those that the first run met again.</summary>
    public JsonText(JsonDialect dialect, JsonText firstRun) : this(dialect) =>
        _repeatedObjects = firstRun._repeatedObjects;

    public JsonDialect Dialect { get; } = dialect;

    public bool HasRepeatedObjects => _repeatedObjects.Count > 0;

    public override string ToString() => _text.ToString();

    /// <summary>True, with the object's id, when the document already holds the object.</summary>
    public bool IsMetAgain(object value, out string id)
    {
        if (!_metObjects.TryGetValue(value, out id!))
        {
            id = (_metObjects.Count + 1).ToString(CultureInfo.InvariantCulture);
            _metObjects.Add(value, id);
            return false;
        }

        _repeatedObjects[value] = id;
        return true;
    }

    public string? IdForOthers(object value) => _repeatedObjects.GetValueOrDefault(value);

    public void BeginObject() => Begin('{');

    public void EndObject() => End('}');

    public void BeginArray() => Begin('[');

    public void EndArray() => End(']');

    public void Name(string name)
    {
        BeginValue();
        AppendQuoted(name);
        _text.Append(Dialect.IsIndented ? ": " : ":");
        _isAfterName = true;
    }

    public void Text(string value)
    {
        BeginValue();
        AppendQuoted(value);
    }

    /// <summary>Writes a value that needs no quotes or escapes.</summary>
    public void Plain(string value)
    {
        BeginValue();
        _text.Append(value);
    }

    public void Number<T>(T value) where T : ISpanFormattable
    {
        BeginValue();
        _text.Append(CultureInfo.InvariantCulture, $"{value}");
    }

    /// <summary>Replaces the escapes "\a" and "\0" of settings files, which no JSON reader knows.</summary>
    public static string WithStandardEscapes(string json)
    {
        if (!json.Contains(@"\a") && !json.Contains(@"\0"))
            return json;

        var text = new StringBuilder(json.Length + 16);
        for (var i = 0; i < json.Length; i++)
        {
            if (json[i] != '\\' || i + 1 == json.Length)
            {
                text.Append(json[i]);
                continue;
            }

            i++;
            text.Append(json[i] switch { 'a' => @"\u0007", '0' => @"\u0000", var other => $@"\{other}" });
        }

        return text.ToString();
    }

    /// <summary>
    /// A name may have been cut in the middle of an emoji. No JSON reader takes the half that is left, and all else would be lost with it.
    /// </summary>
    public static string WithoutHalfCharacters(string json) =>
        Surrogates().Replace(json, static escape => escape.ValueSpan.LastIndexOf('\\') > 0 ? escape.Value : @"\ufffd");

    /// <summary>A whole pair, else a single half. The backslash itself must not be an escaped one.</summary>
    [GeneratedRegex(@"\\(?<=(?<!\\)(?:\\\\)*\\)ud(?:[89ab]..\\ud[c-f]..|[89a-f]..)", RegexOptions.IgnoreCase)]
    private static partial Regex Surrogates();

    private void Begin(char mark)
    {
        BeginValue();
        _text.Append(mark);
        _depth++;
        _isFirst = true;
    }

    private void End(char mark)
    {
        _depth--;
        if (!_isFirst)
            BeginLine();
        _text.Append(mark);
        _isFirst = false;
    }

    private void BeginValue()
    {
        if (_isAfterName)
        {
            _isAfterName = false;
            return;
        }

        if (!_isFirst)
            _text.Append(',');
        if (_depth > 0)
            BeginLine();
        _isFirst = false;
    }

    private void BeginLine()
    {
        if (Dialect.IsIndented)
            _text.Append('\n').Append(' ', 2 * _depth);
    }

    private void AppendQuoted(string value)
    {
        _text.Append('"');
        var written = 0;
        for (var i = 0; i < value.Length; i++)
        {
            var character = value[i];
            if (character is >= ' ' and not '"' and not '\\' && (character <= 127 || !Dialect.IsConfiguration))
                continue;

            _text.Append(value, written, i - written);
            AppendEscaped(character);
            written = i + 1;
        }

        _text.Append(value, written, value.Length - written).Append('"');
    }

    private void AppendEscaped(char character)
    {
        var escape = character switch
        {
            '"' => "\\\"",
            '\\' => @"\\",
            '\b' => @"\b",
            '\f' => @"\f",
            '\n' => @"\n",
            '\r' => @"\r",
            '\t' => @"\t",
            '\a' when Dialect.IsConfiguration => @"\a",
            '\0' when Dialect.IsConfiguration => @"\0",
            _ => null,
        };
        if (escape is null)
            _text.Append(CultureInfo.InvariantCulture, $@"\u{(int)character:x4}");
        else
            _text.Append(escape);
    }
}
