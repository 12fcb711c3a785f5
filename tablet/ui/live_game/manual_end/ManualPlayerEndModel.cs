/*
 * Keeps the ticks on the player proxies in step with the WinnerIds of the Verdict. The constructor
 * copies the ids onto fresh proxies, so a verdict that outlives its model is shown again; later
 * choices go through Select, which writes both. Whoever makes the model has to dispose of it,
 * which disposes of the proxy.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's verdict on a game that single players win.</summary>
public sealed class ManualPlayerEndModel : DomainObject, IDisposable
{
    private readonly GameUsersProxy _proxy;
    private readonly Verdict _verdict;

    public ManualPlayerEndModel(ActiveGameInfo game, Verdict verdict)
    {
        _verdict = verdict;
        _proxy = new GameUsersProxy(AppModel.Instance.Arena?.Id ?? 0, game.GameId, game.Players, game.Teams);
        foreach (var player in _proxy.Values) player.IsSelected = verdict.WinnerIds.Contains(player.Id);
        _proxy.PlayerArrived.Add(_ => SetChanged());
        _proxy.PlayerLeft.Add(_ => SetChanged());
        Teams = [.. game.Teams.Select(static team => new AdminUsersTeam(team.Id, team.Color, maxPlayers: 0))];
    }

    public override object Subject => _verdict.GameId;
    public AdminUsersTeam[] Teams { get; }

    /// <summary>Nobody ticked is only a draw once the operator has said so.</summary>
    public bool IsDecided => _verdict.IsDrawOfPlayers || GetSelectedUsers().Any();

    /// <summary>The proxy also takes in whoever joins the pool, and he can't win.</summary>
    private IEnumerable<PlayerProxyWithUpsells> Players => _proxy.Values.Where(static player => player.TeamId is not null);

    /// <summary>
    /// Counts within the same filtered players as GetUserCount, so valid rows run from 0 to that
    /// count less one.
    /// </summary>
    public PlayerProxyWithUpsells GetPlayer(int rowIndex) => Players.ElementAt(rowIndex);

    public int GetUserCount() => Players.Count();

    public IEnumerable<PlayerProxyWithUpsells> GetSelectedUsers() => Players.Where(static player => player.IsSelected == true);

    public void SetDraw()
    {
        // The list fixes the winners before Select changes the very flag that the query filters
        // by.
        foreach (var winner in GetSelectedUsers().ToList()) Select(winner, false);
        _verdict.IsDrawOfPlayers = true;
        SetChanged();
    }

    public void OnWinnerChoosed(PlayerProxy player)
    {
        // A player whose flag is null counts as not ticked, so the first tap ticks him.
        Select(player, player.IsSelected != true);
        // A tap on a player withdraws a declared draw, so unticking the last winner leaves the
        // verdict open and IsDecided false.
        _verdict.IsDrawOfPlayers = false;
        SetChanged();
    }

    public void Dispose() => _proxy.Dispose();

    /// <summary>
    /// Signals the player alone; the callers signal the model once, after all their changes.
    /// </summary>
    private void Select(PlayerProxy player, bool isWinner)
    {
        player.IsSelected = isWinner;
        player.SetChanged();
        if (isWinner) _verdict.WinnerIds.Add(player.Id);
        else _verdict.WinnerIds.Remove(player.Id);
    }
}
