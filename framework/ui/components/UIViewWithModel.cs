using System;
using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>A view of one model of any class; an <see cref="Observable"/> is followed.</summary>
public abstract class UIViewWithModel<T> : UIView, IObserver, IHasSubject where T : class
{
    private bool _isInitialized;
    private T? _model;

    public virtual T? Model
    {
        get => _model;
        set
        {
            LeaveModel();
            _model = value;
            if (value is null)
                return;

            (value as Observable)?.AddObserver(this);
            ApplyModel();
            OnModelChanged();
        }
    }

    /// <summary>Prepares the view, once; the start or the first model does it otherwise.</summary>
    public void Initialize()
    {
        if (_isInitialized)
            return;

        _isInitialized = true;
        OnInitialize();
    }

    public virtual void OnObjectChanged(Observable observable)
    {
        if (observable is T)
            OnModelChanged();
    }

    object? IHasSubject.SubjectOf(SceneObject control) => Model;

    protected virtual void ReleaseViewResources() { }

    protected virtual void ApplyModel() => Initialize();

    /// <summary>The held model is about to go.</summary>
    protected virtual void OnModelReset() { }

    protected virtual void OnModelChanged() { }

    protected virtual void OnInitialize() { }

    protected override void OnStart()
    {
        base.OnStart();
        Initialize();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        ReleaseViewResources();
        Model = null;
    }

    private void LeaveModel()
    {
        if (_model is null)
            return;

        (_model as Observable)?.RemoveObserver(this);
        try
        {
            OnModelReset();
        }
        catch (Exception exception)
        {
            // a view that can't clear what it showed still has to show the next model
            Logger.LogException(exception);
        }
    }
}
