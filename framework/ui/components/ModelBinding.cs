/*
 * Keeps a component's model and drives the component through IModelOwner, so that classes with
 * different bases share the same rules. A new model is first applied, then stored, observed and
 * reported as changed. Before Start it is only stored, unless the owner's class has
 * ActivationWithModelAttribute.
 */
using Engine;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>What a component with a model does as the model changes places with another.</summary>
internal interface IModelOwner<T> : IObserver where T : Observable
{
    SceneObject Host { get; }

    void Show(bool isShown);

    void ApplyModel(T? model);

    void ModelChanged(T model);
}

/// <summary>Holds the model of a component and follows it from the component's start on.</summary>
internal sealed class ModelBinding<T>(IModelOwner<T> owner) where T : Observable
{
    private readonly bool _isActivationWithModel = owner.GetType().IsDefined(typeof(ActivationWithModelAttribute), inherit: true);
    private bool _isStarted;
    private T? _model;
    private object? _subject;

    public T? Model
    {
        get => _model;
        set
        {
            _model?.RemoveObserver(owner);
            if (!_isStarted && !_isActivationWithModel)
            {
                _model = value;
                return;
            }

            if (_isActivationWithModel)
                owner.Show(value is not null);
            // Runs before the field changes, so that the owner can still reach the old model and
            // detach from it.
            owner.ApplyModel(value);
            _model = value;
            if (value is null)
                return;

            // The last subject outlives a null model: A, none, B counts as another, A, none, A
            // does not.
            if (_subject is not null && !_subject.Equals(value.Subject)) owner.Host.StandsForAnother();
            _subject = value.Subject;
            value.AddObserver(owner);
            owner.ModelChanged(value);
        }
    }

    public void Start()
    {
        _isStarted = true;
        // Assigning the model to itself runs the setter again, now past its early return; the
        // setter removes the observer first, so it is not added twice.
        if (_model is not null)
            Model = _model;
    }

    public void Changed(Observable observable) => owner.ModelChanged(observable as T ?? _model!);
}
