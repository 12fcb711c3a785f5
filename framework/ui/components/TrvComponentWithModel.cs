using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>An element that shows one model and is drawn anew whenever that changes.</summary>
public abstract class TrvComponentWithModel<T> : TrvComponent, IModelOwner<T>, IHasSubject where T : Observable
{
    private readonly ModelBinding<T> _binding;

    protected TrvComponentWithModel() => _binding = new ModelBinding<T>(this);

    /// <summary>A model given before the start is only kept, and shown at the start.</summary>
    public T? Model { get => _binding.Model; set => _binding.Model = value; }

    public virtual void OnObjectChanged(Observable observable) => _binding.Changed(observable);

    /// <summary>Shows the model: it is new here, or has changed.</summary>
    protected abstract void OnModelChanged(T model);

    /// <summary>Another model, or none, takes the place of <see cref="Model"/>, which still holds the old one.</summary>
    protected virtual void OnApplyModel(T? model) { }

    object? IHasSubject.SubjectOf(SceneObject control) => Model?.Subject;

    void IModelOwner<T>.Show(bool isShown) => enabled = isShown;

    void IModelOwner<T>.ApplyModel(T? model) => OnApplyModel(model);

    void IModelOwner<T>.ModelChanged(T model) => OnModelChanged(model);

    protected override void OnStart()
    {
        base.OnStart();
        _binding.Start();
    }

    protected override void HandleDestroy()
    {
        Model = null;
        base.HandleDestroy();
    }
}
