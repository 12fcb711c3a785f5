/*
 * Starts the board with a fresh model, then loads the squad in up to two steps and hands over to
 * SquadScoreboardReadyState. A failure in either step leads to a pause and a new start from the
 * first.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Loads the squad: from the game, and from the register whoever is not in it.</summary>
public sealed class SquadScoreboardInitState : SquadScoreboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Has to come first: the clock listens to this very model.
        Controller.Model = new SquadScoreboardSceneModel(Scoreboard);
        ShowNameAndClock(View, Model);
        View.Paint(Model.Color);
        View.ShowLoading();
        Load();
    }

    private void Load() => Run<LoadPlayersDataInGameCommand>(OnGameLoaded, OnFailed, PlayersId);

    private void OnGameLoaded(LoadPlayersDataInGameCommand game)
    {
        Model.SetPlayersModels(game.PlayersData);
        // With a squad of 1, 2, 3 and a game that knows 1 and 3, only 2 is looked up in the
        // register.
        List<int> absent = [.. PlayersId.Except(game.PlayersData.Select(static player => player.MainInfo.Id))];
        if (absent.Count == 0) GoOn();
        else Run<LoadPlayersDataOutOfGameCommand>(OnRegisterLoaded, OnFailed, absent);
    }

    private void OnRegisterLoaded(LoadPlayersDataOutOfGameCommand register)
    {
        Model.SetRemovedPlayers(register.Players);
        GoOn();
    }

    private void OnFailed(StateCommand load)
    {
        View.ShowLoadFailed();
        StartRoutine(RepeatedRequest.AfterPause(Load));
    }

    private void GoOn()
    {
        ShowPlates();
        StateMachine.ApplyState<SquadScoreboardReadyState>();
    }
}
