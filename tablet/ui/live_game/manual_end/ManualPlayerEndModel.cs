using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's verdict on a game that single players win.</summary>
public sealed class ManualPlayerEndModel : DomainObject, IDisposable
{
    private readonly GameUsersProxy _proxy;

    /// <summary>The proxy keeps these rows current, but it also takes in whoever joins the pool, and he can't win.</summary>
    private readonly List<PlayerProxyWithUpsells> _players;

    public ManualPlayerEndModel(ActiveGameInfo game)
    {
        _proxy = new GameUsersProxy(AppModel.Instance.Arena?.Id ?? 0, game.GameId, game.Players, game.Teams);
        _players = [.. _proxy.Values];
        Teams = [.. game.Teams.Select(static team => new AdminUsersTeam(team.Id, team.Color, maxPlayers: 0))];
    }

    public AdminUsersTeam[] Teams { get; }

    public PlayerProxyWithUpsells GetPlayer(int rowIndex) => _players[rowIndex];

    public int GetUserCount() => _players.Count;

    public IEnumerable<PlayerProxyWithUpsells> GetSelectedUsers() => _players.Where(static player => player.IsSelected == true);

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
