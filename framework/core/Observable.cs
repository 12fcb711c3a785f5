using System;
using System.Collections.Generic;
using System.Runtime.Serialization;
using Trevano.Data.Serialization;

namespace Trevano.Core;

/// <summary>A model that tells its observers, at once and on the caller's thread, that it has changed.</summary>
public abstract class Observable : BinarySerializableObject, IObservable
{
    private List<IObserver>? _observers;
    private bool _isGathering;

    protected Observable() { }

    protected Observable(SerializationInfo info, StreamingContext context) : base(info, context) { }

    public bool IsChanged { get; private set; }

    /// <summary>What a tap on the model's row or button is meant for: equal for two models that describe the same thing.</summary>
    public virtual object Subject => this;

    public virtual void SetChanged()
    {
        IsChanged = true;
        if (_observers is null || _isGathering)
            return;

        // observers may leave the list while it is walked
        for (var i = _observers.Count - 1; i >= 0; i--)
            if (i < _observers.Count)
                _observers[i].OnObjectChanged(this);
    }

    public virtual void AddObserver(IObserver observer) => (_observers ??= []).Add(observer);

    public virtual void RemoveObserver(IObserver observer) => _observers?.Remove(observer);

    public void Commit() => IsChanged = false;

    public void SetChangedAndCommit()
    {
        SetChanged();
        Commit();
    }

    /// <summary>Tells the observers once of all that is changed in one go.</summary>
    public void SetChangedOnce(Action changes)
    {
        _isGathering = true;
        try
        {
            changes();
        }
        finally
        {
            _isGathering = false;
            SetChangedAndCommit();
        }
    }

    /// <summary>Removes every observer.</summary>
    public void Clear() => _observers?.Clear();
}
