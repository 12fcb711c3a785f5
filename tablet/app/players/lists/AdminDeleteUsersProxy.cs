namespace Zorvex.CorranCustomer;

/// <summary>A copy of another list with nobody selected.</summary>
public sealed class AdminDeleteUsersProxy : AdminSortedUsersProxy
{
    public AdminDeleteUsersProxy(AdminUsersProxy source) : base(source.ArenaId, source.GameId, source.Teams)
    {
        foreach (var player in source.Values) Add(new PlayerProxyWithUpsells(player, player.TeamId) { IsSelected = false });
    }
}
