using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.AdminUsers.Components;

/// <summary>A player of the team assignment, or a candidate for the win.</summary>
public sealed class AdminPlayerListItem : TeamPlayerListItem
{
    /// <summary>Null outside the team assignment.</summary>
    public AdminUsersSceneModel? SceneModel { get; set; }

    protected override bool AreUpsellsAllowed => SceneModel is not { EnableAllowUpsells: false };

    protected override bool IsYetToBeAdded(int playerId) => SceneModel?.Result.IsNewcomer(playerId) == true;
}
