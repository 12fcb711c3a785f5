using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's verdict on a game that single players win.</summary>
public sealed class ManualPlayerEndModel : DomainObject, IDisposable
{
    private readonly GameUsersProxy _proxy;

    public ManualPlayerEndModel(ActiveGameInfo game)
    {
        _proxy = new GameUsersProxy(AppModel.Instance.Arena?.Id ?? 0, game.GameId, game.Players, game.Teams);
        _proxy.PlayerArrived.Add(_ => SetChanged());
        _proxy.PlayerLeftGame.Add(_ => SetChanged());
        Teams = [.. game.Teams.Select(static team => new AdminUsersTeam(team.Id, team.Color, maxPlayers: 0))];
    }

    public AdminUsersTeam[] Teams { get; }

    /// <summary>The proxy also takes in whoever joins the pool, and he can't win.</summary>
    private IEnumerable<PlayerProxyWithUpsells> Players => _proxy.Values.Where(static player => player.TeamId is not null);

    public PlayerProxyWithUpsells GetPlayer(int rowIndex) => Players.ElementAt(rowIndex);

    public int GetUserCount() => Players.Count();

    public IEnumerable<PlayerProxyWithUpsells> GetSelectedUsers() => Players.Where(static player => player.IsSelected == true);

    public void SetDraw() => Select([.. GetSelectedUsers()], false);

    public void Dispose() => _proxy.Dispose();

    public void Select(PlayerProxy[] players, bool isSelected)
    {
        foreach (var player in players)
        {
            player.IsSelected = isSelected;
            player.SetChanged();
        }
        SetChanged();
    }
}
