using System;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>As <see cref="TrvComponentWithModel{T}"/>, with scheduled updates.</summary>
public abstract class TrvScheduledComponentWithModel<T> : ScheduledBehaviour, IObserver where T : Observable
{
    private readonly bool _isActivationWithModel;
    private bool _isStarted;
    private T? _model;

    protected TrvScheduledComponentWithModel() =>
        _isActivationWithModel = Attribute.IsDefined(GetType(), typeof(ActivationWithModelAttribute), inherit: true);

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
                Host.Active = Enabled = value is not null;
            OnApplyModel(value);
            _model = value;
            if (value is null)
                return;

            value.AddObserver(this);
            OnModelChanged(value);
        }
    }

    public virtual void OnObjectChanged(Observable observable) => OnModelChanged(observable as T ?? _model!);

    protected virtual void OnStart() { }

    protected abstract void OnModelChanged(T model);

    protected virtual void OnApplyModel(T? model) { }

    protected override void HandleStart()
    {
        base.HandleStart();
        _isStarted = true;
        if (_model is not null)
            Model = _model;
        OnStart();
    }

    protected override void HandleDestroy()
    {
        Model = null;
        base.HandleDestroy();
    }
}
