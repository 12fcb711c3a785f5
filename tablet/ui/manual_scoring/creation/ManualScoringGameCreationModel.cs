using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The game types of the arena, and the game that is being made of one of them.</summary>
public sealed class ManualScoringGameCreationModel(List<ManualScoringGameType> gameTypes) : Observable
{
    public List<ManualScoringGameType> GameTypes { get; } = gameTypes;
    public ManualScoringGameType? SelectedGameType { get; private set; }
    public List<ManualTeamItemModel> Teams { get; private set; } = [];
    public string GameName { get; set; } = "";

    /// <summary>Begins anew, with the type's name and its teams of fresh guests.</summary>
    public void Select(ManualScoringGameType type, GuestPlayersNamesCreator names)
    {
        var rules = type.TeamSettings;
        var teams = rules.FreeForForAllEnabled
            ? [new ManualScoringTeam("Free for All", ColorTypeDto.Red, rules.StartingPlayersCount, rules.MaxPlayersCount)]
            : rules.Teams;
        (SelectedGameType, GameName, Teams) = (type, type.Name, teams.ConvertAll(static team => new ManualTeamItemModel(team)));
        names.Reset();
        foreach (var team in Teams)
            while (team.Players.Count < team.StartingPlayersCount) team.AddGuest(names, rules);
    }
}
