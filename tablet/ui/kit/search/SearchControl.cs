using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The events of a list's search box.</summary>
public interface ISearchControl
{
    Signal<string> Search { get; }
    Signal ClearSearch { get; }

    void Clear();
}

/// <summary>A field to search in; an emptied field is the end of the search.</summary>
public class SearchControl : TrvComponent, ISearchControl
{
    public Signal<string> Search { get; } = new();
    public Signal ClearSearch { get; } = new();

    public InputField SearchInput { get; set; } = null!;

    public virtual void Clear() => SearchInput.Value = "";

    protected override void OnStart()
    {
        base.OnStart();
        Listen(SearchInput.ValueChanged, OnTextChanged);
    }

    private void OnTextChanged(string text)
    {
        if (text.Length == 0) ClearSearch.Raise();
        else Search.Raise(text);
    }
}
