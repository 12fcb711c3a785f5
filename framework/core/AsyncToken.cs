using System;
using System.Collections.Generic;

namespace Trevano.Core;

/// <summary>
/// Tells the responders of a command how it ended. They can't be added or removed while it does; one that comes too
/// late is never called.
/// </summary>
public class AsyncToken<T>(T command)
{
    private readonly List<Responder<T>> _responders = [];
    private readonly T _command = command;
    private bool _lockResponders;

    public void AddResponder(Responder<T> responder)
    {
        if (_lockResponders)
            Logger.LogWarning(LogChannel.Core, "Add responder on fire response");
        else
            _responders.Add(responder);
    }

    public void RemoveResponder(Responder<T> responder)
    {
        if (_lockResponders)
            Logger.LogWarning(LogChannel.Core, "Remove responder on fire response");
        else
            _responders.Remove(responder);
    }

    /// <summary>A responder that throws doesn't stop the others.</summary>
    public void FireResponse()
    {
        _lockResponders = true;
        foreach (var responder in _responders)
        {
            try
            {
                responder.result(_command);
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }

        _lockResponders = false;
    }

    /// <summary>An exception ends the round and goes to the caller.</summary>
    public void FireFault()
    {
        _lockResponders = true;
        try
        {
            foreach (var responder in _responders)
                responder.fault?.Invoke(_command);
        }
        finally
        {
            _lockResponders = false;
        }
    }
}
