using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Whether the arena's game is followed.</summary>
public enum GameControllerState
{
    Activating, Activated, Deactivated,
}

/// <summary>
/// The game that the arena runs, as the screens follow it. An order needs a game and leaves it as it is: what comes of it arrives
/// as an event, a refusal or a time-out as the fault of its call, or as the error in its answer.
/// </summary>
public interface IGameController
{
    Signal<GameControllerState> ControllerStateChanged { get; }
    /// <summary>The current game was set or cleared; false when the same game, still without players, only came anew.</summary>
    Signal<bool> ChangedGame { get; }
    /// <summary>The arena has named another previous game than the one known, or told its end.</summary>
    Signal ChangedPreviousGame { get; }
    Signal<GameStateDto> ChangedGameState { get; }
    /// <summary>The current game has its winners and is cleared right after.</summary>
    Signal GameResultsReceived { get; }
    Signal<string, int> ChangedTeamScore { get; }
    Signal<ActiveGamePlayerInfo> PlayerAddedToGame { get; }
    Signal<ActiveGamePlayerInfo> PlayerRemovedFromGame { get; }
    Signal<ActiveGamePlayerInfo> PlayerTeamChanged { get; }
    Signal<ActiveGamePlayerInfo> ChangedPlayer { get; }
    Signal<ActiveGamePlayerInfo> PlayerDeviceStateChanged { get; }
    Signal<ActiveGamePlayerInfo> PlayerStateChanged { get; }
    Signal<ActiveGamePlayerInfo> GunDetachedFromPlayer { get; }
    Signal<ActiveGamePlayerInfo> GunAttachedToPlayer { get; }

    /// <summary>There is a game, and it is not over.</summary>
    bool HasActiveGame { get; }
    /// <summary>The last started game that the arena is done with.</summary>
    ActiveGameInfo? PreviousGame { get; }
    ActiveGameInfo? CurrentGame { get; }
    /// <summary>The game that has results to show: the current one once it is over, until then the one before.</summary>
    ActiveGameInfo? FinishedGame { get; }
    GameControllerState State { get; }

    /// <summary>Begins to follow the arena's game, until a screen is opened that has nothing to do with games.</summary>
    void Activate();
    EmptyAsyncCall ReinitGame();
    AsyncCall<ChangeGameStateResponse> SetupGame();
    AsyncCall<ChangeGameStateResponse> StartGame();
    /// <summary>How long the arena may still take to set up or start the game, as it has agreed to do. 0 when nothing is due.</summary>
    double SecondsToMoveOn { get; }
    EmptyAsyncCall EndGame();
    EmptyAsyncCall Pause();
    EmptyAsyncCall UnPause();
    /// <summary>The arena's own screen shows the medals of the <see cref="FinishedGame"/>.</summary>
    void ShowCorranMedals();
    /// <summary>The arena's own screen shows the ranking of the <see cref="FinishedGame"/>.</summary>
    void ShowCorranLeaderboard();
    EmptyAsyncCall ManualEndGame(string winTeamId, Dictionary<string, int> teamIdToScore);
    EmptyAsyncCall ManualPlayerEndGame(int[] winnerIds);
    EmptyAsyncCall SetTeamsScore(Dictionary<string, int> teamIdToScore);
    EmptyAsyncCall StartGameForPlayers(List<int> playersIds);
    EmptyAsyncCall ResetPlayers(List<int> playersIds);
}
