using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state that shows one of the sign-up's steps.</summary>
public abstract class ProfileRegistrationState<T> : ProfileRegistrationCommand where T : TrvComponent
{
    protected T SubView => field ??= View.ViewStack.GetView<T>()!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ViewStack.SelectedView = SubView;
    }
}
