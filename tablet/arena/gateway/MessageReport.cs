using System;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What a response said, with the local time at which it came.</summary>
public sealed record MessageReport<T>(DateTime ReceivedAt, T Message);
