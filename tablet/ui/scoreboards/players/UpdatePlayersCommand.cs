using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the players of the teams on show in their rows, best first.</summary>
public sealed class UpdatePlayersCommand : PlayersScoreboardCommand
{
    private bool _isStale;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ListenToPlayers(_ => _isStale = true);
        ShowPlayers();
        if (Model.Scoreboard.ShowAutoScroll) StateMachine.Execute<AutoScrollPlayersScoreboardCommand>();
    }

    /// <summary>Ranks once, however many players have changed in this frame.</summary>
    protected override void HandleLateFrame()
    {
        base.HandleLateFrame();
        if (!_isStale || !IsRunning) return;
        _isStale = false;
        Model.SetChanged();
        ShowPlayers();
    }

    private void ShowPlayers()
    {
        Model.UpdatePlayersList();
        foreach (var (team, list) in Lists) UpdatePlayersInTable(team, list.ScrollAdapter);
        View.NoPlayers.Active = Lists.All(static shown => shown.List.ScrollAdapter.Rows.Count == 0);
    }

    /// <summary>Rows are only added, so that a list that moves is not disturbed; those that nobody is left for stay empty.</summary>
    private void UpdatePlayersInTable(Color team, PlayersScoreboardPlayersScrollRectAdapter adapter)
    {
        var players = Model.TeamColorToPlayerList[team].Chunk(adapter.CellsInRow).ToList();
        var rows = adapter.Rows;
        for (var i = 0; i < rows.Count; i++) rows[i].SetPlayersInRow(i < players.Count ? players[i] : []);

        // without scrolling nobody would ever see the rows below the screen
        var most = Model.Scoreboard.ShowAutoScroll ? players.Count : PlayersScoreboardSceneModel.RowsAtScreenAllowed;
        adapter.AddItems([.. players.Take(most).Skip(rows.Count).Select(row => new RowPlayersModel(row, team))]);
    }
}
