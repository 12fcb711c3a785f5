using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.GameActive.Components;

/// <summary>The counts above the players of the running game; they follow the list they are given.</summary>
public sealed class GamePlayerHeaderListComponent : PlayerCountsListItem
{
    protected override void OnApplyModel(AdminUsersProxy? model)
    {
        base.OnApplyModel(model);
        if (model is not null) Teams = model.Teams;
    }
}
