using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>
/// Shows models in the <see cref="RecyclingList"/> on its object. The number of rows is changed there, together with
/// <see cref="Params"/>.
/// </summary>
public abstract class ScrollRectAdapter<TModel, TView, TBase> : TrvComponent
    where TView : RowHolder
    where TBase : BaseParamsWithData<TModel>, new()
{
    private RecyclingList? _list;

    public TBase Params { get; init; } = new();

    public RecyclingList List => _list ??= Connect();

    /// <summary>Makes a row that will show many models in turn.</summary>
    protected abstract TView CreateViewsHolder(int itemIndex);

    /// <summary>Fills a row with the model at its index; overrides call the base first.</summary>
    protected virtual void UpdateViewsHolder(TView newOrRecycled) { }

    private RecyclingList Connect()
    {
        var list = Host.Get<RecyclingList>()!;
        list.MakeRow = CreateViewsHolder;
        list.BindRow = row =>
        {
            var item = Params.Data![row.ItemIndex];
            row.Item = (item as Observable)?.Subject ?? item;
            UpdateViewsHolder((TView)row);
        };
        return list;
    }
}
