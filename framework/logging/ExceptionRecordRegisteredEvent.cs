using System;

namespace Trevano.Logs.Events;

/// <summary>A record about an exception was written.</summary>
public sealed class ExceptionRecordRegisteredEvent(string channel, string record, Exception exception)
    : LogRecordRegisteredEvent(channel, record)
{
    public readonly Exception Exception = exception;
}
