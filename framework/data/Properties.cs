/*
 * Holds the pairs of one file in memory, in their order. Constructing or reloading drops the pairs
 * held and reads the file, or creates an empty one with its folder; set changes only memory until
 * Save writes.
 */
using System;
using System.Collections.Generic;
using System.IO;

namespace Trevano.Core;

/// <summary>A text file of "key=value" lines, read as a whole and written back on demand.</summary>
public class Properties
{
    private readonly OrderedDictionary<string, string> _pairs = [];

    public Properties(string file) => reload(file);

    public string filename { get; private set; } = "";

    public void reload() => reload(filename);

    public void reload(string filename)
    {
        this.filename = filename;
        _pairs.Clear();
        if (File.Exists(filename))
            loadFromFile();
        else
            createFile();
    }

    public string? get(string field) => _pairs.GetValueOrDefault(field);

    public string get(string field, string defValue) => get(field) ?? defValue;

    public void set(string field, object? value)
    {
        var text = value?.ToString() ?? "";
        // A line break would end the value early and turn its rest into a line of its own at the
        // next load.
        if (text.AsSpan().ContainsAny('\r', '\n'))
            throw new ArgumentException("A value can not have several lines", nameof(value));
        _pairs[field] = text;
    }

    public void Save() => Save(filename);

    public void Save(string filename)
    {
        this.filename = filename;
        Data.SafeFile.Write(filename, stream =>
        {
            using var writer = new StreamWriter(stream, leaveOpen: true);
            // Only pairs are written, so comment lines of the loaded file are lost. An empty value
            // is skipped; after a reload, get returns the caller's default for it.
            foreach (var (key, value) in _pairs)
                if (value.Length > 0)
                    writer.WriteLine($"{key}={value}");
        });
    }

    private void createFile()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(filename))!);
        File.Create(filename).Dispose();
    }

    private void loadFromFile()
    {
        foreach (var line in File.ReadLines(filename))
        {
            if (line.Length == 0 || line[0] is ';' or '#' or '\'' || line.IndexOf('=') is not (>= 0 and var split))
                continue;
            // The first "=" splits, so the line name = "a=b" gives the key name and the value a=b.
            // Of repeated keys the first counts.
            _pairs.TryAdd(line[..split].Trim(), WithoutQuotes(line[(split + 1)..].Trim()));
        }
    }

    private static string WithoutQuotes(string value) =>
        value.Length >= 2 && value[0] is '"' or '\'' && value[^1] == value[0] ? value[1..^1] : value;
}
