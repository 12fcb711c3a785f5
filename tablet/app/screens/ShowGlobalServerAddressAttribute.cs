/*
 * Reads the endpoint once at the start and shows that stored label from then on.
 */
using Trevano.UI.Diagnostics;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>Shows which cloud the application works with.</summary>
public sealed class ShowGlobalServerAddressAttribute : DiagnosticAttribute
{
    private string _label = "";

    /// <summary>
    /// The last piece of the split is the whole text when it has no scheme.
    /// </summary>
    public override void OnStart() => _label = GlobalServerConfig.Instance.ServicesEndpoint.Trim().Split("://")[^1].TrimEnd('/');

    public override void OnUpdate() { }

    public override string ToString() => _label;
}
