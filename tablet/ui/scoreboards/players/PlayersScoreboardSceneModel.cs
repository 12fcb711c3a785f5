using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The teams of the game, and the ranked players of those on show.</summary>
public sealed class PlayersScoreboardSceneModel : TeamsScoreboardModel
{
    /// <summary>So many rows fit on the screen.</summary>
    public const int RowsAtScreenAllowed = 8;

    /// <summary>So many teams do.</summary>
    public const int MostTeams = 2;

    public PlayersScoreboardSceneModel(ScoreboardModel scoreboard) : base(scoreboard) =>
        ShownTeams = [.. SelectedTeamsColors.Take(MostTeams).OrderBy(color => TeamsInGame.IndexOf(FindTeam(color)!))];

    /// <summary>The first that were chosen, in the order of the scores above their players.</summary>
    public IReadOnlyList<Color> ShownTeams { get; }

    /// <summary>The players of the teams on show, best first.</summary>
    public Dictionary<Color, List<ScorePlayerModel>> TeamColorToPlayerList { get; } = [];

    public ActiveGameTeamInfo? FindTeam(Color color) => Game?.Teams.Find(team => TeamTypeToColor(team.Color) == color);

    public void UpdatePlayersList()
    {
        TeamColorToPlayerList.Clear();
        foreach (var color in ShownTeams) TeamColorToPlayerList[color] = FindTeam(color) is { } team ? [.. Players(team).Order()] : [];
    }

    private IEnumerable<ScorePlayerModel> Players(ActiveGameTeamInfo team) => Game!.Players
        .Where(player => player.TeamId == team.Id && !player.CurrentState.IsDeferred())
        .Select(player => new ScorePlayerModel(player, team));
}
