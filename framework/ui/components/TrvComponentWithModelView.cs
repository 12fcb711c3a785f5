/*
 * Moves ObserverView from the old model to the new one and calls it at once, so that it needn't
 * wait for a change to show something.
 */
using Trevano.Core;

namespace Trevano.UI;

/// <summary>Lets another observer follow the component's model.</summary>
public abstract class TrvComponentWithModelView<T> : TrvComponentWithModel<T> where T : Observable
{
    protected abstract IObserver ObserverView { get; }

    protected override void OnModelChanged(T model) { }

    protected override void OnApplyModel(T? model)
    {
        Model?.RemoveObserver(ObserverView);
        if (model is null)
            return;

        model.AddObserver(ObserverView);
        ObserverView.OnObjectChanged(model);
    }
}
