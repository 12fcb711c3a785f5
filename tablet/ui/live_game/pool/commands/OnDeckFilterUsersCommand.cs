/*
 * Copies the search text and sort choice into the model at the start and again when either control
 * changes, then has the decks rebuilt.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the decks to the search text and the order on show.</summary>
public sealed class OnDeckFilterUsersCommand : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(MainSubview.DrpSort.ValueChanged, OnSortValueChanged);
        Listen(MainSubview.InptSearch.ValueChanged, OnSearchValueChanged);
        // The controls may already hold values, which no change signal would report.
        MainSubview.ApplySearchSortTo(Model);
    }

    private void OnSortValueChanged(int index)
    {
        Model.SortType = OnDeckUsersSceneExtentions.OnDeckSortTypes[index].Value;
        Model.ApplySearchSort();
    }

    private void OnSearchValueChanged(string value)
    {
        Model.FilterName = value;
        Model.ApplySearchSort();
    }
}
