using System;
using System.Collections.Concurrent;
using System.IO;
using System.Xml;
using System.Xml.Serialization;
using Trevano.Core;

namespace Trevano.Data.Serialization;

/// <summary>XML with an element for each member.</summary>
public sealed class XmlSerializationPolicy : SerializationPolicy
{
    // each serializer made with overrides loads code that stays for good
    private static readonly ConcurrentDictionary<Type, XmlSerializer> Serializers = new();

    public override string FileExtention => "xml";

    public override void Store(object item, Stream stream) => Find(item.GetType()).Serialize(stream, item);

    public override object? Restore(Stream stream, Type type)
    {
        using var reader = XmlReader.Create(stream);
        return Find(type).Deserialize(reader);
    }

    private static XmlSerializer Find(Type type) => Serializers.GetOrAdd(type, Make);

    private static XmlSerializer Make(Type type)
    {
        // the platform refuses a whole class for one property that only the class may set
        var overrides = new XmlAttributeOverrides();
        overrides.Add(typeof(Observable), nameof(Observable.IsChanged), new XmlAttributes { XmlIgnore = true });
        return new XmlSerializer(type, overrides);
    }
}
