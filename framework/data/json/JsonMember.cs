using System;
using System.Text;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>One member of a class under its JSON name.</summary>
internal abstract class JsonMember(string name)
{
    public string Name { get; } = name;

    public byte[] Utf8Name { get; } = Encoding.UTF8.GetBytes(name);

    public abstract bool CanBeNull { get; }

    public abstract void Write(JsonText text, object owner);

    public abstract void Read(JsonReading reading, object owner, JsonElement json);
}

/// <inheritdoc/>
internal sealed class JsonMember<T>(string name, Func<object, T> get, Action<object, T> set, Func<JsonShape> findShape)
    : JsonMember(name)
{
    private JsonShape<T>? _shape;

    private JsonShape<T> Shape => _shape ??= (JsonShape<T>)findShape();

    public override bool CanBeNull => default(T) is null;

    public override void Write(JsonText text, object owner)
    {
        text.Name(Name);
        Shape.Write(text, get(owner));
    }

    public override void Read(JsonReading reading, object owner, JsonElement json) =>
        set(owner, Shape.Read(reading, json));
}
