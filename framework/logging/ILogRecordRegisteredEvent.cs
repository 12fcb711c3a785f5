namespace Trevano.Logs.Events;

public interface ILogRecordRegisteredEvent
{
    string Channel { get; }

    /// <summary>The whole record as written, header included.</summary>
    string Record { get; }
}
