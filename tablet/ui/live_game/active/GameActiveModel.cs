using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The running game as its screen shows it.</summary>
public sealed class GameActiveModel(ActiveGameInfo game) : DomainObject
{
    public ActiveGameInfo Game { get; } = game;
    public override object Subject => Game.GameId;
    public List<TeamModel> LstTeams { get; } = game.Teams.ConvertAll(static team => new TeamModel(team));
    public List<ManualScoringButton> LstButtons => Game.Buttons;
    public bool IsSinglPlayerWinEnable => Game.SingleWinnerEnabled;
    public bool IsPaused { get; set; } = game.State.IsPause();

    /// <summary>In seconds; -1 before the clock has been read.</summary>
    public int GameTime { get; set; } = -1;

    /// <summary>In seconds.</summary>
    public int RemainingStartDelay { get; set; }

    /// <summary>There while the operator manages the players. The list of one that makes way stops following the arena.</summary>
    public GameUsersModel? UsersModel
    {
        get;
        set
        {
            field?.UsersProxy.Dispose();
            field = value;
        }
    }

    /// <summary>Loaded with the players.</summary>
    public GameWeaponsDto? Weapons { get; private set; }

    public void UpdateWeapons(GameWeaponsDto weapons) => Weapons = weapons;
}
