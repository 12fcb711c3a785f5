using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The players of the chosen team, and those of them who are the squad. Marks count only once the operator confirms them.
/// </summary>
public sealed class SquadSettingsModel : Observable
{
    public const int MaxPlayersInSquad = 8;

    private readonly ScoreboardModel _scoreboard;
    private List<int> _squadIds;

    public SquadSettingsModel(ScoreboardModel scoreboard)
    {
        (_scoreboard, _squadIds) = (scoreboard, scoreboard.Squad.PlayersId ?? []);
        UpdateSelectedTeamPlayersList();
        var teamColor = SelectedTeam is null ? Color.White : TeamColors.KnownOrWhite(SelectedTeam.Color);
        SelectedColor = scoreboard.Squad.Color ?? teamColor.WithAlpha(TeamColors.kScoreboardColorAlpha / 255f);
    }

    public static ActiveGameInfo? Game => ScoreboardBrowserUIManager.Instance.Game;
    public ActiveGameTeamInfo? SelectedTeam { get; private set; }
    public Color SelectedColor { get; private set; }

    /// <summary>By nickname.</summary>
    public List<ManagePlayerInSquadListItemModel> PlayersInTeam { get; private set; } = [];
    public List<ManagePlayerInSquadListItemModel> PlayersInSquad { get; private set; } = [];

    /// <summary>What the last search among <see cref="PlayersInTeam"/> found, in its order.</summary>
    public List<ManagePlayerInSquadListItemModel> FilteredPlayerModels { get; set; } = [];
    public PlayerKindFilterType PlayerKindFilterType { get; set; }

    /// <summary>Takes the team as the game has it now. Whoever stays keeps his row, and with it his mark.</summary>
    public void UpdateSelectedTeamPlayersList()
    {
        SelectedTeam = Game?.Teams.Find(team => _scoreboard.SelectedTeamsColors.Contains(TeamColors.KnownOrWhite(team.Color)));
        var players = Game?.Players.Where(player => player.TeamId == SelectedTeam?.Id) ?? [];
        List<ManagePlayerInSquadListItemModel> rows = [.. players.Select(RowOf).OrderBy(static row => row.Player.Nickname)];
        foreach (var gone in PlayersInTeam.Except(rows)) gone.ClearModel();
        PlayersInTeam = rows;
        InitPlayersInSquadList();
        SetChanged();
    }

    /// <summary>The first of the marked players become the squad.</summary>
    public void UpdatePlayersInSquadList()
    {
        _squadIds = [.. PlayersInTeam.Where(static row => row.IsSelected).Take(MaxPlayersInSquad).Select(static row => row.Player.Id)];
        InitPlayersInSquadList();
        SaveSquadPlayers();
    }

    public void PickColor(Color color)
    {
        _scoreboard.Squad.Color = SelectedColor = color;
        SetChanged();
    }

    /// <summary>An empty squad leaves the last one in the set-up.</summary>
    public void SaveSquadPlayers()
    {
        if (PlayersInSquad.Count == 0) return;
        _scoreboard.Squad = new SquadScoreboardModel(
            PlayersInSquad.ConvertAll(static row => row.Player.Id))
        { Color = _scoreboard.Squad.Color };
    }

    public ManagePlayerInSquadListItemModel? FindRow(int playerId) => PlayersInTeam.Find(row => row.Player.Id == playerId);

    public void ClearRows() => PlayersInTeam.ForEach(static row => row.ClearModel());

    private void InitPlayersInSquadList() => PlayersInSquad = [.. _squadIds.Select(FindRow).OfType<ManagePlayerInSquadListItemModel>()];

    private ManagePlayerInSquadListItemModel RowOf(ActiveGamePlayerInfo player)
    {
        var row = FindRow(player.Id) ?? new ManagePlayerInSquadListItemModel(player.ConvertToArenaInfo());
        row.TakeGun(player.Gun);
        return row;
    }
}
