/*
 * Hands out a fixed stock of components and takes them back, so Create makes nothing new.
 * Initialize comes first: it makes the container and fills the queue with switched-off units.
 * Create dequeues a unit and places it; Release parks it under the container and queues it again.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Trevano.UI;

namespace Trevano.Core;

/// <summary>Units made in advance from their class's template; there are never more.</summary>
public class Pool<T> where T : Component, ICachedTransform
{
    private static readonly Vector2 IdlePlace = new(-100);

    private readonly Queue<T> _units = new();
    private SceneObject? _container;

    public int Capacity { get; private set; }

    /// <summary>
    /// Derived from the queue: with Capacity 10 and 7 units queued, it gives 3.
    /// </summary>
    public int ActiveCount => Capacity - _units.Count;

    public bool IsEmpty => _units.Count == 0;

    /// <summary>The idle units.</summary>
    public IEnumerator<T> Enumerator => _units.GetEnumerator();

    public void Initialize(int capacity)
    {
        _container = SceneObject.OnStage("PoolOf" + typeof(T).Name);
        Capacity = capacity;
        for (var i = 0; i < capacity; i++)
        {
            if (TemplateFactory.CreateInstance<T>() is not { } unit)
                return;

            MoveTo(unit, IdlePlace);
            PutAway(unit);
            _units.Enqueue(unit);
        }
    }

    /// <summary>An idle unit at a place, switched on; null when all are in use.</summary>
    public T? Create(float x, float y)
    {
        if (!_units.TryDequeue(out var unit))
            return null;

        // Moved before being switched on, so it does not become active at its old place.
        MoveTo(unit, new Vector2(x, y));
        unit.Host.Active = true;
        return unit;
    }

    public void Release(T unit)
    {
        PutAway(unit);
        // A unit queued twice could be handed out by two Create calls at once.
        if (_units.Contains(unit))
            Log.Warning(" UNIT ALREADY RETURNED TO POOL");
        else
            _units.Enqueue(unit);
    }

    public void ReleasePool()
    {
        _container?.Destroy();
        _container = null;
    }

    /// <summary>
    /// Changes X and Y only; the unit keeps its Z.
    /// </summary>
    private static void MoveTo(T unit, Vector2 place) =>
        unit.CachedTransform.WorldPosition = new Vector3(place, unit.CachedTransform.WorldPosition.Z);

    private void PutAway(T unit)
    {
        unit.Host.Active = false;
        unit.Host.SetParent(_container, keepWorldPlace: true);
    }
}
