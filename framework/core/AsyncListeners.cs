using System;
using System.Collections.Generic;

namespace Trevano.Core;

/// <summary>The listeners of one call; they can't change while they are being told.</summary>
internal sealed class AsyncListeners<TListener>
{
    private readonly List<TListener> _listeners = [];
    private bool _lockListeners;

    public void Add(TListener listener)
    {
        if (_lockListeners)
            throw new InvalidOperationException("Add listener on fire response");
        _listeners.Add(listener);
    }

    public void Remove(TListener listener)
    {
        if (_lockListeners)
            throw new InvalidOperationException("Remove responder on fire response");
        _listeners.Remove(listener);
    }

    /// <summary>Tells every listener; one that fails is logged and doesn't stop the others.</summary>
    public void Fire(Action<TListener> tell)
    {
        _lockListeners = true;
        foreach (var listener in _listeners)
        {
            try
            {
                tell(listener);
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }

        _lockListeners = false;
    }
}
