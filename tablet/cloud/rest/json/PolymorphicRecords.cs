using System;
using System.Collections.Generic;

namespace Zorvex.Network.RestClient;

/// <summary>Every record that marks or is a subtype; a fixed list, because searching all classes is slow.</summary>
public static class PolymorphicRecords
{
    public static IReadOnlyCollection<Type> All { get; } = [];
}
