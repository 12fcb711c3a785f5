using Zorvex.CorranCustomer.UI;

namespace Zorvex.CorranCustomer;

/// <summary>The end of the road for an outdated application; it never finishes.</summary>
public sealed class IncompatibleAppVersionState : AppState
{
    /// <param name="currentVersion">The lowest version that the cloud works with.</param>
    public sealed class InputParams(string currentVersion)
    {
        public string CurrentVersion { get; } = currentVersion;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is [InputParams input])
            CorranCustomerUIManager.LoadScene(typeof(IncompatibleAppVersionSceneController),
                new IncompatibleAppVersionSceneController.InputParams(input.CurrentVersion));
    }
}
