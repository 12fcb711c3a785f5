using System;
using System.Collections.Generic;

namespace Zorvex.Network.Cloud;

/// <summary>An error body with a code of the endpoint's own kind.</summary>
public sealed class WebCallFault<T> where T : struct, Enum
{
    public T? Code { get; init; }
    public string? Message { get; init; }
    public List<WebCallFault<T>>? Details { get; init; }
}
