using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The parts of the team assignment screen.</summary>
public sealed class AdminUsersSceneView : TrvComponent
{
    public required AdminUsersMainSubview MainSubview { get; init; }
}
