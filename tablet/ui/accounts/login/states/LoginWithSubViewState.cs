using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state that shows one of the views.</summary>
public abstract class LoginWithSubViewState<T> : LoginState where T : TrvComponent
{
    private T? _subView;

    protected T SubView => _subView ??= View.ViewStack.GetView<T>()!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ViewStack.SelectedView = SubView;
    }

    protected void OnLoginClicked()
    {
        OnFault("");
        View.LoadingFader.Active = true;
        PassVersionGate(Authenticate);
    }

    protected virtual void Authenticate() { }

    /// <summary>The request is over: the view is free again and says why.</summary>
    protected virtual void OnFault(string message) => View.LoadingFader.Active = false;
}
