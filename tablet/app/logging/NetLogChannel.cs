namespace Trevano.Core;

/// <summary>The log channels of the network checks.</summary>
public enum NetLogChannel
{
    Exceptions,
    Ping,
}
