using System;

namespace Zorvex.Network.Cloud;

public sealed class SkyScannerRestResponse
{
    public Routes[]? Routes { get; init; }
}

public sealed class Routes
{
    public int OriginId { get; init; }
    public int DestinationId { get; init; }
    public double Price { get; init; }
    public int[]? QuoteIds { get; init; }
    public DateTime QuoteDateTime { get; init; }
}
