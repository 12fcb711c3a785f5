using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI;

// The players as the operator manages them, which outlast the states that show them.
public sealed partial class GameActiveSceneController
{
    /// <summary>A list with pending changes that an outage has interrupted, until they are made again on a new one.</summary>
    public GameUsersModel? InterruptedUsers { get; set; }

    private GameUsersModel? Users => Model?.UsersModel;

    private void FollowPlayers()
    {
        Host.AddChildComponent<GunPromiseWatcher>().Watch(() => Users);
        AtRelease(() => Model?.UsersModel = null);
    }

    /// <summary>Changes that are on their way are not lost; their answer tells how they fared.</summary>
    private void KeepChangesThatStillApply()
    {
        if (Users is { Result.IsEmpty: false, Progress: null }) InterruptedUsers = Users;
        if (InterruptedUsers is null || InterruptedUsers.Phase.Includes(RoutedGame)) return;
        InterruptedUsers = null;
        Warn(PendingChanges.ChangesLost);
    }
}
