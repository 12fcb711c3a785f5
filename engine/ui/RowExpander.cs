using System;
using System.Collections;

namespace Engine.UI;

/// <summary>Opens and closes a row of a list, in steps that do not depend on the scaled clock.</summary>
public sealed class RowExpander : Component
{
    private const float Duration = 0.25f;

    private float _share;
    private bool _isMoving;

    public float CollapsedSize { get; set; }
    /// <summary>How many times larger the open row is.</summary>
    public float ExpandFactor { get; set; } = 2;

    /// <summary>Setting it says how the row is already; <see cref="Toggle"/> makes it move.</summary>
    public bool Expanded
    {
        get;
        set
        {
            field = value;
            _share = value ? 1 : 0;
        }
    }

    /// <summary>Asks the list to give the row this size; false refuses.</summary>
    public Func<float, bool>? SizeWanted { get; set; }
    /// <summary>The row is fully open or closed now.</summary>
    public Signal<bool> ExpandedChanged { get; set; } = new();

    public void Toggle()
    {
        if (!_isMoving) StartRoutine(Move(!Expanded));
    }

    protected internal override void HandleDisable() => _isMoving = false;

    private IEnumerator Move(bool open)
    {
        _isMoving = true;
        for (var (from, time) = (_share, 0f); _share != (open ? 1 : 0);)
        {
            yield return null;
            time += Host.Stage!.UnscaledDeltaTime;
            _share = from + ((open ? 1 : 0) - from) * Math.Min(1, time / Duration);
            if (SizeWanted?.Invoke(CollapsedSize * (1 + (ExpandFactor - 1) * _share)) == true) continue;
            Expanded = !open;
            _isMoving = false;
            yield break;
        }
        _isMoving = false;
        Expanded = open;
        ExpandedChanged.Raise(open);
    }
}
