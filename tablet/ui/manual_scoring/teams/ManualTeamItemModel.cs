using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A team that is being set up, or the editor's working copy of one.</summary>
public sealed class ManualTeamItemModel(ManualScoringTeam team) : Observable
{
    /// <summary>The game type's own record, so a new name outlasts a change of the type.</summary>
    public ManualScoringTeam Team { get; } = team;
    public string EditingName { get; set; } = team.Name;
    public List<ManualPlayerItemModel> Players { get; set; } = [];

    public string TeamName { get => Team.Name; set => Team.Name = value; }
    public ColorTypeDto TeamColor => Team.Color;
    public int MaxPlayersCount => Team.MaxPlayers;
    public int StartingPlayersCount => Team.StartingPlayers;

    /// <summary>Where nobody may be added, those who were removed can still be replaced.</summary>
    public int GetMaxPlayers(ManualScoringTeamSettings rules) =>
        rules.AddPLayerEnabled ? MaxPlayersCount : rules.RemovePlayerEnabled ? StartingPlayersCount : 0;

    public void Add(ManualPlayerItemModel player, ManualScoringTeamSettings rules)
    {
        (player.Selectable, player.RemovePLayersEnabled) = (false, rules.RemovePlayerEnabled);
        Players.Add(player);
    }

    public void AddGuest(GuestPlayersNamesCreator names, ManualScoringTeamSettings rules) =>
        Add(new ManualPlayerItemModel(ManualPlayerType.Guest, names.GetNewName(), selectable: false), rules);
}
