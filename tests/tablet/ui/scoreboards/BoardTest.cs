using System.Collections.Generic;
using System.Linq;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Vorbelkantis.Tests.UI;

/// <summary>The base of the tests of a single scoreboard.</summary>
public abstract class BoardTest : ScriptedTest
{
    protected const string LinkNotice = "Connection to Corran lost. The scoreboard goes on as soon as it is back.";

    protected static ScoreboardModel Scoreboard => ScoreboardBrowserUIManager.Instance.Scoreboard;

    protected void Show(ScoreboardType type, ActiveGameDto game)
    {
        OpenMenu(game);
        Scoreboard.Type = type;
        ScoreboardBrowserUIManager.Instance.ActivateGameViewer();
        Settle();
    }

    /// <summary>With a team for each list of players: Red, Blue and so on.</summary>
    protected static ActiveGameDto Game(GameStateDto state, params List<JoinedPlayerDto>[] teams)
    {
        var game = SampleLiveGame.Make(state, teams.Length);
        foreach (var (team, players) in game.Teams.Zip(teams)) team.Players = players;
        return game;
    }

    /// <summary>His id is his letter; a small letter is a local profile.</summary>
    protected static JoinedPlayerDto Player(char letter, JoinedPlayerInGameStateDto state, params List<PlayerSessionDto> sessions) => new()
    {
        Profile = new VelkanArenaProfileDto { Id = char.IsLower(letter) ? -letter : letter, Nickname = $"{letter}" },
        State = state,
        PlayerSessions = sessions,
    };
}
