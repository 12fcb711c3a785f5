using Trevano.UI;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests;

/// <summary>An empty screen on which the tablet follows the arena's game.</summary>
[UISceneName("Followed"), ActivateScene]
internal sealed class FollowedScreen : UISceneController;
