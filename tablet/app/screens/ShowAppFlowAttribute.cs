using Trevano.UI.Diagnostics;

namespace Zorvex.CorranCustomer;

/// <summary>Shows where in the screens' history the application stands.</summary>
public sealed class ShowAppFlowAttribute : DiagnosticAttribute
{
    public override void OnStart() { }

    public override void OnUpdate() { }

    public override string ToString() => UICorranCustomerSceneController.GetFlow();
}
