/*
 * Saves and restores the public instance fields that carry a mark, inherited ones included.
 * GraphCopy calls GetObjectData on the original and then the protected constructor on the blank
 * copy; both go through SavedFields, so they agree on the entry names.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Reflection;
using System.Runtime.Serialization;
using System.Xml.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>Base of models whose copies keep only the marked fields.</summary>
public abstract class BinarySerializableObject : ISerializable
{
    protected BinarySerializableObject() { }

    protected BinarySerializableObject(SerializationInfo info, StreamingContext context)
    {
        // Nulls are not saved and GetValue throws for an unknown name, so the names present are
        // gathered first. A field without an entry keeps what its initializer gave it.
        var saved = new HashSet<string>();
        foreach (var entry in info)
            saved.Add(entry.Name);

        foreach (var (name, field) in SavedFields())
        {
            if (field.FieldType.IsEnum)
                field.SetValue(this, Enum.Parse(field.FieldType, info.GetString(name)!));
            else if (saved.Contains(name))
                field.SetValue(this, info.GetValue(name, field.FieldType));
        }
    }

    public virtual void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        foreach (var (name, field) in SavedFields())
        {
            var value = field.GetValue(this);
            if (field.FieldType.IsEnum)
                info.AddValue(name, value!.ToString());
            else if (value is not null)
                info.AddValue(name, value);
        }
    }

    private IEnumerable<(string Name, FieldInfo Field)> SavedFields()
    {
        foreach (var field in GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (SerializationName(field) is { } name)
                yield return (name, field);
    }

    private static string? SerializationName(FieldInfo field)
    {
        if (field.IsDefined(typeof(XmlIgnoreAttribute), true))
            return null;
        // The number wins over the XML name: a field marked with 3 is saved as "3". Names must
        // differ within one object, because AddValue refuses a duplicate.
        if (field.GetCustomAttribute<SerializableField>(true) is { } mark)
            return mark.Index.ToString(CultureInfo.InvariantCulture);

        var isXmlMember = field.IsDefined(typeof(XmlAttributeAttribute), true)
            || field.IsDefined(typeof(XmlElementAttribute), true);
        return isXmlMember ? field.Name : null;
    }
}
