namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the decks to the search text and the order on show.</summary>
public sealed class OnDeckFilterUsersCommand : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(MainSubview.DrpSort.ValueChanged, Refresh);
        Listen(MainSubview.InptSearch.ValueChanged, Refresh);
        Refresh();
    }

    private void Refresh() => MainSubview.ApplySearchSortTo(Model);
}
