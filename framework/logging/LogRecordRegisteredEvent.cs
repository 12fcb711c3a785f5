namespace Trevano.Logs.Events;

/// <summary>A record was written, printed or not.</summary>
public class LogRecordRegisteredEvent(string channel, string record) : ILogRecordRegisteredEvent
{
    public string Channel { get; } = channel;

    public string Record { get; } = record;
}
