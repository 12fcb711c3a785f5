using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A game scored by hand. It is kept nowhere else.</summary>
public sealed class ManualScoringGameModel(ManualScoringGameType gameType, List<ManualTeamItemModel> teams, string gameName)
{
    public ManualScoringGameType GameType { get; } = gameType;
    public string GameName { get; } = gameName;

    /// <summary>Free-for-all has one.</summary>
    public List<TeamsScore.TeamModel> Teams { get; } = teams.ConvertAll(static team => new TeamsScore.TeamModel(team));
    public GuestPlayersNamesCreator NamesCreator { get; init; } = new();

    /// <summary>Whose players the list shows; none only in a game without teams.</summary>
    public TeamsScore.TeamModel? SelectedTeam { get; set; }
    public bool IsPaused { get; set; }
    public bool IsEnded { get; set; }

    public bool IsFreeForAll => GameType.TeamSettings.FreeForForAllEnabled;
    public List<ManualScoringGamePlayerModel> Players => [.. Teams.SelectMany(static team => team.Players)];

    public bool IsScoreToWinReached =>
        GameType.ScoreSettings is { ScoreToWinEnabled: true, ScoreToWin: var goal }
        && (IsFreeForAll ? Players.Exists(player => player.Score >= goal) : Teams.Exists(team => team.Score >= goal));

    /// <summary>Not by colour: two teams may share one.</summary>
    public TeamsScore.TeamModel TeamOf(ManualScoringGamePlayerModel player) => Teams.First(team => team.Players.Contains(player));

    /// <summary>The result as the scores have it.</summary>
    public ManualScoringGameOverState.Params GetWinners()
    {
        var team = Teams.MaxBy(static team => team.Score);
        return new ManualScoringGameOverState.Params(IsDraw(team), team, GetWinnerPlayers());
    }

    /// <summary>In free-for-all only a tie of everybody is a draw.</summary>
    private bool IsDraw(TeamsScore.TeamModel? winnerTeam) => Players.Count == 0 || (IsFreeForAll
        ? GetWinnerPlayers().Count == Players.Count
        : Teams.Exists(team => team != winnerTeam && team.Score == winnerTeam!.Score));

    private List<ManualScoringGamePlayerModel> GetWinnerPlayers()
    {
        var best = Players.Max(static player => (int?)player.Score);
        return Players.FindAll(player => player.Score == best);
    }
}
