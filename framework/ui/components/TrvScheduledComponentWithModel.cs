/*
 * Gives a component with scheduled updates a model, by way of a ModelBinding that calls back into
 * OnApplyModel and OnModelChanged.
 */
using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>As <see cref="TrvComponentWithModel{T}"/>, with scheduled updates.</summary>
public abstract class TrvScheduledComponentWithModel<T> : ScheduledBehaviour, IModelOwner<T>, IHasSubject where T : Observable
{
    private readonly ModelBinding<T> _binding;

    protected TrvScheduledComponentWithModel() => _binding = new ModelBinding<T>(this);

    public T? Model { get => _binding.Model; set => _binding.Model = value; }

    public virtual void OnObjectChanged(Observable observable) => _binding.Changed(observable);

    protected virtual void OnStart() { }

    protected abstract void OnModelChanged(T model);

    protected virtual void OnApplyModel(T? model) { }

    object? IHasSubject.SubjectOf(SceneObject control) => Model?.Subject;

    void IModelOwner<T>.Show(bool isShown) => Host.Active = Enabled = isShown;

    void IModelOwner<T>.ApplyModel(T? model) => OnApplyModel(model);

    void IModelOwner<T>.ModelChanged(T model) => OnModelChanged(model);

    protected override void HandleStart()
    {
        base.HandleStart();
        // The binding starts before OnStart, so a model given earlier reaches OnModelChanged
        // first; that method can't rely on anything OnStart prepares.
        _binding.Start();
        OnStart();
    }

    protected override void HandleDestroy()
    {
        // Ends the observation, so that a model that outlives the component no longer calls it;
        // once started, the component also gets OnApplyModel with null.
        Model = null;
        base.HandleDestroy();
    }
}
