using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>What a scrolling list shows. It tells its observers whenever the rows have changed.</summary>
public abstract class CorranCustomerProxy : Observable
{
    public abstract int Count { get; }

    /// <summary>False while more rows can be fetched.</summary>
    public abstract bool IsAllDataDownload { get; set; }

    /// <summary>The row, or null when it is of another type.</summary>
    public abstract T? GetValue<T>(int index);

    public void FireDataUpdated()
    {
        OnDataUpdated();
        SetChangedAndCommit();
    }

    protected virtual void OnDataUpdated() { }
}
