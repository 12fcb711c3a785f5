using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The parts of the team assignment screen.</summary>
public sealed class AdminUsersSceneView : TrvComponent
{
    public AdminUsersMainSubview MainSubview { get; set; } = null!;
}
