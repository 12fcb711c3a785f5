using System.Globalization;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says that the application is outdated. There is no way on from here.</summary>
[UISceneName("IncompatibleAppVersion")]
[PublicScene]
[ScreenPortraitOrientation]
public sealed class IncompatibleAppVersionSceneController : UICorranCustomerSceneController
{
    public const string kWarningIncompatibleAppVersion = "Application is outdated. Please update. Compatible version starts from {0}";

    public IncompatibleAppVersionSceneView View { get; set; } = null!;

    /// <param name="currentVersion">The lowest version that the cloud works with.</param>
    public sealed class InputParams(string currentVersion)
    {
        public string CurrentVersion { get; } = currentVersion;
    }

    public override void GotoBack() { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is [InputParams input])
            View.DescriptionText.Value = string.Format(CultureInfo.InvariantCulture, kWarningIncompatibleAppVersion, input.CurrentVersion);
    }
}
