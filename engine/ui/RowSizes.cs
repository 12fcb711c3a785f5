using System;

namespace Engine.UI;

/// <summary>Sizes of the rows of a long list and where each begins. In double precision: a long list measures millions of units.</summary>
internal sealed class RowSizes
{
    private float[] _sizes = [];
    private double[] _starts = new double[1];
    private int _known;
    private float _spacing;

    public int Count { get; private set; }

    public float Spacing
    {
        get => _spacing;
        set
        {
            if (_spacing == value) return;
            _spacing = value;
            _known = 0;
        }
    }

    public double Total => Count == 0 ? 0 : Start(Count) - _spacing;

    public float this[int index]
    {
        get => _sizes[index];
        set
        {
            _sizes[index] = value;
            _known = Math.Min(_known, index);
        }
    }

    public void Insert(int index, int count)
    {
        if (Count + count > _sizes.Length) Array.Resize(ref _sizes, Math.Max(Count + count, _sizes.Length * 2));
        Array.Copy(_sizes, index, _sizes, index + count, Count - index);
        Count += count;
        _known = Math.Min(_known, index);
    }

    public void Remove(int index, int count)
    {
        Array.Copy(_sizes, index + count, _sizes, index, Count - index - count);
        Count -= count;
        _known = Math.Min(_known, index);
    }

    /// <summary>Where a row begins; for <see cref="Count"/> where the next one would.</summary>
    public double Start(int index)
    {
        if (_starts.Length <= Count) Array.Resize(ref _starts, _sizes.Length + 1);
        for (; _known < index; _known++) _starts[_known + 1] = _starts[_known] + _sizes[_known] + _spacing;
        return _starts[index];
    }

    /// <summary>The row at a distance from the start of the list.</summary>
    public int At(double place)
    {
        if (Count == 0) return 0;
        Start(Count);
        var found = Array.BinarySearch(_starts, 0, Count, place);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, Count - 1);
    }
}
