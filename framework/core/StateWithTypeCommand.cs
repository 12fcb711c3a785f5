namespace Trevano.Core;

/// <summary>A state whose first argument is the controller it works for.</summary>
public abstract class StateWithTypeCommand<T> : StateCommand where T : class
{
    /// <summary>Null before the start and after the release.</summary>
    protected T Controller { get; private set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller = (T)args[0]!;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        OnReleaseResourcesWithModel();
        Controller = null!;
    }

    /// <summary>The last moment at which <see cref="Controller"/> is there.</summary>
    protected virtual void OnReleaseResourcesWithModel() { }
}
