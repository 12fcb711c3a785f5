using System.Collections.Generic;

namespace Zorvex.CorranCustomer;

/// <summary>The rows of a list that come from a server piece by piece, as the list gets to them.</summary>
public abstract class PagingProxy<T> : CorranCustomerProxy
{
    /// <summary>A subclass adds each piece here, then ends the load and fires the update.</summary>
    protected List<T> Values { get; } = [];

    public bool IsLoading { get; set; }
    public override bool IsAllDataDownload { get; set; }

    /// <summary>-1 as long as nobody knows how many rows there are in all.</summary>
    public int TotalValues { get; set; } = -1;

    public override int Count
    {
        get
        {
            if (Values.Count == 0) AcceptOnLoadData(0);
            return Values.Count;
        }
    }

    public override TValue? GetValue<TValue>(int index) where TValue : default
    {
        AcceptOnLoadData(index);
        return GetValue(index) is TValue value ? value : default;
    }

    /// <summary>The row if it is there; never starts a load.</summary>
    public T? GetValue(int index) => index < Values.Count ? Values[index] : default;

    /// <summary>Asks for the next piece once the list has come to one of the last two rows.</summary>
    public void AcceptOnLoadData(int index)
    {
        if (IsAllDataDownload || IsLoading) return;
        if (Values.Count > 0 && index < Values.Count - 2) return;
        IsLoading = true;
        ExecuteCommand(Values.Count);
    }

    /// <summary>Starts to load the piece that begins at a row.</summary>
    protected abstract void ExecuteCommand(int index);
}
