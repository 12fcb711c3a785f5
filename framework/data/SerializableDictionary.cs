/*
 * Gives a dictionary two forms. For copies in memory, GetObjectData saves each value under its
 * key's text and the keys as one array, from which the protected constructor adds the pairs again.
 * For XML, WriteXml and ReadXml mirror each other, one item element for each pair.
 */
#pragma warning disable CS0672 // copies in memory still go through these records
using System.Collections.Generic;
using System.Linq;
using System.Runtime.Serialization;
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>A dictionary that copies as one entry for each pair and has an XML form.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IXmlSerializable
    where TKey : notnull
{
    private const string KEYS = "___keys";

    public SerializableDictionary() { }

    protected SerializableDictionary(SerializationInfo info, StreamingContext context)
    {
        foreach (var key in (TKey[])info.GetValue(KEYS, typeof(TKey[]))!)
            Add(key, (TValue)info.GetValue(key.ToString()!, typeof(TValue))!);
    }

    public override void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        // Keys need distinct texts, none equal to the name of the key array, since AddValue
        // refuses a name used twice.
        foreach (var (key, value) in this)
            info.AddValue(key.ToString()!, value, typeof(TValue));
        info.AddValue(KEYS, Keys.ToArray());
    }

    public XmlSchema? GetSchema() => null;

    public void ReadXml(XmlReader reader)
    {
        var isEmpty = reader.IsEmptyElement;
        reader.Read();
        // An empty element has no end tag, so the single Read has already passed it.
        if (isEmpty)
            return;

        reader.MoveToContent();
        while (reader.NodeType != XmlNodeType.EndElement)
        {
            reader.ReadStartElement("item");
            var key = ReadPart<TKey>(reader, "key");
            Add(key, ReadPart<TValue>(reader, "value"));
            reader.ReadEndElement();
            // Skips white space, so that the loop's test sees the next item or the end tag.
            reader.MoveToContent();
        }

        reader.ReadEndElement();
    }

    public void WriteXml(XmlWriter writer)
    {
        foreach (var (key, value) in this)
        {
            writer.WriteStartElement("item");
            WritePart(writer, "key", key);
            WritePart(writer, "value", value);
            writer.WriteEndElement();
        }
    }

    private static T ReadPart<T>(XmlReader reader, string name)
    {
        reader.ReadStartElement(name);
        // The serializer reads a root element of its own inside the named one: a text key stands
        // in a string element within key.
        var value = (T)new XmlSerializer(typeof(T)).Deserialize(reader)!;
        reader.ReadEndElement();
        return value;
    }

    private static void WritePart<T>(XmlWriter writer, string name, T value)
    {
        writer.WriteStartElement(name);
        new XmlSerializer(typeof(T)).Serialize(writer, value);
        writer.WriteEndElement();
    }
}
