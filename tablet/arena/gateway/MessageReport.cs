namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What a response said, with the <c>Clock.RealTime</c> at which it came.</summary>
public sealed record MessageReport<T>(double ReceivedAt, T Message);
