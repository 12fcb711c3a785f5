using System;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>An element that shows one model and is drawn anew whenever that changes.</summary>
public abstract class TrvComponentWithModel<T> : TrvComponent, IObserver where T : Observable
{
    private readonly bool _isActivationWithModel;
    private bool _isStarted;
    private T? _model;

    protected TrvComponentWithModel() =>
        _isActivationWithModel = Attribute.IsDefined(GetType(), typeof(ActivationWithModelAttribute), inherit: true);

    /// <summary>A model given before the start is only kept, and shown at the start.</summary>
    public T? Model
    {
        get => _model;
        set
        {
            _model?.RemoveObserver(this);
            if (!_isStarted && !_isActivationWithModel)
            {
                _model = value;
                return;
            }

            if (_isActivationWithModel)
                enabled = value is not null;
            OnApplyModel(value);
            _model = value;
            if (value is null)
                return;

            value.AddObserver(this);
            OnModelChanged(value);
        }
    }

    public virtual void OnObjectChanged(Observable observable) => OnModelChanged(observable as T ?? _model!);

    /// <summary>Shows the model: it is new here, or has changed.</summary>
    protected abstract void OnModelChanged(T model);

    /// <summary>Another model, or none, takes the place of <see cref="Model"/>, which still holds the old one.</summary>
    protected virtual void OnApplyModel(T? model) { }

    protected override void OnStart()
    {
        base.OnStart();
        _isStarted = true;
        if (_model is not null)
            Model = _model;
    }

    protected override void HandleDestroy()
    {
        Model = null;
        base.HandleDestroy();
    }
}
