/*
 * Holds a plate model for each player of the squad, finds them by id and sums their scores. A load
 * rebuilds the list, while single updates, removals and returns change a plate in place and pass
 * over an id that has no plate.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the squad as their plates show them.</summary>
public sealed class SquadScoreboardSceneModel(ScoreboardModel scoreboard) : BaseScoreboardSceneModel(scoreboard)
{
    public List<PlatePlayerModel> PlayersInSquad { get; } = [];

    /// <summary>The one that the operator has picked, or else the team's.</summary>
    public Color Color { get; } = scoreboard.Squad.Color ?? scoreboard.SelectedTeamsColors.FirstOrDefault(Color.Black);
    /// <summary>
    /// Summed anew at each read, so it needs no update of its own; without plates it is 0.
    /// </summary>
    public int Score => PlayersInSquad.Sum(static player => player.Score);

    public static bool IsCurrentGameExist() => CurrentGame is not null;

    public PlatePlayerModel? FindPlayer(int id) => PlayersInSquad.Find(player => player.Id == id);

    /// <summary>These are all of the squad who are in the game; anybody else keeps a plate without figures.</summary>
    public void SetPlayersModels(List<PlayerGameEntityDto> players)
    {
        // Gathered before Clear, which empties the list it is read from. With plates 1, 2, 3 and a
        // game that has 1 and 3, plate 2 is made anew and marked as removed, then 1 and 3 follow
        // it.
        var absent = PlayersInSquad.FindAll(plate => !players.Exists(player => player.MainInfo.Id == plate.Id));
        PlayersInSquad.Clear();
        foreach (var plate in absent) AddPlate(plate.Id, plate.Nickname, plate.AvatarUrl).RemovePlayer();
        foreach (var player in players)
            AddPlate(player.MainInfo.Id, player.MainInfo.Name, player.MainInfo.AvatarUrl).UpdatePlayerModel(player);
    }

    /// <summary>
    /// Meant for players who have no plate yet: it neither clears the list nor looks for the id.
    /// </summary>
    public void SetRemovedPlayers(List<ArenaPlayerInfo> players)
    {
        foreach (var player in players) AddPlate(player.Id, player.Nickname, player.AvatarUrl).RemovePlayer();
    }

    public void UpdatePlayersData(PlayerGameEntityDto player) => FindPlayer(player.MainInfo.Id)?.UpdatePlayerModel(player);

    public void RemovePlayer(int id) => FindPlayer(id)?.RemovePlayer();

    public void RestorePlayer(int id) => FindPlayer(id)?.RestorePlayer();

    private PlatePlayerModel AddPlate(int id, string nickname, string? avatarUrl)
    {
        var plate = new PlatePlayerModel(id, nickname, avatarUrl, IsCurrentGameExist());
        PlayersInSquad.Add(plate);
        return plate;
    }
}
