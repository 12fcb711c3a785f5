/*
 * Carries the engine's Color as public fields that serialize as XML attributes, and converts
 * implicitly both ways.
 */
using System.Xml.Serialization;
using Engine;

namespace Trevano.Data.Serialization;

/// <summary>A colour as four plain numbers.</summary>
public sealed class SerializableColor
{
    [XmlAttribute] public float a;
    [XmlAttribute] public float r;
    [XmlAttribute] public float g;
    [XmlAttribute] public float b;

    public SerializableColor() { }

    public SerializableColor(Color color) => (a, r, g, b) = (color.A, color.R, color.G, color.B);

    /// <summary>
    /// Color takes alpha last, while the fields here begin with it.
    /// </summary>
    public static implicit operator Color(SerializableColor color) => new(color.r, color.g, color.b, color.a);

    public static implicit operator SerializableColor(Color color) => new(color);
}
