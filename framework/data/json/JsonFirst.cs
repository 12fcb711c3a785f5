using System;

namespace Trevano.Data.Serialization;

/// <summary>Puts a member before all unmarked ones, those of derived classes included.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonFirst : Attribute;
