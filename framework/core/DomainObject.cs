using System;
using System.Runtime.Serialization;
using System.Xml.Serialization;

namespace Trevano.Core;

/// <summary>An observable model with an identity of its own.</summary>
public abstract class DomainObject : Observable
{
    [XmlAttribute]
    public string Id = null!;

    protected DomainObject() => Id = Guid.NewGuid().ToString();

    protected DomainObject(SerializationInfo info, StreamingContext context) : base(info, context) { }
}
